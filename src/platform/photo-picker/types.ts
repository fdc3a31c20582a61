export interface PhotoAsset {
  uri?: string;
  fileName?: string;
  type?: string;
  /** In bytes. */
  fileSize?: number;
}

export interface PickerResponse {
  didCancel?: boolean;
  errorMessage?: string;
  assets?: PhotoAsset[];
}

/** The system's own pages for one photo. */
export interface PhotoPicker {
  openLibrary(): Promise<PickerResponse>;
  /** The back camera. No copy goes into the phone's album. */
  openCamera(): Promise<PickerResponse>;
}
