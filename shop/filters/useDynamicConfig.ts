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

/** The counts outlive the app's restarts. Nothing watches them: whoever shows them reads them anew at each render. */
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
    /** Counts only once there is a ranking to change. */
    increaseDynamicConfigItemCount: (filterType: string, filterOption: string) => {
      const stored = storage.getObject<StoredUsage>(STORAGE_KEY);
      if (!stored) return;
      const key = toKey(filterType, filterOption);
      storage.setObject(STORAGE_KEY, { ...stored, [key]: (stored[key] ?? 0) + 1 });
    },
  };
};
