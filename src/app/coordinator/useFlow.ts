import { createContext, useContext } from 'react';
import { log } from '../../platform/log/log';
import type { App } from './app';

export const AppContext = createContext<App | null>(null);

export function useApp(): App {
  const app = useContext(AppContext);
  if (!app) throw new Error('useApp needs the coordinator above it');
  return app;
}

type Steps = Record<string, unknown>;

/** A flow's functions as a screen calls them: without the app, and without waiting. */
type Bound<Flow> = {
  [Step in keyof Flow as Flow[Step] extends (app: App, ...rest: never[]) => unknown
    ? Step
    : never]: Flow[Step] extends (app: App, ...rest: infer Rest) => unknown ? (...rest: Rest) => void : never;
};

const bound = new WeakMap<App, WeakMap<Steps, object>>();

/** The functions of a flow module, bound to the app once, so that they are the same at every drawing. */
export function useFlow<Flow extends Steps>(flow: Flow): Bound<Flow> {
  const app = useApp();
  let flows = bound.get(app);
  if (!flows) {
    flows = new WeakMap();
    bound.set(app, flows);
  }
  let steps = flows.get(flow);
  if (!steps) {
    steps = bind(app, flow);
    flows.set(flow, steps);
  }
  return steps as Bound<Flow>;
}

function bind(app: App, flow: Steps): object {
  const steps: Record<string, (...rest: unknown[]) => void> = {};
  for (const [name, step] of Object.entries(flow)) {
    if (typeof step !== 'function') continue;
    steps[name] = (...rest) => {
      const run = async () => step(app, ...rest);
      run().catch((error: unknown) => log.error('app', `${name} failed`, { error }));
    };
  }
  return steps;
}
