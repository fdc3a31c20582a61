/*
 * Shows the person's try-on pictures in a dark window of their own, three to a row and read page
 * by page, with a large preview on request. The selection is derived at each render from the last
 * press or, before any press, from the earlier choice and the pages read so far. Closing hands the
 * current selection to `onClose` so that it can be offered next time. Only the confirm button also
 * passes it to `onConfirm`, which makes it the reference picture.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { aiAssets } from '../../../../assets/figma/ai/aiAssets';
import { LightStatusBar } from '../../../../design/frame/LightStatusBar';
import { ModalWindow } from '../../../../design/frame/ModalWindow';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { Backdrop } from '../../../../design/touch/Backdrop';
import { PressArea } from '../../../../design/touch/PressArea';
import { resolveErrorText } from '../../../../services/errorText';
import { ListState } from '../ListState';
import { useChatStyles } from '../useChatStyles';
import { CloseButton } from './CloseButton';
import { TryOnCell } from './TryOnCell';
import { type ReferencePicture, useTryOnPictures } from './useTryOnPictures';

const TITLE = '试穿历史';

interface TryOnHistoryPickerProps {
  /** What was selected when it was closed last. */
  earlier: ReferencePicture | undefined;
  onConfirm: (picture: ReferencePicture) => void;
  onClose: (selected: ReferencePicture | undefined) => void;
}

/** Chooses one of the person's try-on results. They are read at each opening. */
export function TryOnHistoryPicker({ earlier, onConfirm, onClose }: TryOnHistoryPickerProps) {
  const styles = useChatStyles(createStyles);
  const { pictures, status, moreStatus, hasMore, error, reload, loadMore } = useTryOnPictures();
  // Three cases are told apart: undefined means nothing was pressed yet, an empty object means the
  // selection was taken back, and an object with a picture is a choice. A bare picture or
  // undefined couldn't tell the first two apart, and the offered picture would come straight back
  // after being deselected.
  const [pressed, setPressed] = useState<{ picture?: ReferencePicture }>();
  const [previewExpanded, setPreviewExpanded] = useState(false);

  // The earlier choice may lie on a page that hasn't been read yet.
  const offered =
    pictures.find(({ id }) => id === earlier?.id) ?? (hasMore && earlier ? earlier : pictures[0]);
  // Until a press, the offer stands in. An earlier choice on page two is kept while more pages
  // remain, and is found by its id once that page is read. If all pages are read without it, the
  // first picture is offered. With no pictures at all this is undefined, which disables both
  // buttons of the bar.
  const selected = pressed ? pressed.picture : offered;
  // Follows the selection, so no preview is drawn when nothing is selected.
  const previewed = previewExpanded ? selected : undefined;
  const close = () => onClose(selected);
  const togglePreview = () => setPreviewExpanded(!previewExpanded);
  // `onConfirm` gets the picture before `onClose`, which removes this window in `Creators`.
  function confirm() {
    if (selected) onConfirm(selected);
    close();
  }

  // The list's footer, and its only content while there are no pictures. It is small below
  // pictures and full-sized without them.
  function renderEnd() {
    const look = { dark: true, small: pictures.length > 0 };
    // A failed first load is retried with `reload`, a failed later page with `loadMore`, which
    // keeps the pictures already shown.
    if (status === 'failed' || moreStatus === 'failed') {
      const text = resolveErrorText(error, '试穿历史加载失败');
      return <ListState {...look} text={text} onRetry={status === 'failed' ? reload : loadMore} />;
    }
    // While more pages remain, the loading text stands at the end even before the next page is
    // asked for, so the closing text appears only after the last page.
    if (status !== 'loaded' || hasMore) return <ListState {...look} loading text="正在加载试穿历史..." />;
    return <ListState {...look} text={pictures.length > 0 ? '暂时没有更多了...' : '暂无试穿历史'} />;
  }

  // After a failed page, reaching the end loads nothing more, so the retry in the footer is the
  // only way on and scrolling can't repeat the failing request. The arrow function around
  // `loadMore` drops the event details that `FlatList` passes. The dimmed bar is composited
  // offscreen so that the confirm button and its label fade as one picture; otherwise each would
  // be see-through by itself.
  return (
    <ModalWindow label={TITLE} onRequestClose={close}>
      <LightStatusBar />
      <View style={styles.picker}>
        <View style={styles.header}>
          <CloseButton color={appPalette.white} onPress={close} />
          <View style={styles.titleRow}>
            <Text role="heading" style={styles.title}>
              {TITLE}
            </Text>
            <FigmaImage source={aiAssets.chatChevronDown} style={styles.chevron} />
          </View>
        </View>
        <View style={styles.content}>
          <FlatList
            data={pictures}
            numColumns={3}
            keyExtractor={({ id }) => id}
            renderItem={({ item, index }) => (
              <TryOnCell
                label={`第${index + 1}张试穿图`}
                imageUrl={item.imageUrl}
                selected={item.id === selected?.id}
                onPress={() => setPressed(item.id === selected?.id ? {} : { picture: item })}
              />
            )}
            ListFooterComponent={renderEnd()}
            showsVerticalScrollIndicator={false}
            onEndReached={moreStatus === 'failed' ? undefined : () => loadMore()}
          />
          {previewed && (
            <Backdrop label="收起大图" style={styles.preview} onPress={togglePreview}>
              <FigmaImage
                source={{ uri: previewed.imageUrl }}
                resizeMode="contain"
                style={styles.previewPicture}
              />
            </Backdrop>
          )}
        </View>
        <View needsOffscreenAlphaCompositing={!selected} style={[styles.bar, !selected && styles.disabled]}>
          <PressArea disabled={!selected} style={styles.button} onPress={togglePreview}>
            <Text style={styles.buttonLabel}>{previewed ? '收起预览' : '预览'}</Text>
          </PressArea>
          <PressArea disabled={!selected} style={[styles.button, styles.confirm]} onPress={confirm}>
            <Text style={styles.buttonLabel}>选好了</Text>
          </PressArea>
        </View>
      </View>
    </ModalWindow>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    picker: { flex: 1, backgroundColor: '#17161C' },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: s(196),
      paddingTop: insets.top + s(28),
      paddingLeft: s(30),
      paddingRight: s(30) + s(48),
    },
    titleRow: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: s(6) },
    title: { fontSize: s(32), lineHeight: s(44), fontWeight: '600', color: appPalette.white },
    chevron: { width: s(32), height: s(32) },
    content: { flex: 1 },
    preview: { padding: s(30), backgroundColor: 'rgba(0,0,0,0.86)' },
    previewPicture: { width: '100%', height: '100%', borderRadius: s(24) },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: s(189),
      paddingTop: s(24),
      paddingBottom: insets.bottom + s(24),
      paddingHorizontal: s(30),
    },
    disabled: { opacity: 0.45 },
    button: { height: s(72), alignItems: 'center', justifyContent: 'center', paddingHorizontal: s(20) },
    confirm: { width: s(348), borderRadius: s(36), backgroundColor: appPalette.violet },
    buttonLabel: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.white },
  });
