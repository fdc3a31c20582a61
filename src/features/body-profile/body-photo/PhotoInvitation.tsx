/*
 * Shows an invitation to complete body data: a picture, a heading, a note that the feature is
 * still being built, and two buttons. It keeps no state and decides nothing; each button only
 * calls the callback the parent passed in, so closing or navigating is the parent's work.
 */
import { StyleSheet, Text, View } from 'react-native';
import { profileExtraAssets } from '../../../assets/figma/profile-extra/profileExtraAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

/**
 * The fragment adds no wrapper, so the picture, texts and button row become direct children of
 * whatever container the parent supplies. None of them sets its own horizontal place, so centring
 * has to come from that container.
 */
export function PhotoInvitation({ onDecline, onAccept }: { onDecline: () => void; onAccept: () => void }) {
  const styles = useStyles(createStyles);
  return (
    <>
      <FigmaImage
        source={profileExtraAssets.modals.dnaUploadIcon}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text role="heading" style={styles.title}>
        3D上身试穿
      </Text>
      <Text style={styles.text}>功能开发中，完善身体数据可以加速解锁</Text>
      <View style={styles.buttons}>
        <PressArea style={styles.button} onPress={onDecline}>
          <Text style={styles.label}>不需要</Text>
        </PressArea>
        <PressArea style={[styles.button, styles.accept]} onPress={onAccept}>
          <Text style={[styles.label, styles.acceptLabel]}>去完善</Text>
        </PressArea>
      </View>
    </>
  );
}

/**
 * `accept` and `acceptLabel` hold only colours. They work as later entries in a style array, where
 * they override the grey of `button` and `label` and keep the shared size.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    picture: { marginTop: s(248), width: s(152), height: s(156) },
    title: { marginTop: s(38), fontSize: s(28), lineHeight: s(38), fontWeight: '500', color: appPalette.ink },
    text: {
      marginTop: s(14),
      fontSize: s(22),
      lineHeight: s(33),
      textAlign: 'center',
      color: appPalette.hintWarm,
    },
    buttons: { flexDirection: 'row', gap: s(24), marginTop: s(70) },
    button: {
      width: s(244),
      alignItems: 'center',
      paddingVertical: s(14),
      borderRadius: s(58),
      backgroundColor: appPalette.fill,
    },
    accept: { backgroundColor: appPalette.ink },
    label: { fontSize: s(28), lineHeight: s(38), color: appPalette.hintWarm },
    acceptLabel: { color: appPalette.white },
  });
