export interface SheetOption {
  key: string;
  label: string;
}

export interface PickerSheet {
  type: 'picker';
  title: string;
  helperText?: string;
  options: readonly SheetOption[];
  /** Several can be chosen; `selectedKeys` then counts in place of `selectedKey`. */
  multiple?: boolean;
  selectedKey?: string;
  selectedKeys?: readonly string[];
  /** Seasons are tiles in a row, anything else is a list. */
  presentation?: 'season';
  confirmLabel?: string;
  secondaryActionLabel?: string;
  /** Without any options. */
  emptyLabel?: string;
}

export interface ChannelSheet {
  type: 'channel';
  title: string;
  value?: string;
  /** Leads to a photo of the receipt. */
  actionLabel: string;
  actionHint?: string;
  optionKey?: string;
  /** Once there is a photo. */
  uploadedHint?: string;
}

export interface DateSheet {
  type: 'date';
  title: string;
  helperText?: string;
  value?: string;
  placeholder?: string;
}

/** What the sheet at the foot of the upload form edits. */
export type UploadFieldSheet = PickerSheet | ChannelSheet | DateSheet;
