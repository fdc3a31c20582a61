import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { calcBottomTabPadding } from '../../../design/scale/tokens';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { ClothesImportModal } from '../../../widgets/import-entry/ClothesImportModal';
import { FloatingButton } from '../../../widgets/import-entry/FloatingButton';

export interface UploadProps {
  importModalVisible: boolean;
  importActiveKey: string;
  onUploadPress: () => void;
  /** "album", "camera", or "physical:" followed by one of them. */
  onImportOptionPress: (key: string) => void;
  onImportClose: () => void;
}

interface UploadEntryProps extends UploadProps {
  /** Without items the screen itself has a button, and the entry is a sheet. */
  hasItems: boolean;
  selecting: boolean;
}

/** The round button over the garments, and what it opens in its place. */
export const UploadEntry = memo(function UploadEntry({
  hasItems,
  selecting,
  importModalVisible,
  importActiveKey,
  onUploadPress,
  onImportOptionPress,
  onImportClose,
}: UploadEntryProps) {
  const { s, width, layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  // Garments that arrive while the entry is open don't change its shape.
  const [floating, setFloating] = useState(hasItems);
  if (!importModalVisible && floating !== hasItems) setFloating(hasItems);

  return (
    <>
      {hasItems && !selecting && !importModalVisible && (
        <View style={styles.place}>
          <FloatingButton label="上传衣物" onPress={onUploadPress}>
            <Text style={styles.label}>+</Text>
          </FloatingButton>
        </View>
      )}
      <ClothesImportModal
        visible={importModalVisible}
        mode={floating ? 'floating' : 'sheet'}
        activeKey={importActiveKey}
        floatingBottomOffset={styles.place.bottom}
        floatingRightOffset={Math.max(0, Math.round((width - layoutWidth) / 2)) + s(24)}
        onOptionPress={onImportOptionPress}
        onBackdropPress={onImportClose}
      />
    </>
  );
});

const createStyles = (screen: ScreenScale) => {
  const { s } = screen;
  return StyleSheet.create({
    place: {
      position: 'absolute',
      right: s(24),
      bottom: calcBottomTabPadding(screen, 40) + s(22),
    },
    label: {
      marginTop: -s(8),
      fontSize: s(56),
      lineHeight: s(64),
      fontWeight: '300',
      color: appPalette.white,
    },
  });
};
