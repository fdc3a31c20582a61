/** The phone's blobs lie outside the script's memory and stay there until they are closed. */
export interface PhoneBlob extends Blob {
  close(): void;
}

/** Reads a file into the phone's memory without handing its bytes to the script. */
export async function openFile(uri: string): Promise<PhoneBlob> {
  const response = await fetch(uri);
  return (await response.blob()) as PhoneBlob;
}
