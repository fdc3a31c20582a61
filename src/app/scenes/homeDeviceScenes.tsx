/*
 * Connects two wardrobe pages, the physical wardrobe and the smart home, to the bottom tabs and to
 * the wardrobe flows.
 */
import { ClothesPhysicalPlaceholderScreen } from '../../features/wardrobe/physical/ClothesPhysicalPlaceholderScreen';
import { SmartHomeScreen } from '../../features/wardrobe/smart-home/SmartHomeScreen';
import { useApp, useFlow } from '../coordinator/useFlow';
import * as closets from '../flows/closets';
import * as wardrobeHome from '../flows/wardrobeHome';
import { useBottomTabs } from './useBottomTabs';
import { useGoBack } from './useGoBack';

/**
 * Adding a device only shows a toast; the cloud wardrobe button is the one that starts a flow.
 */
export function PhysicalWardrobeScene() {
  const { toast } = useApp();
  return (
    <ClothesPhysicalPlaceholderScreen
      {...useBottomTabs()}
      onBackPress={useGoBack()}
      onCloudWardrobePress={useFlow(closets).openWardrobeHome}
      onAddDevicePress={() => toast('即将开放')}
    />
  );
}

/**
 * Uploading skips the choice of a source: it passes 'album' straight to chooseImportSource.
 */
export function SmartHomeScene() {
  const { chooseImportSource } = useFlow(wardrobeHome);
  return <SmartHomeScreen {...useBottomTabs()} onUploadPress={() => chooseImportSource('album')} />;
}
