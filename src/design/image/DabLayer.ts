import { DabLayer as DeviceDabLayer } from '../../platform/dabs/DabLayer';

/** For features, which don't reach the platform themselves. */
export const DabLayer = DeviceDabLayer;
