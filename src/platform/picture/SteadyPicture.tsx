import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Picture } from './Picture';
import type * as types from './types';

/** For a picture that neither loads nor fails. */
const PATIENCE_MS = 15_000;

/** Android empties a view when its address changes. So the next picture loads unseen, in a view of its own. */
export const SteadyPicture: types.Picture = (picture) => {
  const address = addressOf(picture);
  const [shown, setShown] = useState(address);
  const isLoading = address !== shown;
  /** As it looked last: it may have been turned since it came. */
  const former = useRef(picture);

  useLayoutEffect(() => {
    if (!isLoading) former.current = picture;
  });

  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setShown(address), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isLoading, address]);

  function show() {
    setShown(address);
    picture.onLoad?.();
  }

  return (
    <>
      {isLoading && <Picture key={shown} {...former.current} />}
      <Picture
        key={address}
        {...picture}
        style={[picture.style, isLoading && { opacity: 0 }]}
        onLoad={isLoading ? show : picture.onLoad}
      />
    </>
  );
};

const addressOf = ({ source }: types.PictureProps) =>
  typeof source === 'object' && 'uri' in source ? source.uri : String(source);
