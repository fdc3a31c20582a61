import { StyleSheet, Text, View } from 'react-native';
import { announced } from '../../../../../design/notice/announced';
import { appPalette } from '../../../../../design/palette';
import type { ScreenScale } from '../../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../../design/scale/useStyles';

const TEXTS = {
  cityMissing: '请选择城市',
  districtMissing: '请选择区县',
  notSaved: '新增位置失败，请重新选择地区',
  added: '添加地址成功',
};

export type PlaceNotice = keyof typeof TEXTS;

/** A message in the middle of the window. Its parent has to end at the window's foot. */
export function LocationNotice({ notice }: { notice: PlaceNotice | '' }) {
  const styles = useStyles(createStyles);
  if (!notice) return null;
  return (
    <View style={styles.place}>
      <View role="alert" {...announced} style={styles.box}>
        {notice === 'added' && (
          // A larger font would make the disc oval.
          <Text aria-hidden allowFontScaling={false} style={styles.check}>
            ✓
          </Text>
        )}
        <Text style={styles.text}>{TEXTS[notice]}</Text>
      </View>
    </View>
  );
}

const createStyles = ({ s, height }: ScreenScale) =>
  StyleSheet.create({
    place: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: Math.round(height * 0.56),
      alignItems: 'center',
      pointerEvents: 'none',
    },
    box: {
      alignItems: 'center',
      gap: s(16),
      paddingVertical: s(28),
      paddingHorizontal: s(40),
      borderRadius: s(24),
      backgroundColor: 'rgba(0,0,0,0.76)',
    },
    check: {
      width: s(56),
      overflow: 'hidden',
      borderRadius: s(28),
      fontSize: s(34),
      lineHeight: s(56),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.ink,
      backgroundColor: appPalette.white,
    },
    text: { fontSize: s(28), lineHeight: s(40), color: appPalette.white },
  });
