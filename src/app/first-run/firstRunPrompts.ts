import { alerts } from '../../platform/alerts/alerts';
import { appControl } from '../../platform/app-control/appControl';
import { log } from '../../platform/log/log';
import {
  getPermissionPopupState,
  type PermissionPopupState,
  updatePermissionPopupState,
} from '../../services/storage/promptFlags';
import type { App } from '../coordinator/app';

/** What was answered before. A storage that can't be read is treated as a first start. */
async function readAnswers(): Promise<Partial<PermissionPopupState>> {
  try {
    return await getPermissionPopupState();
  } catch (error) {
    log.warn('prompts', 'answers not readable', { error });
    return {};
  }
}

/** An answer that can't be stored still counts for this run: the person goes on. */
async function rememberAnswer(answer: Partial<PermissionPopupState>) {
  try {
    await updatePermissionPopupState(answer);
  } catch (error) {
    log.warn('prompts', 'answer not stored', { error });
  }
}

/** Before the first sign-in: on iOS the wifi prompt, then the privacy consent, then quick sign-in. */
export async function runFirstRunPrompts(app: App) {
  const alive = app.begin('prompts');
  const { wifiPopupShown } = await readAnswers();
  if (!alive()) return;
  if (appControl.platform === 'ios' && !wifiPopupShown) app.cells.set({ wifiModalVisible: true });
  else await askForConsent(app);
}

async function askForConsent(app: App) {
  const alive = app.begin('prompts');
  const { warmTipPopupShown } = await readAnswers();
  if (!alive()) return;
  if (warmTipPopupShown) app.navigate('authQuickLogin');
  else app.cells.set({ warmTipModalVisible: true });
}

export async function answerWifiPrompt(app: App) {
  app.cells.set({ wifiModalVisible: false });
  await rememberAnswer({ wifiPopupShown: true });
  await askForConsent(app);
}

export async function agreeWarmTip(app: App) {
  app.cells.set({ warmTipModalVisible: false });
  await rememberAnswer({ warmTipPopupShown: true, warmTipAgreed: true });
  app.navigate('authQuickLogin');
}

/** Whoever refuses can't go on. On Android the question stays, for closing only sends the app to the back. */
export function disagreeWarmTip({ cells }: App) {
  if (appControl.platform === 'android') {
    appControl.exit();
    return;
  }
  cells.set({ warmTipModalVisible: false });
  const askAgain = () => cells.set({ warmTipModalVisible: true });
  alerts.show({
    title: '提示',
    message: '您需要同意隐私政策才能继续使用Vombrelle。',
    buttons: [
      {
        label: '退出应用',
        cancel: true,
        onPress: () => {
          appControl.exit();
          askAgain();
        },
      },
      { label: '重新查看', onPress: askAgain },
    ],
  });
}

export function enterAiHome(app: App) {
  app.navigate('ai', { tab: 'home', aiView: 'chat' });
  if (appControl.platform === 'ios') void showNotificationPromptIfDue(app);
}

async function showNotificationPromptIfDue(app: App) {
  const alive = app.begin('notification prompt');
  const { notificationPopupShown } = await readAnswers();
  if (alive() && !notificationPopupShown) app.cells.set({ notificationModalVisible: true });
}

export async function answerNotificationPrompt({ cells }: App) {
  cells.set({ notificationModalVisible: false });
  await rememberAnswer({ notificationPopupShown: true });
}
