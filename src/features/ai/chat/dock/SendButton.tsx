import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '../../../../assets/imageSource';
import { centred } from '../../../../design/geometry/centred';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { PressArea } from '../../../../design/touch/PressArea';
import { useChatScale, useChatStyles } from '../useChatStyles';

interface SendButtonProps {
  /** Without one, an arrow is drawn. */
  icon: ImageSource | undefined;
  /** Of that arrow, in design units. */
  arrowSize: number;
  /** It shows a stop mark. */
  stops?: boolean;
  disabled: boolean;
  onPress: () => void;
}

export function SendButton({ icon, arrowSize, stops, disabled, onPress }: SendButtonProps) {
  const { s } = useChatScale();
  const styles = useChatStyles(createStyles);
  const arrow = icon ? (
    <FigmaImage source={icon} style={styles.icon} />
  ) : (
    <SendArrowIcon size={s(arrowSize)} />
  );
  return (
    <PressArea
      label={stops ? '停止输出' : '发送'}
      disabled={disabled}
      margin={s(12)}
      style={[styles.button, disabled && styles.disabled]}
      onPress={onPress}
    >
      {stops ? <View style={styles.stopMark} /> : arrow}
    </PressArea>
  );
}

function SendArrowIcon({ size }: { size: number }) {
  const part = (share: number) => Math.round(size * share);
  const stem = {
    width: Math.max(2, part(0.12)),
    height: part(0.42),
    marginTop: part(0.1),
    borderRadius: size,
    backgroundColor: appPalette.white,
  };
  const head = {
    position: 'absolute',
    top: part(0.12),
    borderLeftWidth: part(0.42) / 2,
    borderRightWidth: part(0.42) / 2,
    borderBottomWidth: part(0.26),
    borderColor: 'transparent',
    borderBottomColor: appPalette.white,
  } as const;
  return (
    <View style={[centred, { width: size, height: size }]}>
      <View style={stem} />
      <View style={head} />
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    button: {
      ...centred,
      width: s(58),
      height: s(58),
      borderRadius: s(29),
      backgroundColor: appPalette.violet,
    },
    disabled: { opacity: 0.4 },
    icon: { width: s(46), height: s(46) },
    stopMark: { width: s(20), height: s(20), borderRadius: s(5), backgroundColor: appPalette.white },
  });
