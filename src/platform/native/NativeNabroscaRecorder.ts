import { type CodegenTypes, type TurboModule, TurboModuleRegistry } from 'react-native';

/** Records 16 kHz mono 16-bit sound. The app asks for the microphone permission before. */
export interface Spec extends TurboModule {
  /**
   * Resolves once sound is being recorded. Rejects with a message for the user and one of the codes
   * `already_recording`, `permission_denied` and `microphone_unavailable`.
   */
  start(): Promise<void>;
  /** Resolves after the last chunk, also when nothing is being recorded. */
  stop(): Promise<void>;
  /** Samples as base64, little-endian, a tenth of a second at a time. */
  readonly onChunk: CodegenTypes.EventEmitter<string>;
}

/** Null in a build without the module. */
export default TurboModuleRegistry.get<Spec>('NabroscaRecorder');
