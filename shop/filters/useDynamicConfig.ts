import { useLocalStorage } from '@bridge/localStorage';

const STORAGE_KEY = 'dynamic-config';
const SEPARATOR = ';';

/** How often this device's customers have added a filter. */
export interface FilterUsage {
  filterType: string;
  filterOption: string;
  count: number;
}

type StoredUsage = Record<string, number>;

const toKey = (filterType: string, filterOption: string) => `${filterType}${SEPARATOR}${filterOption}`;

/** The counts are stored on the device. A change draws nothing anew: read them at each render. */
export const useDynamicConfig = () => {
  const storage = useLocalStorage();

  return {
    dynamicConfig: (): FilterUsage[] | undefined => {
      const stored = storage.getObject<StoredUsage>(STORAGE_KEY);
      if (!stored) return undefined;
      return Object.entries(stored).map(([key, count]) => {
        const [filterType = '', filterOption = ''] = key.split(SEPARATOR);
        return { filterType, filterOption, count };
      });
    },
    setDynamicConfig: (usage: FilterUsage[]) =>
      storage.setObject(
        STORAGE_KEY,
        Object.fromEntries(
          usage.map(({ filterType, filterOption, count }) => [toKey(filterType, filterOption), count]),
        ),
      ),
    /** Does nothing while the device has no counts yet. */
    increaseDynamicConfigItemCount: (filterType: string, filterOption: string) => {
      const stored = storage.getObject<StoredUsage>(STORAGE_KEY);
      if (!stored) return;
      const key = toKey(filterType, filterOption);
      storage.setObject(STORAGE_KEY, { ...stored, [key]: (stored[key] ?? 0) + 1 });
    },
  };
};
