import { useState } from 'react';
import { useStorefrontStore } from '../storefront/useStorefrontStore';
import { useDynamicConfig } from './useDynamicConfig';

/**
 * The chosen filters, and the way to change them. The store, and with it the listing, follows when the taps have ceased;
 * what the customer taps changes at once.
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
