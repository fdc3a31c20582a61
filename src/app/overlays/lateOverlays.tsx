/*
 * Gathers the overlays that `RootView` loads through a dynamic import and picks by name, so
 * renaming an export here means changing the string it passes to `overlay` too.
 */
import { PermissionBanner } from '../../design/frame/PermissionBanner';
import { permissionBanner } from '../../services/device/permissionBanner';
import { LegalDocumentView } from '../first-run/LegalDocumentView';
import { PromptDialogs } from '../first-run/PromptDialogs';
import { AgreementConfirm } from '../sign-in/AgreementConfirm';

/** The dialogs that belong to no route, the lowest first. */
export const Dialogs = () => (
  <>
    <PromptDialogs />
    <AgreementConfirm />
    <LegalDocumentView />
  </>
);

export const Banner = () => <PermissionBanner banner={permissionBanner} />;
