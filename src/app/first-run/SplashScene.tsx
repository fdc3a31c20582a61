import { AuthSplashScreen } from '../../features/auth/start/AuthSplashScreen';

/** Covers a route until the stored session is known. */
export const SplashScene = () => <AuthSplashScreen onPress={undefined} />;
