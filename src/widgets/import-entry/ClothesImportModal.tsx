import { ModalOverlay } from '../../design/frame/ModalOverlay';
import { ImportButtons, type ImportButtonsProps } from './ImportButtons';
import { ImportSheet, type ImportSheetProps } from './ImportSheet';
import { type ClothesImportOption, DEFAULT_IMPORT_OPTIONS } from './importOptions';

interface ClothesImportModalProps
  extends Omit<ImportSheetProps & ImportButtonsProps, 'options' | 'onClosePress'> {
  visible: boolean;
  /** A sheet at the foot of the screen, or buttons above the round one that was pressed. */
  mode?: 'sheet' | 'floating';
  /** Only the first two are shown. */
  options?: ClothesImportOption[];
  /** The close button, the backdrop and the back key. */
  onBackdropPress: () => void;
}

/** Asks where a new garment's picture comes from. */
export function ClothesImportModal({
  visible,
  mode = 'sheet',
  options = DEFAULT_IMPORT_OPTIONS,
  onBackdropPress,
  ...entry
}: ClothesImportModalProps) {
  const Entry = mode === 'floating' ? ImportButtons : ImportSheet;
  return (
    <ModalOverlay
      label="添加衣物"
      visible={visible}
      backdropColor={mode === 'floating' ? 'rgba(30,30,30,0.3)' : 'rgba(30,30,30,0.7)'}
      atFoot
      onBackdropPress={onBackdropPress}
    >
      <Entry {...entry} options={options.slice(0, 2)} onClosePress={onBackdropPress} />
    </ModalOverlay>
  );
}
