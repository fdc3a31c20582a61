/*
 * Shows the page whose address is in the legalDocumentUri cell, in a modal window with its own
 * header. Setting that cell opens the window and clearing it closes it, so no route changes. The
 * back button and the window's own close request both run closeLegalDocument, which also decides
 * whether the consent prompt comes back.
 */
import { StyleSheet, Text, View } from 'react-native';
import { sharedAssets } from '../../assets/figma/shared/sharedAssets';
import { ModalWindow } from '../../design/frame/ModalWindow';
import { FigmaImage } from '../../design/image/FigmaImage';
import { appPalette } from '../../design/palette';
import { PressArea } from '../../design/touch/PressArea';
import { WebPage } from '../../platform/web-page/WebPage';
import { useInsets } from '../../platform/window/window';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import * as documents from './documents';

/** A legal document over everything but the toast. */
export function LegalDocumentView() {
  const uri = useCells((state) => state.legalDocumentUri);
  const { closeLegalDocument } = useFlow(documents);
  const { top, bottom } = useInsets();
  // Without an address nothing is rendered, so the web page is unmounted along with its document.
  // The check stands after the hooks because React needs the same hooks in the same order on each
  // render.
  if (!uri) return null;
  return (
    <ModalWindow label="协议详情" onRequestClose={closeLegalDocument}>
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.header}>
          <PressArea label="返回" style={styles.side} onPress={closeLegalDocument}>
            <FigmaImage source={sharedAssets.navBack} style={styles.arrow} />
          </PressArea>
          <Text style={styles.title}>协议详情</Text>
          <View style={styles.side} />
        </View>
        <WebPage url={uri} title="协议详情" />
      </View>
    </ModalWindow>
  );
}

/**
 * An empty box of the same 48 by 48 size as the back button balances the header, so that
 * space-between keeps the title in the middle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appPalette.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 52,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#EEE8E1',
  },
  side: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  arrow: { width: 12, height: 20, color: appPalette.ink },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '600', color: appPalette.ink },
});
