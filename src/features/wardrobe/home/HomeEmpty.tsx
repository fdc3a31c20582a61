import { StyleSheet, Text, View } from 'react-native';
import { iotAssets } from '../../../assets/figma/iot/iotAssets';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { calcBottomTabPadding } from '../../../design/scale/tokens';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { useTapGuard } from '../../../design/touch/useTapGuard';
import type { EmptyReason } from './homeTabs';

const RETRY = '请检查网络后重试';
const noMatch = {
  noSearchMatch: ['未找到相关衣物', '换个关键词试试吧'],
  noFilterMatch: ['未找到相关衣物', '换个筛选条件试试吧'],
} as const;

/** A title and the line below it. */
const texts = {
  single: {
    loading: ['衣物加载中...', '正在同步当前衣橱的单品列表。'],
    failed: ['衣物加载失败', RETRY],
    ...noMatch,
    empty: ['你的衣橱还是空的～', '上传你的衣服，开启搭配之旅吧～'],
  },
  outfit: {
    loading: ['穿搭加载中...', '正在同步当前账号下的穿搭列表。'],
    failed: ['穿搭加载失败', RETRY],
    ...noMatch,
    empty: ['还没有自由搭配作品', '先从衣物详情里的自由搭配开始，保存后会展示在这里。'],
  },
} as const;

interface HomeEmptyProps {
  tabKey: keyof typeof texts;
  reason: EmptyReason;
  onUploadPress: () => void;
  onReloadPress: () => void;
}

/** What a tab without items says. */
export function HomeEmpty({ tabKey, reason, onUploadPress, onReloadPress }: HomeEmptyProps) {
  const styles = useStyles(createStyles);
  const [title, description] = texts[tabKey][reason];
  const failed = reason === 'failed';
  // The second tap of a double tap on "重新加载" would open the upload.
  useTapGuard(failed);
  return (
    <View style={styles.area}>
      <FigmaImage source={wardrobeClothesAssets.emptyWardrobe} resizeMode="contain" style={styles.picture} />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.description}>{description}</Text>
      {!(reason in noMatch) && (
        <PressArea style={styles.button} onPress={failed ? onReloadPress : onUploadPress}>
          {!failed && <FigmaImage source={iotAssets.iconUploadCard} style={styles.buttonIcon} />}
          <Text style={styles.buttonLabel}>{failed ? '重新加载' : '立即上传'}</Text>
        </PressArea>
      )}
    </View>
  );
}

const createStyles = (screen: ScreenScale) => {
  const { s, height, insets } = screen;
  // A low window has less room between the header and the tab bar.
  const room = height - insets.top - s(270) - calcBottomTabPadding(screen);
  return StyleSheet.create({
    area: {
      minHeight: Math.min(s(880), room),
      marginTop: Math.max(0, Math.min(s(220), room - s(880))),
      alignItems: 'center',
      justifyContent: 'center',
    },
    picture: { width: s(139), height: s(202) },
    title: {
      marginTop: s(32),
      fontSize: s(32),
      lineHeight: s(46),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.ink,
    },
    description: {
      marginTop: s(12),
      fontSize: s(26),
      lineHeight: s(38),
      textAlign: 'center',
      color: appPalette.mutedCool,
    },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(12),
      minWidth: s(360),
      height: s(80),
      marginTop: s(48),
      borderRadius: s(40),
      backgroundColor: '#1A181D',
    },
    buttonIcon: { width: s(36), height: s(36), tintColor: appPalette.white },
    buttonLabel: { fontSize: s(30), lineHeight: s(42), fontWeight: '500', color: appPalette.white },
  });
};
