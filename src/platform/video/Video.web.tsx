import type * as types from './types';
import { objectFits } from './videoPage';

export const Video: types.Video = (props) => {
  const { uri, paused, muted, repeat, controls, resizeMode } = props;
  return (
    <video
      key={JSON.stringify(props)}
      src={uri}
      controls={controls}
      muted={muted}
      loop={repeat}
      autoPlay={!paused}
      playsInline
      preload="metadata"
      style={{ width: '100%', height: '100%', objectFit: objectFits[resizeMode] }}
    />
  );
};
