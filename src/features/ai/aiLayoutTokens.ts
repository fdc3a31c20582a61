/** In design units. */
export const aiLayoutTokens = { designHeight: 1624, bottomPadding: 88, actionsToInput: 36 } as const;
