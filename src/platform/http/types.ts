/** A file as a form sends it. */
export interface FilePart {
  /** The phone's file, or a `blob:` or `data:` address. */
  uri: string;
  /** With an extension. */
  name: string;
  /** MIME type. */
  type: string;
}

/** Parts in the order in which they are sent; absent ones are left out. */
export type FormParts = Record<string, string | number | boolean | FilePart | undefined>;

export type CreateForm = (parts: FormParts) => Promise<FormData>;

export interface TextStreamRequest {
  url: string;
  headers: Record<string, string>;
  body: string;
  signal?: AbortSignal;
  /** Gets each new piece of an accepted (2xx) answer as it arrives. */
  onText: (piece: string) => void;
}

export interface TextStreamReply {
  status: number;
  /** The whole body of an answer with another status than 2xx. */
  refusal?: string;
}

/**
 * Posts `body` and reads the answer while it is being written. Resolves only when the answer is complete:
 * a connection that breaks off and an abort both reject.
 */
export type PostTextStream = (request: TextStreamRequest) => Promise<TextStreamReply>;
