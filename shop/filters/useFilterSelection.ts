import { useState } from 'react';
import { useStorefrontStore } from '../storefront/useStorefrontStore';
import { useDynamicConfig } from './useDynamicConfig';

/**
 * The chosen filters, and the way to change them. A tapped chip changes at once; the store, and with it the listing,
 * follows 300 ms after the last tap.
 */
export const useFilterSelection = () => {
  const stored = useStorefrontStore(({ selectedFilterIds }) => selectedFilterIds);
  const toggleFilterSelection = useStorefrontStore((state) => state.toggleFilterSelection);
  const { increaseDynamicConfigItemCount } = useDynamicConfig();
  const [latest, setLatest] = useState({ stored, selection: stored });

  const toggle = (type: string, option: string) => {
    const selection = toggleFilterSelection(type, option, increaseDynamicConfigItemCount);
    setLatest({ stored, selection });
    return selection;
  };

  return { selection: latest.stored === stored ? latest.selection : stored, toggle };
};
