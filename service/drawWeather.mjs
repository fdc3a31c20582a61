// node service/drawWeather.mjs   Draws the weather icons into public/media/weather/. The results are committed.
import { mkdir, writeFile } from 'node:fs/promises';
import { flatWeather } from '../art/kit/flat.mjs';

const titles = {
  sunny: '晴',
  cloudyDay: '多云',
  cloudy: '阴',
  rain: '雨',
  snow: '雪',
  thunder: '雷阵雨',
  night: '夜间多云',
};

const folder = new URL('public/media/weather/', import.meta.url);
await mkdir(folder, { recursive: true });
for (const [name, title] of Object.entries(titles)) {
  // Several icons stand in one page, where the names of their gradients must not meet.
  const drawing = flatWeather[name].replaceAll(/(?<=id="|url\(#)/g, `${name}-`);
  await writeFile(
    new URL(`${name}.svg`, folder),
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48" fill="none"><title>${title}</title>${drawing}</svg>\n`,
  );
}
