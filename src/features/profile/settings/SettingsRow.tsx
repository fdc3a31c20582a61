/*
 * Turns one settings item into a `LinkRow`, either pressable with an optional status text or
 * holding a switch. The switch is controlled: its position comes from `switchValue`, and a toggle
 * is merely reported to the parent.
 */
import { Switch } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { appPalette } from '../../../design/palette';
import { LinkRow } from '../LinkRow';

export interface SettingsRowItem {
  key: string;
  label: string;
  icon: ImageSource;
  kind?: 'link' | 'switch';
  statusText?: string;
  onPress?: () => void;
}

interface SettingsRowProps {
  item: SettingsRowItem;
  showDivider: boolean;
  switchValue?: boolean;
  onSwitchToggle: ((value: boolean) => void) | undefined;
}

export function SettingsRow({ item, showDivider, switchValue = false, onSwitchToggle }: SettingsRowProps) {
  const row = { icon: item.icon, label: item.label, iconSize: 40, minHeight: 110, showDivider };
  // A missing `kind` counts as a link. For a switch row, `statusText` and `onPress` are ignored.
  if (item.kind !== 'switch') return <LinkRow {...row} value={item.statusText} onPress={item.onPress} />;
  return (
    <LinkRow {...row}>
      <Switch
        aria-label={item.label}
        value={switchValue}
        trackColor={{ true: appPalette.amberLight }}
        onValueChange={onSwitchToggle}
      />
    </LinkRow>
  );
}
