import type { CreateForm, FilePart } from './types';

export const createForm: CreateForm = async (parts) => {
  const form = new FormData();
  for (const [field, part] of Object.entries(parts)) {
    if (part === undefined) continue;
    form.append(field, typeof part === 'object' ? fileRecord(part) : String(part));
  }
  return form;
};

/** React Native takes this record in a blob's place and reads the file itself. It must hold nothing else. */
const fileRecord = ({ uri, name, type }: FilePart) => ({ uri, name, type }) as unknown as Blob;
