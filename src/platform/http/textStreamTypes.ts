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
