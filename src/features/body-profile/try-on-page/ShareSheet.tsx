/*
 * Draws a sheet at the foot of the window that lists ways to pass an outfit on. The parent owns
 * the open state: `visible` comes in, and a press on the backdrop or on the close button goes back
 * out through onClose. A press on a way hands its prepared sentence to onRequestFeedback and does
 * not close the sheet, so the parent decides what happens next. The row of friends is fixed text
 * and takes no data.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tryonAssets } from '../../../assets/figma/tryon/tryonAssets';
import { ModalOverlay } from '../../../design/frame/ModalOverlay';
import { centred } from '../../../design/geometry/centred';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

const TITLE = '分享这套穿搭';

/**
 * One entry makes one button. The label is also the React key and the spoken name, so two entries
 * must not share it. The glyph takes the place of an icon in the coloured circle, and the answer
 * is the sentence reported on a press.
 */
const WAYS = [
  { glyph: '微', label: '微信好友', color: '#39C65A', answer: '微信好友分享暂未接通，先为你保留入口' },
  { glyph: '圈', label: '朋友圈', color: '#38C21A', answer: '朋友圈分享暂未接通，先为你保留入口' },
  { glyph: '链', label: '生成链接', color: '#5A42FF', answer: '分享链接生成暂未接通，先为你保留入口' },
];

interface ShareSheetProps {
  visible: boolean;
  /**
   * Receives the answer of the pressed way, word for word.
   */
  onRequestFeedback: (text: string) => void;
  onClose: () => void;
}

export function ShareSheet({ visible, onRequestFeedback, onClose }: ShareSheetProps) {
  const styles = useStyles(createStyles);
  return (
    <ModalOverlay
      label={TITLE}
      visible={visible}
      backdropColor="rgba(15,14,17,0.42)"
      contentStyle={styles.place}
      onBackdropPress={onClose}
    >
      <View style={styles.sheet}>
        <Text role="heading" style={styles.title}>
          {TITLE}
        </Text>
        <PressArea label="关闭" margin={8} style={styles.close} onPress={onClose}>
          <FigmaImage source={tryonAssets.close} style={styles.closeIcon} />
        </PressArea>
        <Text style={styles.subtitle}>分享给朋友</Text>
        <View style={styles.friends}>
          <View style={styles.tile}>
            <Text style={styles.glyph}>~</Text>
          </View>
          <Text style={styles.quiet}>您暂时没有好友，快去添加好友分享吧</Text>
        </View>
        <View style={styles.ways}>
          {WAYS.map(({ glyph, label, color, answer }) => (
            <PressArea
              key={label}
              label={label}
              margin={8}
              style={styles.way}
              onPress={() => onRequestFeedback(answer)}
            >
              <View style={[styles.circle, { backgroundColor: color }]}>
                <Text style={styles.glyph}>{glyph}</Text>
              </View>
              <Text style={styles.quiet}>{label}</Text>
            </PressArea>
          ))}
        </View>
      </View>
    </ModalOverlay>
  );
}

/**
 * The place style pushes the sheet to the bottom and stretches it to full width. The bottom inset
 * is added as padding inside the sheet, so its white reaches the window's edge while the content
 * stays above the system's bar. The close button is taken out of the flow so that the title stays
 * centred; its top of 28 and height of 48 match the sheet's padding and the title's line, which
 * puts both on one middle line. A circle of 60 needs a radius of 30 to be round.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    place: { alignItems: 'stretch', justifyContent: 'flex-end' },
    sheet: {
      paddingTop: s(28),
      paddingHorizontal: s(32),
      paddingBottom: insets.bottom + s(24),
      borderTopLeftRadius: s(30),
      borderTopRightRadius: s(30),
      backgroundColor: appPalette.white,
    },
    title: {
      fontSize: s(28),
      lineHeight: s(48),
      fontWeight: '600',
      textAlign: 'center',
      color: appPalette.ink,
    },
    close: { ...centred, position: 'absolute', top: s(28), right: s(32), width: s(48), height: s(48) },
    closeIcon: { width: s(24), height: s(24) },
    subtitle: { marginTop: s(24), fontSize: s(24), lineHeight: s(34), color: appPalette.ink },
    friends: { ...centred, flexDirection: 'row', gap: s(24), paddingVertical: s(40) },
    tile: {
      ...centred,
      width: s(40),
      height: s(64),
      borderRadius: s(12),
      backgroundColor: '#FF7DE6',
      transform: [{ rotate: '-8deg' }],
    },
    quiet: { fontSize: s(22), lineHeight: s(32), color: appPalette.mutedWarm },
    ways: {
      flexDirection: 'row',
      justifyContent: 'space-around',
      paddingTop: s(32),
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: appPalette.hairline,
    },
    way: { alignItems: 'center', gap: s(12) },
    circle: { ...centred, width: s(60), height: s(60), borderRadius: s(30) },
    glyph: { fontSize: s(26), lineHeight: s(36), fontWeight: '600', color: appPalette.white },
  });
