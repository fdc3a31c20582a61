/** One bubble of a conversation. */
export interface AiMessage {
  key: string;
  /** The question, or as much of the answer as has arrived. */
  text: string;
  variant: 'user' | 'assistant';
  /** A live answer that has brought no attachment yet. */
  isPairing?: boolean;
  images?: { key: string; url: string; alt?: string }[];
  videos?: { key: string; url: string; title: string }[];
}
