import type { PhotoPicker, PickerResponse } from './types';

function chooseFile(camera?: 'environment'): Promise<PickerResponse> {
  return new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    if (camera) input.capture = camera;
    input.hidden = true;
    input.addEventListener('cancel', () => {
      input.remove();
      resolve({ didCancel: true });
    });
    input.addEventListener('change', () => {
      input.remove();
      const assets = Array.from(input.files ?? [], (file) => ({
        uri: URL.createObjectURL(file),
        fileName: file.name,
        type: file.type,
        fileSize: file.size,
      }));
      resolve({ assets });
    });
    // Some browsers only answer an input that is part of the page.
    document.body.append(input);
    input.click();
  });
}

export const photoPicker: PhotoPicker = {
  openLibrary: () => chooseFile(),
  openCamera: () => chooseFile('environment'),
};
