import { createContext } from 'react';

/**
 * Whether the scene around a component is the one on screen. The tab roots stay mounted while another page is
 * shown; what draws outside their own view, or runs on its own, has to stop meanwhile.
 */
export const SceneVisible = createContext(true);
