/** Calls `onPress` at each press of the system's back key; answer true when it was used. */
export type ListenToSystemBack = (onPress: () => boolean) => void;
