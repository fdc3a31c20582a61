/*
 * Puts together the outfit canvas: the card with its garments, the header or floating buttons, the
 * garment drawer, the hint and two dialogs. One layout is worked out from the window, the
 * presentation and the drawer, then given to both the card and the export, along with the same
 * items. Saving runs `exportCanvas`, and the finished picture leaves through `onSavePress`.
 * Garments, drawer and dialogs are all controlled by the owner; only the export's progress comes
 * from a hook here.
 */
import { type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { LightStatusBar } from '../../../design/frame/LightStatusBar';
import { ScreenContainer } from '../../../design/frame/ScreenContainer';
import { Notice } from '../../../design/notice/Notice';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import type { UploadFile } from '../../../services/device/uploadFile';
import type { LoadStatus } from '../../../services/loads/loadStatus';
import { ExitConfirmCard } from '../../../widgets/dialogs/ExitConfirmCard';
import { ClothesImportModal } from '../../../widgets/import-entry/ClothesImportModal';
import { AutoLayoutButton } from './AutoLayoutButton';
import { CanvasCard } from './CanvasCard';
import { CanvasHeader, FloatingButtons } from './CanvasHeader';
import { calcCanvasLayout, resolvedDrawerHeight } from './canvasLayout';
import type { CanvasPresentation } from './canvasSpace';
import type { CanvasItemActions } from './DraggableCanvasItem';
import type { OutfitCanvasItem } from './itemFrame';
import { useCanvasExport } from './useCanvasExport';

interface ClothesOutfitCanvasScreenProps extends CanvasItemActions {
  /**
   * "community" gives the tall card on a dark page with floating buttons. Anything else gives the
   * raised card on a white page, with a header and the auto layout button.
   */
  presentation: CanvasPresentation;
  placedItems: OutfitCanvasItem[];
  /** "loaded" once every chosen garment is among the placed items. Only then can the card be saved. */
  placedStatus: LoadStatus;
  /** A `GarmentDrawer`, drawn unless it is collapsed. */
  drawer: ReactNode;
  /**
   * Does more than hide the drawer: it feeds the card's layout, brings the add button back and
   * moves the auto layout button and the hint.
   */
  drawerCollapsed: boolean;
  /** Why a garment wasn't added; empty otherwise. */
  limitHint: string;
  exitConfirmVisible: boolean;
  importModalVisible: boolean;
  importActiveKey: string;
  /**
   * Only reports the press. Whether to ask first is up to the owner, who shows the dialog through
   * `exitConfirmVisible`.
   */
  onBackPress: () => void;
  /** With the picture of the card, and the keys of the garments in it. */
  onSavePress: (file: UploadFile, keys: string[]) => void;
  onSaveError: (error: unknown) => void;
  onAddPress: () => void;
  onReloadPress: () => void;
  onAutoLayoutPress: () => void;
  onExitConfirmCancelPress: () => void;
  onExitConfirmConfirmPress: () => void;
  onImportOptionPress: (key: string) => void;
  onImportClose: () => void;
}

/** Garments are laid out on a card, which then becomes the outfit's picture. */
export function ClothesOutfitCanvasScreen({
  presentation,
  placedItems,
  placedStatus,
  drawerCollapsed,
  onSavePress,
  onSaveError,
  ...props
}: ClothesOutfitCanvasScreenProps) {
  const screen = useScreenScale();
  const styles = useStyles(createStyles);
  // Memoised because the layout is a prop of every memoised garment. A fresh object on each render
  // would redraw them all when, say, only the hint changes.
  const layout = useMemo(
    () => calcCanvasLayout(screen, presentation, drawerCollapsed),
    [screen, presentation, drawerCollapsed],
  );
  const { exporting, exportCanvas } = useCanvasExport({
    items: placedItems,
    layout,
    onSavePress,
    onSaveError,
  });

  const { s, insets, layoutWidth, height } = screen;
  const tall = presentation === 'community';
  // Built once for whichever form is drawn. Saving waits for an export under way, needs at least
  // one garment, and needs "loaded" since the picture would otherwise lack chosen garments.
  const header = {
    exporting,
    saveDisabled: exporting || placedItems.length === 0 || placedStatus !== 'loaded',
    onBackPress: props.onBackPress,
    onSavePress: exportCanvas,
  };
  const drawerHeight = drawerCollapsed ? 0 : resolvedDrawerHeight(screen, presentation);
  // The open drawer lies over the tall card, so the card is then closed to touches and hidden from
  // screen readers. The floating buttons sit outside that wrapper and stay usable.
  const coversCard = tall && !drawerCollapsed;
  // The floating buttons start s(24) below the card's top and are s(72) high, so their foot is at
  // s(96). They are left out when the drawer reaches above that line.
  const coversButtons = height - drawerHeight < layout.top + s(96);
  // Added to the distance between the window's foot and the card's foot. In a window of 800, with
  // the card at 100 and 360 high, that distance is 340; an offset of 36 puts the hint at 376.
  const hintAboveCardFoot = s(tall ? 96 : drawerCollapsed ? 300 : 72);
  // What is changed while the picture is made would be saved with the outfit, but not be in its picture.
  const touches = exporting ? 'none' : 'box-none';

  return (
    <ScreenContainer
      layoutWidth={layoutWidth}
      style={tall ? styles.darkPage : styles.page}
      overlayChildren={
        <>
          {tall ? <LightStatusBar /> : <CanvasHeader {...header} />}
          <View pointerEvents={touches} style={StyleSheet.absoluteFill}>
            {!drawerCollapsed && props.drawer}
          </View>
          {/* Over the drawer: the tall one covers the card. */}
          <Notice
            text={props.limitHint}
            style={{ bottom: height - layout.top - layout.card.height + hintAboveCardFoot }}
            pillStyle={styles.hint}
          />
        </>
      }
    >
      <View
        aria-hidden={coversCard}
        pointerEvents={coversCard ? 'none' : touches}
        style={StyleSheet.absoluteFill}
      >
        <CanvasCard
          layout={layout}
          raised={!tall}
          items={placedItems}
          status={placedStatus}
          onReloadPress={props.onReloadPress}
          onAddPress={drawerCollapsed ? props.onAddPress : undefined}
          onItemDragEnd={props.onItemDragEnd}
          onItemRemove={props.onItemRemove}
        />
        {!tall && (
          <AutoLayoutButton
            bottom={drawerCollapsed ? insets.bottom + s(30) : drawerHeight + s(24)}
            onPress={props.onAutoLayoutPress}
          />
        )}
      </View>
      {tall && !coversButtons && <FloatingButtons {...header} top={layout.top + s(24)} />}
      <ExitConfirmCard
        visible={props.exitConfirmVisible}
        title="确定要退出画布吗？"
        background={wardrobeClothesAssets.modalDeleteBackground}
        onCancelPress={props.onExitConfirmCancelPress}
        onConfirmPress={props.onExitConfirmConfirmPress}
      />
      <ClothesImportModal
        visible={props.importModalVisible}
        activeKey={props.importActiveKey}
        onOptionPress={props.onImportOptionPress}
        onBackdropPress={props.onImportClose}
      />
    </ScreenContainer>
  );
}

/**
 * `hint` goes to the notice's pill and carries its text size as well as its padding.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    page: { backgroundColor: appPalette.white },
    darkPage: { backgroundColor: appPalette.ink },
    hint: { paddingVertical: s(20), paddingHorizontal: s(28), fontSize: s(24), lineHeight: s(34) },
  });
