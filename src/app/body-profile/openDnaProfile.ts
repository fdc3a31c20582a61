/*
 * Leads from the profile to the avatar if there is one, and otherwise to the offer to make one,
 * which confirmDnaCreate takes up. Both paths set dnaProfileView before they navigate, so the
 * scene opens on the right view.
 */
import { getLatestAvatarProfile } from '../../services/api/avatar';
import type { App } from '../coordinator/app';
import { submitForm } from '../coordinator/submitForm';

/** Shows the avatar, or offers to make one. */
export const openDnaProfile = (app: App) =>
  submitForm(app, 'avatarProfileChecking', '数字形象档案获取失败，请稍后重试', async (alive) => {
    const profile = await getLatestAvatarProfile();
    // The request takes time, and whoever has gone to another screen meanwhile mustn't be pulled
    // away from it.
    if (!alive() || app.cells.get().currentScreen !== 'profile') return;
    if (!profile) return app.cells.set({ dnaCreateModalVisible: true });
    app.cells.set({ dnaProfileView: 'result' });
    app.navigate('dnaProfile');
  });

export function confirmDnaCreate({ cells, navigate }: App) {
  cells.set({ dnaCreateModalVisible: false, dnaProfileView: 'flow' });
  navigate('dnaProfile');
}
