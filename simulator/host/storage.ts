/** Where the simulated host keeps its key-value store: the browser's own storage, or a map in tests. */
export interface Storage {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
}

export const createMemoryStorage = (): Storage => {
  const items = new Map<string, string>();
  return {
    getItem: (key) => items.get(key) ?? null,
    setItem: (key, value) => void items.set(key, value),
    removeItem: (key) => void items.delete(key),
  };
};

/** The host stores texts and truth values under one key each; a getter of the other kind finds nothing. */
export const createLocalStorageModule = (storage: Storage) => {
  const read = (key: string): unknown => JSON.parse(storage.getItem(`host:${key}`) ?? 'null');
  return {
    getString: (key: string) => {
      const value = read(key);
      return typeof value === 'string' ? value : null;
    },
    getBoolean: (key: string) => {
      const value = read(key);
      return typeof value === 'boolean' ? value : null;
    },
    set: (key: string, value: string | boolean) => storage.setItem(`host:${key}`, JSON.stringify(value)),
    remove: (key: string) => storage.removeItem(`host:${key}`),
  };
};
