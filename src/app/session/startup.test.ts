/*
 * Checks the decision that ends the start-up screen as a table of cases. Each row changes a few
 * facts of one usual start, a stored session with no user known and no answer yet, and names the
 * decision expected of it.
 */
import { expect, it } from 'vitest';
import type { CurrentUser } from '../../services/api/account';
import { decideStart } from './startup';

const complete = { userId: 1, gender: 2, onboardingCompleted: true } as CurrentUser;
/**
 * Gender 0 outweighs the completed flag, so this user still goes to onboarding.
 */
const undisclosed = { userId: 1, gender: 0, onboardingCompleted: true } as CurrentUser;
/**
 * Has neither a gender nor a completed flag, so the decision hangs on how the service answers.
 */
const fromSignIn = { userId: 1, phone: '13800000000' } as CurrentUser;

it.each([
  { found: 'the picture still shows', facts: { startupFinished: false }, start: 'wait' },
  { found: 'the storage is still read', facts: { storedSession: 'unread' }, start: 'wait' },
  { found: 'no session', facts: { storedSession: 'none' }, start: 'prompts' },
  { found: 'a known user, service slow', facts: { currentUser: complete }, start: 'home' },
  { found: 'a half-known user, service slow', facts: { currentUser: fromSignIn }, start: 'wait' },
  {
    found: 'a half-known user, service down',
    facts: { currentUser: fromSignIn, userAnswer: 'unreachable' },
    start: 'home',
  },
  {
    found: 'a user who never told a gender',
    facts: { currentUser: undisclosed, userAnswer: 'answered' },
    start: 'onboarding',
  },
] as const)('a start that finds $found: $start', ({ facts, start }) => {
  // Spread first, so that the facts of a row win.
  const usual = { startupFinished: true, storedSession: 'stored', userAnswer: 'waiting', currentUser: null };
  expect(decideStart({ ...usual, ...facts } as Parameters<typeof decideStart>[0])).toBe(start);
});
