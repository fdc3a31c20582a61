export interface SecureEntry {
  username: string;
  password: string;
}

/** Entries by service name. The phone refuses an empty username or password. */
export interface SecureStore {
  read(service: string): Promise<SecureEntry | null>;
  write(service: string, entry: SecureEntry): Promise<void>;
  remove(service: string): Promise<void>;
}
