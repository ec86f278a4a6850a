import { Drawer } from '@libs/design-system';
import { useState } from 'react';
import { useStorefrontStore } from '../storefront/useStorefrontStore';
import { FilterGroups } from './FilterGroups';
import { FiltersFooter } from './FiltersFooter';
import { useFiltersModal } from './useFiltersModal';
import { useFilterTracking } from './useFilterTracking';

/** The drawer with all filters of the week. */
export const FiltersModal = () => {
  const { isShown, hide } = useFiltersModal();
  const tracking = useFilterTracking();
  // A closed drawer draws its content, too: this one is left out until it is opened for the first time.
  const [hasBeenShown, setHasBeenShown] = useState(isShown);
  if (isShown && !hasBeenShown) setHasBeenShown(true);
  if (!hasBeenShown) return null;

  const close = () => {
    hide();
    tracking.trackFilterDrawerClose();
  };
  const reset = () => {
    useStorefrontStore.getState().clearFilters();
    tracking.trackResetFilters(0);
  };
  const apply = () => {
    hide();
    tracking.trackViewResults(0);
  };

  return (
    <Drawer
      visible={isShown}
      sizes={['70%']}
      onDismiss={close}
      Footer={<FiltersFooter onReset={reset} onApply={apply} />}
    >
      <FilterGroups tracking={tracking} />
    </Drawer>
  );
};
