import { secureJson } from './secureJson';

const history = secureJson<string[]>('com.vombrelle.app.search_history', 'clothes_search_history');

/** Newest first; empty until it was loaded. */
export const getSearchHistory = (): string[] => history.current() ?? [];

export const hydrateSearchHistory = async (): Promise<string[]> => (await history.load()) ?? [];

export const setSearchHistory = (items: string[]): Promise<void> => history.set(items);

export const clearSearchHistory = (): Promise<void> => history.clear();
