import { useReducer } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ScreenContainer } from '../../../design/frame/ScreenContainer';
import { linearGradient } from '../../../design/gradient/linearGradient';
import { appPalette } from '../../../design/palette';
import { calcContentWidth, type ScreenScale } from '../../../design/scale/createScreenScale';
import { calcBottomTabPadding } from '../../../design/scale/tokens';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { BottomTabBar } from '../../../design/tab-bar/BottomTabBar';
import type { BottomTabKey } from '../../../design/tab-bar/tabs';
import { changeHomes, startHomes } from './homes';
import { ProductPanel } from './ProductPanel';
import { SmartHomeDialogs } from './SmartHomeDialogs';
import { SmartHomeHeader } from './SmartHomeHeader';
import { SmartHomeManageSheet } from './SmartHomeManageSheet';
import { SmartHomeSectionHeader } from './SmartHomeSectionHeader';
import { SmartHomeUploadPrompt } from './SmartHomeUploadPrompt';

export interface SmartHomeScreenProps {
  activeBottomTab: BottomTabKey;
  onTabPress: (key: BottomTabKey) => void;
  onUploadPress: () => void;
  onRefreshPress: (() => void) | undefined;
  onProductPress: ((key: string) => void) | undefined;
  /** "更多智能家居" in the list of homes. */
  onManageCtaPress: (() => void) | undefined;
}

/** The smart home: its homes, which live as long as the page, and what the shop offers for them. */
export function SmartHomeScreen({
  activeBottomTab,
  onTabPress,
  onUploadPress,
  onRefreshPress,
  onProductPress,
  onManageCtaPress,
}: SmartHomeScreenProps) {
  const { layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  const [homes, change] = useReducer(changeHomes, startHomes);
  return (
    <ScreenContainer
      layoutWidth={layoutWidth}
      style={styles.screen}
      overlayChildren={
        <BottomTabBar
          activeKey={activeBottomTab}
          inactiveLabelColor={appPalette.textSecondary}
          onTabPress={onTabPress}
        />
      }
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <SmartHomeHeader title="我的智联家居" onPress={() => change({ type: 'open sheet' })} />
        <SmartHomeUploadPrompt
          message="上传你的衣服，开启搭配之旅吧~"
          actionLabel="立即上传"
          onActionPress={onUploadPress}
        />
        <SmartHomeSectionHeader title="商城推荐" actionLabel="换一换" onActionPress={onRefreshPress} />
        <ProductPanel onProductPress={onProductPress} />
      </ScrollView>
      <SmartHomeManageSheet state={homes} onChange={change} onCtaPress={onManageCtaPress} />
      <SmartHomeDialogs state={homes} onChange={change} />
    </ScreenContainer>
  );
}

const createStyles = (screen: ScreenScale) => {
  const { s, scale, layoutWidth, insets } = screen;
  return StyleSheet.create({
    screen: {
      ...linearGradient('bottom', ['#FFE9D1', 'rgba(255,233,209,0.04) 40%']),
      backgroundColor: '#FDFCFB',
    },
    content: {
      alignSelf: 'center',
      width: calcContentWidth(layoutWidth, scale),
      paddingTop: insets.top + s(40),
      paddingBottom: calcBottomTabPadding(screen),
    },
  });
};
