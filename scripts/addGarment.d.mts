export function addGarment(
  origin: string,
  account: { accessToken: string; userId: number },
  name: string,
  picture: Uint8Array,
): Promise<void>;
