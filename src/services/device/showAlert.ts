import { alerts } from '../../platform/alerts/alerts';

/** The system's dialog with one button, for a screen that does its own writes. */
export const showAlert = (title: string, message: string) => alerts.show({ title, message });
