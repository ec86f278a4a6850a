import { useIsActing } from '@app/acting-instance/useIsActing';
import { OptionalPart } from '@app/error-boundary/OptionalPart';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { AnalyticsWrapper } from '../analytics/AnalyticsWrapper';
import { EMPTY_VALUES } from '../analytics/analyticsValues';
import { CustomizationDrawer } from '../customization-drawer/CustomizationDrawer';
import { FiltersModal } from '../filters/FiltersModal';
import { getCategoryPosition } from '../product-listing/getCategoryPosition';
import { useStorefrontStore } from '../storefront/useStorefrontStore';
import { AppUpdatesOnboarding } from '../whats-new/AppUpdatesOnboarding';
import { AgeVerificationModal } from './AgeVerificationModal';
import { DiscardModal } from './DiscardModal';
import { SeamlessModal } from './SeamlessModal';
import { SoldOutModal } from './SoldOutModal';
import { UnskipConfirmationDrawer } from './UnskipConfirmationDrawer';

const dialogs = {
  SoldOutModal,
  SeamlessModal,
  FiltersModal,
  DiscardModal,
  AgeVerificationModal,
  CustomizationDrawer,
  UnskipConfirmationDrawer,
  AppUpdatesOnboarding,
};

const defaultParams = { tribe: Tribe.ShoppingExperience };

/** What opens over any shopping screen. Stands beside a stack's navigator; each part decides by itself when it shows. */
export const StoreModals = () => useIsActing('store-modals') && <Modals />;

const Modals = () => {
  const category = useStorefrontStore(({ selectedCategory }) => selectedCategory);
  const subcategory = useStorefrontStore(({ selectedSubcategory }) => selectedSubcategory);
  const filters = useStorefrontStore(({ selectedFilterIds }) => selectedFilterIds);
  const categories = useStorefrontStore(({ availableCategories }) => availableCategories);

  return (
    <AnalyticsWrapper
      defaultParams={defaultParams}
      parameters={{
        food_category_selected_from: category?.id,
        food_subcategory_selected_from: subcategory?.id ?? EMPTY_VALUES.NO_SUBCATEGORY,
        filters_selected_from: filters.length > 0 ? filters.map(({ optionId }) => optionId) : EMPTY_VALUES.NO_FILTERS,
        position_of_category: getCategoryPosition(category, categories),
      }}
    >
      {Object.entries(dialogs).map(([name, Dialog]) => (
        <OptionalPart key={name} name={name}>
          <Dialog />
        </OptionalPart>
      ))}
    </AnalyticsWrapper>
  );
};
