export interface FilePart {
  uri: string;
  name: string;
  type: string;
}

/** Parts in the order in which they are sent; absent ones are left out. */
export type FormParts = Record<string, string | number | boolean | FilePart | undefined>;

export type CreateForm = (parts: FormParts) => Promise<FormData>;
