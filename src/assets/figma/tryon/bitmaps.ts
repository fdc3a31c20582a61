// Drawn by `npm run art`: change art/areas instead.
import { bitmap } from '../../imageSource';
import dnaPreviewFile from './dna-preview.jpg';

export const dnaPreview = /* @__PURE__ */ bitmap(dnaPreviewFile, 936, 1710);
