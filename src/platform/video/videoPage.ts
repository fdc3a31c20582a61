import type { VideoProps } from './types';

export const objectFits = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

const escapeAttribute = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('"', '&quot;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

/** The page around a single video that the phone's web view plays. */
export function videoPage({ uri, paused, muted, repeat, controls, resizeMode }: VideoProps): string {
  const flags = [controls && 'controls', muted && 'muted', repeat && 'loop', !paused && 'autoplay'];
  return `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no">
<style>
html, body { width: 100%; height: 100%; margin: 0; padding: 0; overflow: hidden; background: #000; }
video { display: block; width: 100%; height: 100%; background: #000; object-fit: ${objectFits[resizeMode]}; }
</style>
</head>
<body>
<video src="${escapeAttribute(uri)}" ${flags.filter(Boolean).join(' ')} playsinline webkit-playsinline preload="metadata"></video>
</body>
</html>`;
}
