export interface PositionRequest {
  highAccuracy: boolean;
  timeoutMs: number;
  /** How old a position that the system remembers may be. */
  maximumAgeMs: number;
}

/** In degrees. */
export interface Position {
  longitude: number;
  latitude: number;
}

export interface PositionFailure {
  /** As the W3C numbers them: 1 refused, 2 unavailable, 3 timed out. */
  code: number;
  message: string;
}

/** Asks the device once where it is. */
export type LocateDevice = (request: PositionRequest) => Promise<Position | PositionFailure>;
