/*
 * Shows two numbered tips with good pictures, a row of bad examples, and under them the buttons
 * for camera and album. Only the samples scroll; heading and buttons sit outside the ScrollView,
 * so the buttons need no scrolling to be reached. It holds no state: the parent handles both
 * presses and says when the album is busy.
 */
import { ScrollView, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { dnaProfileAssets } from '../../../assets/figma/dna-profile/dnaProfileAssets';
import { profileExtraAssets } from '../../../assets/figma/profile-extra/profileExtraAssets';
import { tryonAssets } from '../../../assets/figma/tryon/tryonAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { SheetButton } from './SheetButton';

/**
 * The first two illustrate the numbered tips; tip3 and tip3Background serve as bad samples, not as
 * a third tip.
 */
const { tip1, tip2, tip3, tip3Background } = profileExtraAssets.dnaGuide;

/**
 * Drawn from left to right in this order. The caption is also the React key, so no two entries may
 * share one. Four samples of s(152) take 608 of the 646 units inside the row's padding, and the
 * other 38 make three gaps of about 12.7; a fifth sample would not fit.
 */
const BAD_SAMPLES = [
  { picture: tip3Background, caption: '亮度不均匀' },
  { picture: tip3, caption: '勿局部特写' },
  { picture: dnaProfileAssets.badPosture, caption: '非正面站姿' },
  { picture: dnaProfileAssets.badClothes, caption: '衣服过于宽松' },
];

interface PhotoGuideProps {
  /**
   * Changes the label of the album button to 处理中... while the parent waits for the picker.
   */
  albumBusy: boolean;
  onCameraPress: () => void;
  onAlbumPress: () => void;
}

/** Tips for a good photo, and the buttons for camera and album. */
export function PhotoGuide({ albumBusy, onCameraPress, onAlbumPress }: PhotoGuideProps) {
  const styles = useStyles(createStyles);
  // A plain function, not a component: a component defined inside the render would be a new type
  // each time, and React would remount its pictures. The card style sets no width or height, so
  // size has to give both.
  const goodSample = (picture: ImageSource, size: ViewStyle) => (
    <View style={[styles.card, size]}>
      <FigmaImage source={picture} resizeMode="cover" style={pictureFill} />
      <FigmaImage source={tryonAssets.guideOkBadge} style={styles.okBadge} />
    </View>
  );
  // The second row puts its words before the picture and aligns them to the right, so that the two
  // rows mirror each other.
  return (
    <>
      <Text role="heading" style={styles.heading}>
        上传温馨提示
      </Text>
      <View style={styles.underline} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
        contentContainerStyle={styles.samples}
      >
        <View style={[styles.row, styles.firstRow]}>
          {goodSample(tip1, styles.firstCard)}
          <View style={styles.firstWords}>
            <View style={styles.titleRow}>
              <Text style={styles.number}>01</Text>
              <Text style={styles.title}>正对屏幕</Text>
            </View>
            <Text style={styles.text}>确认全身站在镜头内，保证完整的露出头部和四肢</Text>
          </View>
        </View>
        <View style={styles.row}>
          <View style={styles.secondWords}>
            <View style={styles.titleRow}>
              <Text style={styles.title}>轮廓清晰</Text>
              <Text style={styles.number}>02</Text>
            </View>
            <Text style={[styles.text, styles.toTheRight]}>保证镜头对焦精准，是人体轮廓清晰可见</Text>
          </View>
          {goodSample(tip2, styles.secondCard)}
        </View>
        <View style={styles.badRow}>
          {BAD_SAMPLES.map(({ picture, caption }) => (
            <View key={caption} style={styles.badSample}>
              <FigmaImage source={picture} resizeMode="cover" style={styles.badPicture} />
              <FigmaImage source={tryonAssets.guideBadBadge} style={styles.badBadge} />
              <Text style={styles.caption}>{caption}</Text>
            </View>
          ))}
        </View>
      </ScrollView>
      <SheetButton label="现在拍一张" icon={tryonAssets.cameraLight} gap={28} onPress={onCameraPress} />
      <SheetButton
        label={albumBusy ? '处理中...' : '打开相册'}
        icon={tryonAssets.albumOutline}
        quiet
        gap={18}
        onPress={onAlbumPress}
      />
    </>
  );
}

/**
 * In scroll, flexGrow 0 keeps the ScrollView from taking spare room: it is as tall as its samples
 * up to s(820) and scrolls beyond that. In the first row, 686 less 44 of padding, a card of 260
 * and a gap of 24 leaves 358 for the words, which flex: 1 takes; the second row fixes its words at
 * 320, which leaves 90 before the picture. The bad badge starts s(2) above its picture, which
 * shows because badSample does not clip.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    heading: {
      marginTop: s(24),
      fontSize: s(32),
      lineHeight: s(42),
      fontWeight: '500',
      color: appPalette.ink,
    },
    underline: {
      marginTop: s(8),
      marginBottom: s(22),
      width: s(144),
      height: s(3),
      backgroundColor: appPalette.ink,
    },
    scroll: { flexGrow: 0, width: s(686), maxHeight: s(820) },
    samples: { paddingBottom: s(20) },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: s(24),
      marginTop: s(28),
      paddingHorizontal: s(22),
    },
    firstRow: { marginTop: s(10) },
    card: { overflow: 'hidden', borderRadius: s(28), backgroundColor: '#F3EEE7' },
    firstCard: { width: s(260), height: s(260) },
    secondCard: { width: s(232), height: s(233) },
    okBadge: { position: 'absolute', top: s(14), left: s(14), width: s(36), height: s(28) },
    firstWords: { flex: 1 },
    secondWords: { width: s(320), alignItems: 'flex-end' },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: s(14) },
    number: { fontSize: s(34), lineHeight: s(44), fontWeight: '700', color: '#6D5CB0' },
    title: { fontSize: s(28), lineHeight: s(38), color: appPalette.ink },
    text: { marginTop: s(18), fontSize: s(22), lineHeight: s(33), color: appPalette.hint },
    toTheRight: { textAlign: 'right' },
    badRow: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      marginTop: s(34),
      paddingHorizontal: s(20),
    },
    badSample: { width: s(152), gap: s(12) },
    badPicture: { width: s(151), height: s(151), borderRadius: s(12), backgroundColor: '#ECE6DD' },
    badBadge: { position: 'absolute', top: s(-2), left: s(4), width: s(30), height: s(24) },
    caption: { fontSize: s(18), lineHeight: s(26), textAlign: 'center', color: appPalette.hint },
  });
