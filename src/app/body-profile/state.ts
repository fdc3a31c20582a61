import { slice } from '../coordinator/slice';

interface BodyProfileCells {
  /** What the route "dnaProfile" shows: the steps that make an avatar, or the avatar. */
  dnaProfileView: 'flow' | 'result';
  /** The profile's offer to make an avatar. */
  dnaCreateModalVisible: boolean;
  /** The service is being asked whether there is an avatar. */
  avatarProfileChecking: boolean;
}

export const bodyProfileSlice = slice<BodyProfileCells>(() => ({
  dnaProfileView: 'result',
  dnaCreateModalVisible: false,
  avatarProfileChecking: false,
}));
