/**
 * A modal window keeps the focus to itself until it is gone, also while it fades. Call this when one opens, and
 * the result when it has gone: a field that asked for the focus meanwhile then gets it.
 */
export type DeferFocus = () => () => void;
