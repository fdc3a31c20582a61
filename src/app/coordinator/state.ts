/*
 * Declares the cells through which a toast reaches the screen, with their values at the start.
 */
import { slice } from './slice';

export type ToastVariant = 'info' | 'success' | 'error';
/** Deletions report in a darker, lower toast. */
export type ToastStyle = 'default' | 'delete';

interface FeedbackCells {
  /**
   * Null while no toast is up; an empty message is stored as null too.
   */
  toastMessage: string | null;
  toastVariant: ToastVariant;
  toastStyle: ToastStyle;
}

/**
 * With 'all', a toast on show outlasts the reset at the end of a session.
 */
export const feedbackSlice = slice<FeedbackCells>(
  () => ({ toastMessage: null, toastVariant: 'info', toastStyle: 'default' }),
  'all',
);
