export interface AlertButton {
  label: string;
  /** Closes without consequences; also what the back key answers. */
  cancel?: boolean;
  onPress?: () => void;
}

export interface Alerts {
  /** Shows the system's dialog and returns at once. */
  show(alert: { title: string; message: string; buttons?: AlertButton[] }): void;
}
