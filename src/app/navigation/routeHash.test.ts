/*
 * Checks how an address is read into a route, and that a written address reads back the same.
 */
import { expect, it } from 'vitest';
import { buildRouteHash, resolveRouteState } from './routeHash';

// Values ignore case but the parameter name doesn't, so '#SCREEN=ai' gives null. 'constructor'
// finds nothing because ids are looked up in a Map.
it.each([
  ['#screen=ai&view=conversation', 'ai', 'home', 'conversation'],
  ['#SCREEN=ai', null],
  ['#screen=AI&view=CONVERSATION', 'ai', 'home', 'conversation'],
  ['#clothesmanagement', 'clothesHome', 'wardrobe', 'chat'],
  ['#dnaProfile', 'dnaProfile', 'home', 'chat'],
  ['#screen=profileSettings', null],
  ['#screen=constructor', null],
  ['#view=conversation', null],
  ['#', null],
] as const)('%s leads to %s', (hash, screen, activeTab?, aiView?) => {
  expect(resolveRouteState(hash)).toEqual(screen && { screen, activeTab, aiView });
});

it('writes what it can read', () => {
  for (const [screen, view] of [
    ['ai', 'conversation'],
    ['ai', 'chat'],
    ['clothesHome', 'chat'],
  ] as const) {
    expect(resolveRouteState(buildRouteHash(screen, view))).toMatchObject({ screen, aiView: view });
  }
});
