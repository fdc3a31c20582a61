export const READ_PROFILE = { method: 'GET', path: '/users/me/dna-profile' };
export const SAVE_PROFILE = { method: 'PUT', path: '/users/me/dna-profile' };
