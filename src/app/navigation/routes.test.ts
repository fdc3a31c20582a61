/*
 * Compares the merged route table with the subjects' own rows, found on disk.
 */
import { readdirSync } from 'node:fs';
import { expect, it } from 'vitest';
import { routes } from './routes';

it('no route is answered by two subjects', async () => {
  const subjects = readdirSync('src/app', { recursive: true, encoding: 'utf8' })
    .map((file) => /^([\w-]+)[\\/]routes\.ts$/.exec(file)?.[1])
    .filter((subject) => subject && subject !== 'navigation');
  const files: Record<string, object>[] = await Promise.all(
    subjects.map((subject) => import(`../${subject}/routes.ts`)),
  );
  // Merging by spread would let a later row replace an earlier one unnoticed; here a duplicate id
  // stays twice and fails the comparison.
  const ids = files.flatMap((file) => Object.values(file).flatMap((rows) => Object.keys(rows)));
  expect(ids.sort()).toEqual(Object.keys(routes).sort());
});
