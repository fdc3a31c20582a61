import { StyleSheet, View } from 'react-native';
import { PermissionBanner } from '../../design/frame/PermissionBanner';
import { TopLayer } from '../../design/frame/TopLayer';
import { permissionBanner } from '../../services/device/permissionBanner';
import { SceneHost } from '../navigation/SceneHost';
import { AgreementConfirm } from './AgreementConfirm';
import { FirstRunPrompts } from './FirstRunPrompts';
import { LegalDocumentView } from './LegalDocumentView';
import { Toast } from './Toast';

const topLayer = (
  <>
    <PermissionBanner banner={permissionBanner} />
    <Toast />
  </>
);

/** The shown scene and, above it in this order, whatever the app itself has to say. */
export function RootView() {
  return (
    <TopLayer layer={topLayer}>
      <View style={styles.root}>
        <SceneHost />
        <FirstRunPrompts />
        <AgreementConfirm />
        <LegalDocumentView />
      </View>
    </TopLayer>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
