import { getGenericPassword, resetGenericPassword, setGenericPassword } from 'react-native-keychain';
import type { SecureStore } from './types';

export const secureStore: SecureStore = {
  async read(service) {
    const entry = await getGenericPassword({ service });
    return entry ? { username: entry.username, password: entry.password } : null;
  },
  async write(service, { username, password }) {
    if (!(await setGenericPassword(username, password, { service }))) {
      throw new Error(`The keystore refused the entry ${service}`);
    }
  },
  async remove(service) {
    await resetGenericPassword({ service });
  },
};
