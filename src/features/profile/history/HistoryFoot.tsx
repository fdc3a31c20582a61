import { StyleSheet, Text, View } from 'react-native';
import { profileAssets } from '../../../assets/figma/profile/profileAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { calcBottomTabPadding } from '../../../design/scale/tokens';
import { useStyles } from '../../../design/scale/useStyles';
import { ErrorCard, LoadingCard } from '../StatusCards';
import type { HistoryList } from './historyList';

const LOADING_TEXTS = {
  tryon: '正在加载试穿记录...',
  single: '正在加载收藏单品...',
  outfit: '正在加载收藏穿搭...',
};

/** What stands under the history's pictures, or in their place. Without a list: the works, which are none. */
export function HistoryFoot({ list }: { list: HistoryList | undefined }) {
  const styles = useStyles(createStyles);
  if (!list) return <Empty title="暂无相关历史" hint="快去创作吧~" />;
  const { kind, foot } = list;
  switch (foot.is) {
    case 'loading':
      return <LoadingCard text={LOADING_TEXTS[kind]} style={styles.card} />;
    case 'failed':
      return <ErrorCard text={foot.text} style={styles.card} onRetryPress={foot.retry} />;
    case 'empty':
      return kind === 'tryon' ? (
        <Empty picture={profileAssets.emptyHistoryIcon} title="暂无试穿记录" hint="完成试穿后会展示在这里~" />
      ) : (
        <Empty title="暂无相关收藏" hint="快去加入吧~" />
      );
    case 'end':
      return kind === 'tryon' && <Text style={[styles.hint, styles.end]}>暂时没有更多了...</Text>;
    case 'more':
      return null;
  }
}

function Empty({ picture, title, hint }: { picture?: ImageSource; title: string; hint: string }) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.empty}>
      {picture && <FigmaImage source={picture} resizeMode="contain" style={styles.picture} />}
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.hint}>{hint}</Text>
    </View>
  );
}

const createStyles = (screen: ScreenScale) => {
  const { s, height, insets } = screen;
  // From the history card's top down to the tab bar.
  const panelHeight = Math.max(s(684), height - insets.top - s(607) - calcBottomTabPadding(screen, 2));
  return StyleSheet.create({
    card: { marginTop: s(28), marginHorizontal: s(30) },
    empty: {
      minHeight: panelHeight - s(167) - s(28),
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(8),
    },
    picture: { width: s(200), height: s(200), marginBottom: s(16) },
    title: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.inkWarm },
    hint: { fontSize: s(24), lineHeight: s(34), textAlign: 'center', color: appPalette.mutedWarm },
    end: { marginTop: s(32) },
  });
};
