import { cancelCurrentUser } from '../../services/api/account';
import type { App } from '../coordinator/app';
import { submitForm } from '../coordinator/submitForm';
import { resetToScreen } from '../session/signOut';

/** Deletes the account for good. When the service refuses, the person stays signed in. */
export const deactivateAccount = (app: App) =>
  submitForm(app, 'deactivating', '账号注销失败，请稍后重试', async (alive) => {
    const userId = app.cells.get().currentUser?.userId;
    if (!userId) return app.showToast('未获取到当前登录用户，请重新登录后再试', 'error');
    await cancelCurrentUser({ userId, confirmDelete: true });
    if (!alive()) return;
    app.showToast('账号已注销', 'success');
    await resetToScreen(app, 'authLogin');
  });
