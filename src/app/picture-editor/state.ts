/*
 * Holds the picture editor's one piece of state, initially false.
 */
import { slice } from '../coordinator/slice';

export const pictureEditorSlice = slice(() => ({ editorConfirmLoading: false }));
