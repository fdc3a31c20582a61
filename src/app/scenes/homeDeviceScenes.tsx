import { ClothesPhysicalPlaceholderScreen } from '../../features/wardrobe/physical/ClothesPhysicalPlaceholderScreen';
import { SmartHomeScreen } from '../../features/wardrobe/smart-home/SmartHomeScreen';
import { useCells } from '../coordinator/cells';
import { useApp, useFlow } from '../coordinator/useFlow';
import * as closets from '../flows/closets';
import * as wardrobeHome from '../flows/wardrobeHome';
import * as back from '../navigation/back';
import * as tabs from '../navigation/tabs';

function useBottomTabs() {
  const activeBottomTab = useCells((state) => state.activeBottomTab);
  return { activeBottomTab, onTabPress: useFlow(tabs).pressTab };
}

export function PhysicalWardrobeScene() {
  const { toast } = useApp();
  return (
    <ClothesPhysicalPlaceholderScreen
      {...useBottomTabs()}
      onBackPress={useFlow(back).handleHardwareBack}
      onCloudWardrobePress={useFlow(closets).openWardrobeHome}
      onAddDevicePress={() => toast('即将开放')}
    />
  );
}

export function SmartHomeScene() {
  const { chooseImportSource } = useFlow(wardrobeHome);
  return <SmartHomeScreen {...useBottomTabs()} onUploadPress={() => chooseImportSource('album')} />;
}
