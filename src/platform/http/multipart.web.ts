/*
 * Builds the form one part at a time, fetching a file's bytes before it is appended.
 */
import type { CreateForm, FilePart } from './types';

export const createForm: CreateForm = async (parts) => {
  const form = new FormData();
  for (const [field, part] of Object.entries(parts)) {
    if (part === undefined) continue;
    if (typeof part === 'object') form.append(field, await readFile(part), part.name);
    else form.append(field, String(part));
  }
  return form;
};

async function readFile({ uri, type }: FilePart): Promise<Blob> {
  const content = await (await fetch(uri)).blob();
  // A slice over the full range keeps the bytes and gives the blob the part's type.
  return content.slice(0, content.size, type);
}
