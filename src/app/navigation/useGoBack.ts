import { useFlow } from '../coordinator/useFlow';
import * as back from './back';

/** A screen's back button leads where the back key does. */
export const useGoBack = () => useFlow(back).handleHardwareBack;
