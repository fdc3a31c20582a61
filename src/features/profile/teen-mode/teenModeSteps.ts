export const TEEN_MODE_PASSWORD_LENGTH = 4;

/** "intro" and "enabled" tell of the mode, off and on; the others take a password. */
export type TeenModeStep = 'intro' | 'setPassword' | 'confirmPassword' | 'enabled' | 'verifyPassword';
