/*
 * Joins two device screens to the app: each gets the bottom tabs and the few actions that exist
 * here, and undefined for the presses that do nothing.
 */
import { ClothesPhysicalPlaceholderScreen } from '../../features/wardrobe/physical/ClothesPhysicalPlaceholderScreen';
import { SmartHomeScreen } from '../../features/wardrobe/smart-home/SmartHomeScreen';
import { useApp, useFlow } from '../coordinator/useFlow';
import { useBottomTabs } from '../navigation/useBottomTabs';
import * as closets from './closetActions';
import * as wardrobeHome from './wardrobeHome';

export function PhysicalWardrobeScene() {
  const { showToast } = useApp();
  // The hooks inside the JSX run on every render, in the same order, and must not be moved behind
  // a condition.
  return (
    <ClothesPhysicalPlaceholderScreen
      {...useBottomTabs()}
      onCloudWardrobePress={useFlow(closets).openWardrobeHome}
      onPhysicalWardrobePress={undefined}
      onAddDevicePress={() => showToast('即将开放')}
    />
  );
}

export function SmartHomeScene() {
  // Uploading here is the import of the wardrobe home with the album already chosen.
  const { chooseImportSource } = useFlow(wardrobeHome);
  return (
    <SmartHomeScreen
      {...useBottomTabs()}
      onUploadPress={() => chooseImportSource('album')}
      onRefreshPress={undefined}
      onProductPress={undefined}
      onManageCtaPress={undefined}
    />
  );
}
