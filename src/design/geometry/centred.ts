/** Spread into the style of a box that holds its content in its middle. */
export const centred = { alignItems: 'center', justifyContent: 'center' } as const;
