import { useState } from 'react';
import type { ImageSource } from '../../../assets/imageSource';

const addressOf = (picture: ImageSource) =>
  typeof picture === 'object' && 'uri' in picture ? picture.uri : picture;

/** How far the person has turned a picture, clockwise in degrees. Another picture stands upright. */
export function useQuarterTurns(picture: ImageSource) {
  const address = addressOf(picture);
  const [turned, setTurned] = useState({ address, degrees: 0 });
  const degrees = turned.address === address ? turned.degrees : 0;
  return { degrees, turn: () => setTurned({ address, degrees: (degrees + 90) % 360 }) };
}
