import type { PhotoPicker, PickerResponse } from './types';

async function chooseFile(camera?: 'environment'): Promise<PickerResponse> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = 'image/*';
  if (camera) input.capture = camera;
  input.hidden = true;
  // Some browsers only answer an input that is part of the page.
  document.body.append(input);
  try {
    // Unlike a click, this fails when the browser refuses. Safari refuses a click that had to wait for a reply.
    input.showPicker();
    const isChosen = await new Promise<boolean>((resolve) => {
      input.addEventListener('change', () => resolve(true));
      input.addEventListener('cancel', () => resolve(false));
    });
    if (!isChosen) return { didCancel: true };
    const assets = Array.from(input.files ?? [], (file) => ({
      uri: URL.createObjectURL(file),
      fileName: file.name,
      type: file.type,
      fileSize: file.size,
    }));
    return { assets };
  } finally {
    input.remove();
  }
}

export const photoPicker: PhotoPicker = {
  openLibrary: () => chooseFile(),
  openCamera: () => chooseFile('environment'),
};
