import { listenToSystemBack } from './systemBack';

/** Answers true when it used the press. */
export type BackHandler = () => boolean;

/** Who is asked first: what lies over the screen, then the shown screen, then the coordinator's routes. */
const layers = ['overlay', 'screen', 'coordinator'] as const;
export type BackLayer = (typeof layers)[number];

const handlers: Record<BackLayer, BackHandler[]> = { overlay: [], screen: [], coordinator: [] };
let listening = false;

function press() {
  return layers.some((layer) => [...handlers[layer]].reverse().some((handler) => handler()));
}

export const backKey = {
  /** The newest handler of a layer is asked first. Returns its removal. */
  add(layer: BackLayer, handler: BackHandler): () => void {
    if (!listening) {
      listening = true;
      listenToSystemBack(press);
    }
    handlers[layer].push(handler);
    return () => {
      handlers[layer] = handlers[layer].filter((other) => other !== handler);
    };
  },
  press,
};
