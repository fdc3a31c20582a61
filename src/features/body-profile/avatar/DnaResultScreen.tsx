/*
 * Draws a page that shows the avatar as a large picture and again in a small round button,
 * together with the body measurements. Two hooks feed it: useBodyProfile gives the measurements
 * that the card and the editor share, and useLatestLoad gives the avatar profile with its status
 * and reload. Picture, photo and status text are derived from that load on each render, so none of
 * them is copied into state. Two local flags decide what is on top: editing swaps the whole page
 * for the editor, while photoVisible opens the photo sheet over it.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { profileExtraAssets } from '../../../assets/figma/profile-extra/profileExtraAssets';
import { GradientView } from '../../../design/gradient/GradientView';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { Notice } from '../../../design/notice/Notice';
import { useNotice } from '../../../design/notice/useNotice';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import {
  type AvatarProfile,
  getLatestAvatarProfile,
  resolveLatestAvatarImage,
} from '../../../services/api/avatar';
import type { LoadStatus } from '../../../services/loads/loadStatus';
import { useLatestLoad } from '../../../services/loads/useLatestLoad';
import { useBodyProfile } from '../metrics/useBodyProfile';
import { BodyInfoCard } from './BodyInfoCard';
import { BodyInfoEditor } from './BodyInfoEditor';
import { PageHeader } from './PageHeader';
import { PhotoSheet } from './PhotoSheet';

const pictures = profileExtraAssets.dnaResult;
/**
 * Keys are upper case because the lookup upper-cases the profile's status first. A status missing
 * here has no text, so no pill is drawn for it.
 */
const STATUS_TEXTS = new Map([
  ['PENDING', '生成中'],
  ['FAILED', '生成失败'],
]);

/**
 * The state of the load wins over that of the profile: during a reload the text is 同步中, whatever
 * the profile says. After a good load, 'pending' becomes 'PENDING' and gives 生成中, while a missing
 * profile or status finds no entry and gives undefined.
 */
function resolveAvatarStatusText(load: LoadStatus, profile: AvatarProfile | null | undefined) {
  if (load === 'loading') return '同步中';
  return load === 'failed' ? '获取失败' : STATUS_TEXTS.get(profile?.status?.toUpperCase() ?? '');
}

interface DnaResultScreenProps {
  onBackPress: () => void;
  onTryOnPress: () => void;
  onChangePhotoPress: () => void;
}

/** The person's avatar with their measurements, or the editor of those. */
export function DnaResultScreen({ onBackPress, onTryOnPress, onChangePhotoPress }: DnaResultScreenProps) {
  const styles = useStyles(createStyles);
  // Held here so that the card and the editor get the same body, although one replaces the other.
  const body = useBodyProfile();
  const avatar = useLatestLoad('avatar', getLatestAvatarProfile);
  const [editing, setEditing] = useState(false);
  const [photoVisible, setPhotoVisible] = useState(false);
  const { notice, showNotice } = useNotice(1400);

  const uri = resolveLatestAvatarImage(avatar.value);
  // One source for the large picture, the round button and the sheet's fallback; without a uri it
  // is the bundled model picture.
  const picture = uri ? { uri } : pictures.model;
  const photo = avatar.value?.sourceImageUrl;
  // Until a figure has been made, the photo stands in for it.
  const isFigure = uri !== photo;
  const statusText = resolveAvatarStatusText(avatar.status, avatar.value);

  // The editor has to close for the message to be seen, because Notice belongs to the page below,
  // which is not rendered while editing. A notice already showing is kept, not replaced.
  function handleSaved() {
    setEditing(false);
    if (!notice) showNotice('修改成功');
  }

  // Must stay below all the hooks: React needs the same hooks in the same order on each render,
  // editor open or not. The state above therefore survives a visit to the editor.
  if (editing) return <BodyInfoEditor body={body} onClose={() => setEditing(false)} onSaved={handleSaved} />;
  // Later children paint over earlier ones, so the ovals and the glow lie behind the figure. The
  // pill is also a button that loads the avatar again, which makes it the way to retry after 获取失败.
  return (
    <GradientView colors={[appPalette.white, `${appPalette.white} 66%`, '#EFEDF8']} style={styles.page}>
      <View style={[styles.oval, styles.leftOval]} />
      <View style={[styles.oval, styles.rightOval]} />
      <View style={styles.glow} />
      <View accessible role="img" aria-label="我的数字形象" style={styles.model}>
        <FigmaImage steady source={picture} resizeMode="contain" style={pictureFill} />
      </View>
      <PageHeader title="形象档案" onBackPress={onBackPress} />
      <PressArea label="我的照片" style={styles.smallAvatar} onPress={() => setPhotoVisible(true)}>
        <View style={styles.circle}>
          <FigmaImage
            steady
            source={picture}
            resizeMode={isFigure ? 'contain' : 'cover'}
            style={isFigure ? styles.bust : pictureFill}
          />
        </View>
        <View style={styles.badge}>
          {avatar.status === 'loading' ? (
            <ActivityIndicator
              accessibilityLabel="正在同步"
              color={appPalette.violet}
              style={styles.spinner}
            />
          ) : (
            <FigmaImage source={pictures.avatarBadgeIcon} style={pictureFill} />
          )}
        </View>
      </PressArea>
      {statusText && (
        <PressArea
          margin={{ right: 10, bottom: 14, left: 10 }}
          aria-live="polite"
          style={styles.pill}
          onPress={avatar.reload}
        >
          <Text style={styles.pillText}>{statusText}</Text>
        </PressArea>
      )}
      <BodyInfoCard body={body} onEditPress={() => setEditing(true)} />
      <PressArea label="AI试穿" margin={8} style={styles.tryOn} onPress={onTryOnPress}>
        <FigmaImage source={pictures.aiTryOnButton} resizeMode="contain" style={pictureFill} />
      </PressArea>
      <Notice text={notice} style={styles.notice} />
      <PhotoSheet
        visible={photoVisible}
        photo={photo}
        figure={picture}
        onClose={() => setPhotoVisible(false)}
        onChangePress={onChangePhotoPress}
      />
    </GradientView>
  );
}

/**
 * Offsets measured from the top of the page add insets.top, because the page has no inset padding
 * of its own. The bust, s(176) by s(322), is twice as wide as its circle of s(88) and is cut off
 * by it. The spinner is scaled from its default 20 points to s(26): where s(26) is 13, the factor
 * is 0.65.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    page: { flex: 1, overflow: 'hidden' },
    oval: { position: 'absolute', width: s(420), height: s(560), borderRadius: '50%' },
    leftOval: { left: -s(300), top: insets.top + s(520), backgroundColor: 'rgba(109,75,249,0.05)' },
    rightOval: { right: -s(300), top: insets.top + s(140), backgroundColor: 'rgba(234,160,77,0.07)' },
    glow: {
      position: 'absolute',
      top: insets.top + s(200),
      alignSelf: 'center',
      width: s(420),
      height: s(820),
      borderRadius: s(80),
      backgroundColor: appPalette.white,
      boxShadow: `0px 0px ${s(90)}px ${s(60)}px ${appPalette.white}`,
    },
    model: {
      position: 'absolute',
      top: insets.top + s(166),
      alignSelf: 'center',
      width: s(460),
      height: s(880),
    },
    smallAvatar: { position: 'absolute', left: s(33), top: insets.top + s(116) },
    circle: {
      width: s(88),
      height: s(88),
      overflow: 'hidden',
      borderRadius: s(44),
      borderWidth: 1,
      borderColor: appPalette.hairline,
      backgroundColor: appPalette.white,
    },
    // Of a standing figure, the circle shows head and shoulders.
    bust: { position: 'absolute', alignSelf: 'center', width: s(176), height: s(322) },
    badge: {
      position: 'absolute',
      top: -s(4),
      right: -s(8),
      width: s(34),
      height: s(34),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(17),
      backgroundColor: appPalette.white,
    },
    spinner: { transform: [{ scale: s(26) / 20 }] },
    pill: {
      position: 'absolute',
      left: s(34),
      top: insets.top + s(214),
      paddingVertical: s(6),
      paddingHorizontal: s(14),
      borderRadius: s(22),
      backgroundColor: 'rgba(0,0,0,0.6)',
    },
    pillText: { fontSize: s(20), lineHeight: s(30), color: appPalette.white },
    tryOn: {
      position: 'absolute',
      left: s(32),
      bottom: insets.bottom + s(390),
      width: s(198),
      height: s(76),
    },
    notice: { top: insets.top + s(96) },
  });
