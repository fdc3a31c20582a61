// What the visits can't come upon, or can't judge: each case takes its own steps and asserts how they end.
import { readdirSync } from 'node:fs';

const folder = new URL('cases/', import.meta.url);

/**
 * By "file: name". A case is `{ start, size?, play(phone, { origin, number }) }`: it begins at the route `start`,
 * with an account of its own that has this number at the service's origin.
 */
export const cases = {};
for (const file of readdirSync(folder)) {
  const module = await import(new URL(file, folder));
  for (const [name, one] of Object.entries(module.cases)) cases[`${file.replace('.mjs', '')}: ${name}`] = one;
}
