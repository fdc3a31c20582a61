import { useEffect, useState } from 'react';
import { useLatest } from '../react/useLatest';
import { Picture } from './Picture';
import type * as types from './types';

/** For a picture that neither loads nor fails. */
const PATIENCE_MS = 15_000;

/** Android empties a view when its address changes. So the next picture loads unseen, in a view of its own. */
export const SteadyPicture: types.Picture = (picture) => {
  const [drawn, setDrawn] = useState(picture);
  const latest = useLatest(picture);
  const isLoading = addressOf(picture) !== addressOf(drawn);

  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setDrawn(latest.current), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isLoading, latest]);

  function show() {
    setDrawn(picture);
    picture.onLoad?.();
  }

  return (
    <>
      {isLoading && <Picture key={addressOf(drawn)} {...drawn} />}
      <Picture
        key={addressOf(picture)}
        {...picture}
        style={[picture.style, isLoading && { opacity: 0 }]}
        onLoad={isLoading ? show : picture.onLoad}
      />
    </>
  );
};

const addressOf = ({ source }: types.PictureProps) =>
  typeof source === 'object' && 'uri' in source ? source.uri : String(source);
