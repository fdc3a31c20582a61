/*
 * Makes a back rule that reads the submitting flag at each press, not when built.
 */
import type { App } from '../coordinator/app';
import type { BackTarget } from '../navigation/route';
import type { RouteId } from '../navigation/routeIds';

export const unlessSubmitting =
  (target: RouteId) =>
  ({ cells }: App): BackTarget =>
    cells.get().onboardingSubmitting ? 'stay' : target;
