import { BrandCategory } from '@bridge/brands';
import { useBrandedRenderer } from '@libs/brand-variants/brandVariants';
import { StoreStackRoutes } from '../navigation/storeStackRoutes';

const { Storefront, Upsell, Cart, ProductDetails } = StoreStackRoutes;

/** The screens that have the button. */
export type FloatingStoreButtonScreen = Exclude<
  StoreStackRoutes,
  StoreStackRoutes.Promotion | StoreStackRoutes.OrderConfirmation
>;

interface ScreenConfiguration {
  /** Shows the way to the cart beside the call to action. */
  showCartCTA: boolean;
  /** Shows the way to the cart alone, across the whole width and with the text of the call to action. */
  showOnlyCartCTA?: boolean;
  ctaVariant: 'primary' | 'secondary';
  /** Lies over the content, which leaves room for it; otherwise it stands below. */
  isFloating: boolean;
  /** Left free between the end of the content and a floating button. */
  spacingBetweenButtonAndContent: number;
}

const floating = { isFloating: true, spacingBetweenButtonAndContent: 20 } as const;

const forMealKits: Record<FloatingStoreButtonScreen, ScreenConfiguration> = {
  [Storefront]: { ...floating, showCartCTA: true, ctaVariant: 'primary' },
  [Upsell]: { ...floating, showCartCTA: true, ctaVariant: 'secondary' },
  [Cart]: { ...floating, isFloating: false, showCartCTA: false, ctaVariant: 'primary' },
  [ProductDetails]: { ...floating, showCartCTA: false, ctaVariant: 'primary' },
};

const SCREEN_CONFIGURATIONS = {
  [BrandCategory.RTE]: { ...forMealKits, [Upsell]: { ...forMealKits[Upsell], showOnlyCartCTA: true } },
  default: forMealKits,
};

export const useFloatingStoreButtonConfiguration = (screen: FloatingStoreButtonScreen): ScreenConfiguration =>
  useBrandedRenderer({
    [BrandCategory.RTE]: () => SCREEN_CONFIGURATIONS[BrandCategory.RTE][screen],
    default: () => SCREEN_CONFIGURATIONS.default[screen],
  });
