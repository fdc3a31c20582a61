import { expect, test } from 'vitest';
import { videoPage } from './videoPage';

test('an address cannot leave its attribute', () => {
  const page = videoPage({
    uri: 'https://films.test/a.mp4?x=1&y="><script>',
    paused: true,
    muted: false,
    repeat: true,
    controls: true,
    resizeMode: 'stretch',
  });
  expect(page).toContain(
    'src="https://films.test/a.mp4?x=1&amp;y=&quot;&gt;&lt;script&gt;" controls loop playsinline',
  );
  expect(page).toContain('object-fit: fill');
});
