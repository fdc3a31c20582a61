import type * as types from './types';

export const prefetch: types.Prefetch = async (address) => {
  const picture = new Image();
  picture.src = address;
  await picture.decode();
};
