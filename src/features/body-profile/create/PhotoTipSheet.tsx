/*
 * Explains in a sheet how to take a usable photo: two good examples with instructions, then a row
 * of bad ones. Everything shown comes from two constant lists, and the same small component draws
 * both kinds of picture. The parent controls visibility and is told through `onClose` when to hide
 * the sheet.
 */
import { StyleSheet, Text, View } from 'react-native';
import { dnaProfileAssets } from '../../../assets/figma/dna-profile/dnaProfileAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { TitledSheet } from '../parts/TitledSheet';

/**
 * `step` is both the printed number and the React key, so it must be unique. The order matters
 * too: the entry at index 1 is drawn mirrored, with its picture on the other side, so a third
 * entry would fall back to the unmirrored layout.
 */
const PHOTO_TIPS = [
  {
    step: '01',
    title: '正对屏幕',
    description: '确认全身站在镜头内，保证完整的漏出头部和四肢',
    picture: dnaProfileAssets.tipFront,
  },
  {
    step: '02',
    title: '轮廓清晰',
    description: '保证镜头对焦精准，是人体轮廓清晰可见',
    picture: dnaProfileAssets.tipContour,
  },
];

/**
 * The labels serve as keys and must differ. Four pictures of 151 take 604 of the row's 654 units,
 * leaving 50 to be shared by three gaps of about 17. A fifth would need 755 and no longer fit.
 */
const PHOTO_BAD_EXAMPLES = [
  { label: '亮度不均匀', picture: dnaProfileAssets.badLight },
  { label: '勿局部特写', picture: dnaProfileAssets.badCloseup },
  { label: '非正面站姿', picture: dnaProfileAssets.badPosture },
  { label: '衣服过于宽松', picture: dnaProfileAssets.badClothes },
];

/**
 * Both parts use the same `row` style, whose `space-between` spreads whatever room is left. In a
 * tip row the picture and words take 260 + 335 = 595 units, so 59 remain between them.
 */
export function PhotoTipSheet({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const styles = useStyles(createStyles);
  return (
    <TitledSheet
      title="上传温馨提示"
      underlined
      visible={visible}
      minHeight={949}
      backdropColor="rgba(0,0,0,0.45)"
      onClose={onClose}
    >
      {PHOTO_TIPS.map(({ step, title, description, picture }, index) => (
        <View key={step} style={[styles.row, index === 1 && styles.mirrored]}>
          <Example picture={picture} kind="good" />
          <View style={styles.words}>
            <Text style={styles.title}>
              <Text style={styles.step}>{step}</Text> {title}
            </Text>
            <Text style={styles.description}>{description}</Text>
          </View>
        </View>
      ))}
      <View style={styles.row}>
        {PHOTO_BAD_EXAMPLES.map(({ label, picture }) => (
          <View key={label}>
            <Example picture={picture} kind="bad" />
            <Text style={styles.label}>{label}</Text>
          </View>
        ))}
      </View>
    </TitledSheet>
  );
}

/**
 * `kind` is also the name of the style to use, through `styles[kind]`, so the `good` and `bad`
 * style keys have to match this union. `accessible` makes the picture and its mark one element,
 * read out by the label as a right or wrong example instead of by the bare symbol.
 */
function Example({ picture, kind }: { picture: ImageSource; kind: 'good' | 'bad' }) {
  const styles = useStyles(createStyles);
  return (
    <View accessible role="img" aria-label={kind === 'good' ? '正确示例' : '错误示例'} style={styles[kind]}>
      <FigmaImage source={picture} resizeMode="cover" style={pictureFill} />
      <Text style={[styles.tag, kind === 'bad' && styles.badTag]}>{kind === 'good' ? '✓' : '×'}</Text>
    </View>
  );
}

/**
 * `good` and `bad` clip their content with `overflow: 'hidden'`. Without it the square picture and
 * the coloured mark would stick out over the rounded corners. `tag` carries the green of a good
 * example, and `badTag` replaces only that colour.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: {
      width: s(654),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: s(26),
    },
    mirrored: { flexDirection: 'row-reverse' },
    good: { width: s(260), height: s(260), overflow: 'hidden', borderRadius: s(24) },
    bad: { width: s(151), height: s(151), overflow: 'hidden', borderRadius: s(16) },
    tag: {
      position: 'absolute',
      width: s(46),
      borderBottomRightRadius: s(16),
      fontSize: s(24),
      lineHeight: s(38),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.white,
      backgroundColor: '#3FA876',
    },
    badTag: { backgroundColor: appPalette.danger },
    words: { width: s(335), gap: s(12) },
    title: { fontSize: s(32), lineHeight: s(44), fontWeight: '700', color: appPalette.ink },
    step: { color: appPalette.violet },
    description: { fontSize: s(24), lineHeight: s(38), color: appPalette.mutedCool },
    label: {
      marginTop: s(10),
      fontSize: s(22),
      lineHeight: s(32),
      textAlign: 'center',
      color: appPalette.charcoal,
    },
  });
