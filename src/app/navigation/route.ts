import type { ComponentType } from 'react';
import type { AppState } from '../appState';
import type { App } from '../coordinator/app';
import type { RouteId, TabKey } from './routeIds';

/** Where a press leads: another route, nowhere ("stay"), or out of the app ("system"). */
export type BackTarget = RouteId | 'stay' | 'system';

export interface UserLoad {
  load: (app: App, signal: AbortSignal) => Promise<void>;
  /** It loads again when this changes. */
  reloadKey: (state: AppState) => number;
}

export interface Route {
  scene: ComponentType;
  /** Shown in place of `scene` while the AI view is the conversation. */
  conversation?: ComponentType;
  /** The tab that is lit when the route is entered by its address. */
  tab?: TabKey;
  /** Where the back key leads; by default the system closes the app. */
  back?: BackTarget | ((app: App) => BackTarget);
  /** False where the browser's address can't lead. */
  inAddress?: false;
  /** Entering it adds an entry to the browser's history. */
  pushesHistory?: true;
  /** For a page that asks the service for the user at each visit. Elsewhere the known user will do. */
  loadsUser?: UserLoad;
}

/** A subject's rows of the route table. They load at the start: name scenes by `scenesOf`, and import no flow. */
export type Routes = Partial<Record<RouteId, Route>>;
