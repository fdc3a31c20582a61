// Runs on the browser's sound thread, which loads it as a file of its own.

/** A tenth of a second at 16 kHz. */
const PIECE = 1600;

class SamplesWorklet extends AudioWorkletProcessor {
  samples = new Int16Array(PIECE);
  filled = 0;

  constructor() {
    super();
    // The page asks for the rest when it stops.
    this.port.onmessage = () => {
      this.send();
      this.port.postMessage(null);
    };
  }

  process([[channel = []]]) {
    for (const sample of channel) {
      this.samples[this.filled++] = Math.max(-1, Math.min(1, sample)) * 32767;
      if (this.filled === PIECE) this.send();
    }
    return true;
  }

  send() {
    this.port.postMessage(new Uint8Array(this.samples.slice(0, this.filled).buffer));
    this.filled = 0;
  }
}

registerProcessor('samples', SamplesWorklet);
