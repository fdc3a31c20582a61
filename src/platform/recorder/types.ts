/** The microphone, at 16 kHz with one channel of 16 bits. */
export interface Recorder {
  /**
   * Resolves once sound is being recorded and rejects with a message for the person. `onSamples` gets the
   * recording piece by piece, each sample as two bytes, the low one first.
   */
  start(onSamples: (bytes: Uint8Array) => void): Promise<void>;
  /** Resolves after the last piece. */
  stop(): Promise<void>;
}
