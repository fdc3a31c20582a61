/*
 * Draws a row of tabs over a stretched background picture, with a white strip below it as high as
 * the bottom inset. The bar holds no state of its own: the parent passes the active key in and
 * hears of presses through a callback. Its measures come from a scale taken by the window's width
 * alone, which the bar and its icons hand to one shared style factory. The same measures feed
 * `calcBottomTabPadding`, so the room that screens leave free matches the height drawn here.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { homeAssets } from '../../assets/figma/home/homeAssets';
import type { ImageSource } from '../../assets/imageSource';
import { FigmaImage } from '../image/FigmaImage';
import { appPalette } from '../palette';
import type { ScreenScale } from '../scale/createScreenScale';
import { bottomTabTokens, calcBottomTabBarHeight, calcBottomTabPadding } from '../scale/tokens';
import { useScreenScale } from '../scale/useScreenScale';
import { useStyles } from '../scale/useStyles';
import { PressArea } from '../touch/PressArea';
import { type BottomTabItem, type BottomTabKey, createBottomTabs } from './tabs';

interface BottomTabBarProps {
  activeKey: BottomTabKey;
  /**
   * Called for a press on the active tab too; the parent decides whether that does anything.
   */
  onTabPress: (key: BottomTabKey) => void;
  items?: BottomTabItem[];
  backgroundImage?: ImageSource;
  /**
   * Both label colours default to the same value, so the active label stands out only when a
   * caller passes one of them.
   */
  activeLabelColor?: string;
  inactiveLabelColor?: string;
  /** The bar lies across the bottom edge of its parent unless this moves it. */
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Built once for the module, so bars without `items` share one array.
 */
const homeTabs = createBottomTabs(homeAssets);

/** The app's main navigation. It spans the window, whatever the screen's own scale. */
export function BottomTabBar({
  activeKey,
  onTabPress,
  items = homeTabs,
  backgroundImage = homeAssets.tabBarBackground,
  activeLabelColor = bottomTabTokens.colors.label,
  inactiveLabelColor = bottomTabTokens.colors.label,
  containerStyle,
}: BottomTabBarProps) {
  // The scale must be width / 750, as in `calcBottomTabPadding`. With "auto" a low window would
  // shrink the bar: 360 × 640 would give at most 640 / 1624 = 0.39 instead of 0.48.
  const screen = useScreenScale({ scaleMode: 'width' });
  const styles = useStyles(createStyles, screen);
  // The same 42 units by which `centerIcon` is pulled up in the styles; change the two together.
  const centerMargin = { top: screen.s(42) };
  return (
    <View pointerEvents="box-none" style={[styles.bar, containerStyle]}>
      <View pointerEvents="none" style={styles.surface}>
        <FigmaImage
          source={backgroundImage}
          resizeMode="stretch"
          svgPreserveAspectRatio="none"
          style={styles.background}
        />
        <View style={styles.ground} />
      </View>
      <View role="tablist" style={styles.row}>
        {items.map((item) => {
          const active = item.key === activeKey;
          const color = active ? activeLabelColor : inactiveLabelColor;
          // The centre item draws no text, so its label reaches the user only through the `label`
          // given here.
          return (
            <PressArea
              key={item.key}
              role="tab"
              aria-selected={active}
              label={item.label}
              margin={item.center ? centerMargin : undefined}
              style={[styles.tab, item.center && styles.centerTab]}
              onPress={() => onTabPress(item.key)}
            >
              {item.center ? (
                <FigmaImage source={item.icon} resizeMode="contain" style={styles.centerIcon} />
              ) : (
                <>
                  {!item.hideIcon && <TabIcon item={item} active={active} screen={screen} />}
                  <Text numberOfLines={1} style={[styles.label, { color }]}>
                    {item.label}
                  </Text>
                </>
              )}
            </PressArea>
          );
        })}
      </View>
    </View>
  );
}

/** Both pictures are there from the start, so that a press need not wait for the active one. */
function TabIcon({ item, active, screen }: { item: BottomTabItem; active: boolean; screen: ScreenScale }) {
  // The same factory and the same `screen` find the table that the bar has already built, so an
  // icon costs no new styles.
  const styles = useStyles(createStyles, screen);
  const { icon, activeIcon, activeIconScale = 1, activeIconOffset: shift = { x: 0, y: 0 } } = item;
  // An item without an active picture keeps its ordinary one when chosen; otherwise its icon would
  // vanish.
  const showsActive = active && activeIcon !== undefined;
  // The shift comes before the scale in the list, so `activeIconScale` doesn't enlarge it: at a
  // scale of 0.5 a shift of 4 units moves the picture 2 points, however large it is drawn. It
  // isn't rounded to whole points, unlike lengths from `s`.
  const transform = [
    { translateX: shift.x * screen.scale },
    { translateY: shift.y * screen.scale },
    { scale: activeIconScale },
  ];
  return (
    <View style={styles.iconBox}>
      <FigmaImage source={icon} resizeMode="contain" style={[styles.icon, showsActive && styles.hidden]} />
      {activeIcon && (
        <FigmaImage
          source={activeIcon}
          resizeMode="contain"
          style={[styles.icon, { transform }, !showsActive && styles.hidden]}
        />
      )}
    </View>
  );
}

/**
 * Has to stay a single function of the module, since `useStyles` finds the table by the identity
 * of this function and of the scale record.
 */
const createStyles = (screen: ScreenScale) => {
  const { s, scale, insets } = screen;
  const { sizes, spacing } = bottomTabTokens;
  const bodyHeight = calcBottomTabBarHeight(scale);
  // At 360 wide the arch is 29 points and the body 54. The background takes these 83 and the
  // ground the bottom inset, which together is just the height that `calcBottomTabPadding(screen,
  // 0)` gives the bar.
  const archHeight = s(sizes.centerButtonLift);
  // The line height is derived from this rounded size: 24 units at 0.48 become 12 points, and 12 *
  // 1.28 gives a line of 15.
  const labelSize = s(sizes.label);
  return StyleSheet.create({
    bar: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: calcBottomTabPadding(screen, 0),
    },
    surface: {
      ...StyleSheet.absoluteFill,
      filter: `drop-shadow(0px -2px ${s(12)}px rgba(138,124,247,0.12))`,
    },
    background: { width: '100%', height: archHeight + bodyHeight },
    ground: { height: insets.bottom, backgroundColor: appPalette.white },
    row: { flexDirection: 'row', height: bodyHeight, marginTop: s(17) },
    tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingTop: s(18) },
    centerTab: { zIndex: 1, justifyContent: 'flex-start', paddingTop: 0 },
    centerIcon: { width: s(sizes.centerButton), height: s(sizes.centerButton), marginTop: -s(42) },
    iconBox: { width: s(sizes.icon), height: s(sizes.icon) },
    icon: { position: 'absolute', width: '100%', height: '100%' },
    hidden: { opacity: 0 },
    label: {
      marginTop: s(spacing.labelGap),
      fontSize: labelSize,
      lineHeight: Math.round(labelSize * 1.28),
      fontWeight: '500',
    },
  });
};
