// Written by `node tools/graphql/generate.mjs` from the .graphql files. Change those.

export type CategoryId = string;
export type DeliveryId = string;
export type LegacyCourseIndex = number | string;
export type PlanId = string;
export type ProductId = string;
export type ShoppableProductId = string;
export type WeekId = string;

export const Brand = {
  Ambrivo: 'AMBRIVO',
  Brannoc: 'BRANNOC',
  Dunmoric: 'DUNMORIC',
  Korvane75: 'KORVANE75',
  Korvaneform: 'KORVANEFORM',
  Pellatra: 'PELLATRA',
  Simbrel: 'SIMBREL',
  Tovalo: 'TOVALO',
  UndefinedBrand: 'UNDEFINED_BRAND',
  Wendrillo: 'WENDRILLO',
} as const;
export type Brand = (typeof Brand)[keyof typeof Brand];

export const DeliveryStateType = {
  Blocked: 'BLOCKED',
  Donated: 'DONATED',
  Failed: 'FAILED',
  OnTheWay: 'ON_THE_WAY',
  Packing: 'PACKING',
  Paused: 'PAUSED',
  ReadyForFeedback: 'READY_FOR_FEEDBACK',
  ReadyToCook: 'READY_TO_COOK',
  UltimateUnpausable: 'ULTIMATE_UNPAUSABLE',
  Upcoming: 'UPCOMING',
} as const;
export type DeliveryStateType = (typeof DeliveryStateType)[keyof typeof DeliveryStateType];

export const DisabledReason = {
  ItemAddonMaxLimitReached: 'ITEM_ADDON_MAX_LIMIT_REACHED',
  ItemAddonModular: 'ITEM_ADDON_MODULAR',
  ItemAddonNoNextQuantityOption: 'ITEM_ADDON_NO_NEXT_QUANTITY_OPTION',
  ItemAddonTypeMaxLimitReached: 'ITEM_ADDON_TYPE_MAX_LIMIT_REACHED',
  ItemLimitReached: 'ITEM_LIMIT_REACHED',
  ItemMealkitMaxLimitReached: 'ITEM_MEALKIT_MAX_LIMIT_REACHED',
  ItemSoldOut: 'ITEM_SOLD_OUT',
} as const;
export type DisabledReason = (typeof DisabledReason)[keyof typeof DisabledReason];

export const FilterChoice = {
  MultiAnd: 'MULTI_AND',
  MultiOr: 'MULTI_OR',
  Single: 'SINGLE',
} as const;
export type FilterChoice = (typeof FilterChoice)[keyof typeof FilterChoice];

export const Nutrient = {
  Calories: 'CALORIES',
  Carbohydrates: 'CARBOHYDRATES',
  Cholesterol: 'CHOLESTEROL',
  DiataryFibers: 'DIATARY_FIBERS',
  Fat: 'FAT',
  Protein: 'PROTEIN',
  SaturatedFat: 'SATURATED_FAT',
  Sodium: 'SODIUM',
  Sugars: 'SUGARS',
} as const;
export type Nutrient = (typeof Nutrient)[keyof typeof Nutrient];

export const PlanType = {
  Mealkit: 'MEALKIT',
  ProgWeightloss: 'PROG_WEIGHTLOSS',
  Rte: 'RTE',
  Unspecified: 'UNSPECIFIED',
  Vms: 'VMS',
} as const;
export type PlanType = (typeof PlanType)[keyof typeof PlanType];

export const ProductSubscriptionStatus = {
  NotSubscribed: 'NOT_SUBSCRIBED',
  Skipped: 'SKIPPED',
  Subscribed: 'SUBSCRIBED',
} as const;
export type ProductSubscriptionStatus = (typeof ProductSubscriptionStatus)[keyof typeof ProductSubscriptionStatus];

export const ProductSubscriptionStatusInput = {
  NotSubscribed: 'NOT_SUBSCRIBED',
  Skipped: 'SKIPPED',
  Subscribed: 'SUBSCRIBED',
} as const;
export type ProductSubscriptionStatusInput = (typeof ProductSubscriptionStatusInput)[keyof typeof ProductSubscriptionStatusInput];

export const Region = {
  Australia: 'AUSTRALIA',
  Austria: 'AUSTRIA',
  Belgium: 'BELGIUM',
  Canada: 'CANADA',
  Denmark: 'DENMARK',
  France: 'FRANCE',
  Germany: 'GERMANY',
  Greatbritain: 'GREATBRITAIN',
  Ireland: 'IRELAND',
  Italy: 'ITALY',
  Luxembourn: 'LUXEMBOURN',
  Netherlands: 'NETHERLANDS',
  Newzealand: 'NEWZEALAND',
  Norway: 'NORWAY',
  Spain: 'SPAIN',
  Sweden: 'SWEDEN',
  Switzerland: 'SWITZERLAND',
  Undefinedcountry: 'UNDEFINEDCOUNTRY',
  Unitedstates: 'UNITEDSTATES',
} as const;
export type Region = (typeof Region)[keyof typeof Region];

export const ShoppableProductState = {
  Available: 'Available',
  Locked: 'Locked',
  SoldOut: 'SoldOut',
} as const;
export type ShoppableProductState = (typeof ShoppableProductState)[keyof typeof ShoppableProductState];

export const SpiceLevel = {
  ExtraSpicy: 'EXTRA_SPICY',
  NonSpicy: 'NON_SPICY',
  Spicy: 'SPICY',
} as const;
export type SpiceLevel = (typeof SpiceLevel)[keyof typeof SpiceLevel];

export const SustainabilityGrade = {
  Fair: 'FAIR',
  Good: 'GOOD',
  Superstar: 'SUPERSTAR',
} as const;
export type SustainabilityGrade = (typeof SustainabilityGrade)[keyof typeof SustainabilityGrade];

export const UpdateCartErrorType = {
  BelowMinimum: 'BelowMinimum',
  BoxMaxReached: 'BoxMaxReached',
  CartError: 'CartError',
  DonatedDelivery: 'DonatedDelivery',
  MaxAddonQuantityReached: 'MaxAddonQuantityReached',
  MaxAddonTypeQuantityReached: 'MaxAddonTypeQuantityReached',
  MaxAddonsQuantityReached: 'MaxAddonsQuantityReached',
  PausedDelivery: 'PausedDelivery',
  PostCutOff: 'PostCutOff',
  SoldOut: 'SoldOut',
} as const;
export type UpdateCartErrorType = (typeof UpdateCartErrorType)[keyof typeof UpdateCartErrorType];

export type DeliveriesFilter = {
  range: DeliveriesRange;
  states?: Array<DeliveryStateType> | null;
};

export type DeliveriesRange = {
  start: WeekId;
  size: number;
};

export type FavoriteProductInput = {
  productId: ProductId;
  isFavorite: boolean;
};

export type ItemCountFilter = {
  filter?: Array<ProductFilteringChoiceFilter> | null;
};

export type ProductCategoryFilter = {
  categoryId: CategoryId;
};

export type ProductFilter = {
  category?: ProductCategoryFilter | null;
  selected?: boolean | null;
  filter?: Array<ProductFilteringChoiceFilter> | null;
};

export type ProductFilteringChoiceFilter = {
  option: string;
  type: string;
};

export type ProductSelectionInput = {
  id: ShoppableProductId;
  legacyCourseIndex?: LegacyCourseIndex | null;
  legacyProductSku?: string | null;
  quantity: number;
  pairedWith?: Array<ShoppableProductId> | null;
  subscription?: ProductSubscriptionInput | null;
};

export type ProductSorting = {
  type: string;
};

export type ProductSubscriptionInput = {
  quantity: number;
  status: ProductSubscriptionStatusInput;
};

export type UpdateSelectionInput = {
  productId: ShoppableProductId;
  quantity: number;
  pairedWith?: Array<ShoppableProductId> | null;
  subscribedQuantity?: number | null;
};

/** The members of each union and interface, for the client's cache. */
export const possibleTypes = {
  Action: ['DecreaseQuantity', 'IncreaseQuantity', 'Pair', 'Subscribe', 'Unpair', 'Unsubscribe'],
  DeliveryState: ['DeliveryStateBlocked', 'DeliveryStateDonated', 'DeliveryStateFailed', 'DeliveryStateOnTheWay', 'DeliveryStatePacking', 'DeliveryStatePaused', 'DeliveryStateReadyForFeedback', 'DeliveryStateReadyToCook', 'DeliveryStateUltimateUnpause', 'DeliveryStateUndefined', 'DeliveryStateUpcoming'],
  Product: ['AddonProduct', 'MealkitProduct'],
  ProductPricing: ['PricePerQuantity', 'ProductPrice', 'ProductSurcharge'],
};

export type AddonSubscriptionFragment = {
  __typename?: 'ShoppableProduct';
  type: 'ShoppableProduct';
  id: ShoppableProductId;
  product: {
    __typename?: 'AddonProduct' | 'MealkitProduct';
    id: ProductId;
    name: string;
    image: string;
    isAlcoholic: boolean;
  };
  price?: ({
    __typename?: 'PricePerQuantity' | 'ProductSurcharge';
    productId: ShoppableProductId;
  } | {
    __typename?: 'ProductPrice';
    productId: ShoppableProductId;
    pricePerQuantity?: Array<{
      __typename?: 'PricePerQuantity';
      quantity: number;
      unit?: string | null;
      discountPercentage?: string | null;
      totalAmount: string;
      baseTotalAmount: string;
    } | null> | null;
  }) | null;
};

export type CartFragment = {
  __typename?: 'Cart';
  id: string;
  mealChoiceDone: boolean;
  selections: Array<ProductSelectionFragment>;
  actionOverrides?: {
    __typename?: 'CartActionOverrides';
    disableAllActions: boolean;
    productOverrides: Array<{
      __typename?: 'ProductActionOverrides';
      productId: ShoppableProductId;
      actionsOverrides: Array<({
        __typename?: 'DecreaseQuantity' | 'IncreaseQuantity';
        type: 'DecreaseQuantity' | 'IncreaseQuantity';
        allowed: boolean;
        reason?: DisabledReason | null;
        step?: number | null;
      } | {
        __typename?: 'Pair' | 'Unpair' | 'Unsubscribe';
        type: 'Pair' | 'Unpair' | 'Unsubscribe';
        allowed: boolean;
        reason?: DisabledReason | null;
      } | {
        __typename?: 'Subscribe';
        type: 'Subscribe';
        allowed: boolean;
        reason?: DisabledReason | null;
        limit?: number | null;
      })>;
    }>;
  } | null;
  prices?: Array<ProductPricingFragment> | null;
  productAvailability?: Array<{
    __typename?: 'ProductAvailability';
    id: ShoppableProductId;
    state: ShoppableProductState;
  }> | null;
  config: ConfigFragment;
};

export type CartWithSelectionFragment = {
  __typename?: 'Cart';
  id: string;
  mealChoiceDone: boolean;
  selections: Array<ProductSelectionFragment>;
  actionOverrides?: {
    __typename?: 'CartActionOverrides';
    disableAllActions: boolean;
    productOverrides: Array<{
      __typename?: 'ProductActionOverrides';
      productId: ShoppableProductId;
      actionsOverrides: Array<({
        __typename?: 'DecreaseQuantity' | 'IncreaseQuantity';
        type: 'DecreaseQuantity' | 'IncreaseQuantity';
        allowed: boolean;
        reason?: DisabledReason | null;
        step?: number | null;
      } | {
        __typename?: 'Pair' | 'Unpair' | 'Unsubscribe';
        type: 'Pair' | 'Unpair' | 'Unsubscribe';
        allowed: boolean;
        reason?: DisabledReason | null;
      } | {
        __typename?: 'Subscribe';
        type: 'Subscribe';
        allowed: boolean;
        reason?: DisabledReason | null;
        limit?: number | null;
      })>;
    }>;
  } | null;
  prices?: Array<ProductPricingFragment> | null;
  productAvailability?: Array<{
    __typename?: 'ProductAvailability';
    id: ShoppableProductId;
    state: ShoppableProductState;
  }> | null;
  config: ConfigFragment;
};

export type ProductSelectionFragment = {
  __typename?: 'ProductSelection';
  id: ShoppableProductId;
  legacyCourseIndex: LegacyCourseIndex;
  legacyProductSku?: string | null;
  quantity: number;
  pairedWith?: Array<ShoppableProductId> | null;
  subscription?: {
    __typename?: 'ProductSubscription';
    quantity: number;
    status: ProductSubscriptionStatus;
  } | null;
};

export type CartProductFragment = {
  __typename?: 'ShoppableProduct';
  type: 'ShoppableProduct';
  id: ShoppableProductId;
  isAddon: boolean;
  product: CartShoppableProductFragment;
  pairings?: {
    __typename?: 'PairingGroup';
    headline: string;
    pair?: Array<{
      __typename?: 'Pairing';
      title: string;
      quantity?: number | null;
      product: {
        __typename?: 'ShoppableProduct';
        isAddon: boolean;
        id: ShoppableProductId;
        product: CartShoppableProductFragment;
      };
    }> | null;
  } | null;
  customization?: {
    __typename?: 'Customization';
    title?: string | null;
    isDefault: boolean;
    ingredient?: CustomizationIngredientFragment | null;
    group: {
      __typename?: 'CustomizationGroup';
      headline: string;
      variations: Array<{
        __typename?: 'ShoppableProduct';
        id: ShoppableProductId;
        isAddon: boolean;
        customization?: CustomizationFragment | null;
        product: CartShoppableProductFragment;
      }>;
    };
  } | null;
};

export type CartShoppableProductFragment = {
  __typename?: 'AddonProduct' | 'MealkitProduct';
  type: 'AddonProduct' | 'MealkitProduct';
  id: ProductId;
  name: string;
  image: string;
  label?: {
    __typename?: 'Label';
    handle: string;
    text: string;
    style?: {
      __typename?: 'LabelStyle';
      foregroundColor?: string | null;
      backgroundColor?: string | null;
    } | null;
  } | null;
  isAlcoholic: boolean;
  nutrition?: Array<NutritionFragment> | null;
};

export type CartProductEdge = {
  __typename?: 'ProductEdge';
  node?: CartProductFragment | null;
};

export type CategoryFragment = {
  __typename?: 'Category';
  id: CategoryId;
  name?: string | null;
  imagePath?: string | null;
  itemCount: number;
  isFiltersDisabled?: boolean | null;
  subcategories?: Array<{
    __typename?: 'Subcategory';
    name: string;
    id: CategoryId;
    itemCount: number;
  }> | null;
};

export type ConfigFragment = {
  __typename?: 'BoxConfig';
  handle: string;
  mealsSize: number;
  numberOfServings?: number | null;
  oneOffPrice: number;
  unitPrice: number;
  shippingPrice: number;
  variations: {
    __typename?: 'BoxVariations';
    minMealsSize?: number | null;
    maxMealsSize: number;
    variations: Array<{
      __typename?: 'BoxVariation';
      handle: string;
      mealsSize: number;
      numberOfServings?: number | null;
      oneOffPrice: number;
      unitPrice: number;
      shippingPrice: number;
      isAvailableForExtraMeals?: boolean | null;
    }>;
  };
};

export type ContextFragment = {
  __typename?: 'Context';
  subscriptionId: string;
  legacySubscriptionId?: number | null;
  productHandle: string;
};

export type CustomerFragment = {
  __typename?: 'Customer';
  id: string;
  legacyCustomerId: string;
};

export type CustomizationFragment = {
  __typename?: 'Customization';
  title?: string | null;
  isDefault: boolean;
  ingredient?: {
    __typename?: 'VariationIngredient';
    name: string;
    amount?: number | null;
    unit?: string | null;
    image?: string | null;
  } | null;
  group: {
    __typename?: 'CustomizationGroup';
    headline: string;
  };
};

export type CustomizationIngredientFragment = {
  __typename?: 'VariationIngredient';
  name: string;
  amount?: number | null;
  unit?: string | null;
  image?: string | null;
};

export type MealKitCustomizationCardFragment = {
  __typename?: 'ShoppableProduct';
  customization?: {
    __typename?: 'Customization';
    title?: string | null;
    isDefault: boolean;
    ingredient?: CustomizationIngredientFragment | null;
    group: {
      __typename?: 'CustomizationGroup';
      headline: string;
      variations: Array<{
        __typename?: 'ShoppableProduct';
        id: ShoppableProductId;
        isAddon: boolean;
        product: ProductCardFragment;
        customization?: CustomizationFragment | null;
      }>;
    };
  } | null;
};

export type MealKitCustomizationDetailsFragment = {
  __typename?: 'ShoppableProduct';
  customization?: {
    __typename?: 'Customization';
    title?: string | null;
    isDefault: boolean;
    ingredient?: CustomizationIngredientFragment | null;
    group: {
      __typename?: 'CustomizationGroup';
      headline: string;
      variations: Array<{
        __typename?: 'ShoppableProduct';
        type: 'ShoppableProduct';
        id: ShoppableProductId;
        isAddon: boolean;
        product: ProductDetailsFragment;
        customization?: CustomizationFragment | null;
      }>;
    };
  } | null;
};

export type CustomizationModalFragment = {
  __typename?: 'ShoppableProduct';
  type: 'ShoppableProduct';
  id: ShoppableProductId;
  product: {
    __typename?: 'AddonProduct' | 'MealkitProduct';
    id: ProductId;
    name: string;
    image: string;
  };
} & MealKitCustomizationDetailsFragment & MealKitPairingsDetailsFragment;

export type DatesFragment = {
  __typename?: 'DeliveryDates';
  cutOffDate: string;
  deliveryDate: string;
  defaultDeliveryDate?: string | null;
  holidayDeliveryDate?: string | null;
};

export type DeliveryEdgeFragment = {
  __typename?: 'DeliveryEdge';
  node?: {
    __typename?: 'Delivery';
    id: string;
    cart?: {
      __typename?: 'Cart';
      id: string;
    } & CartFragment | null;
    menu?: {
      __typename?: 'Menu';
      id: string;
      products?: {
        __typename?: 'ProductConnection';
        edges: Array<CartProductEdge>;
      } | null;
      upsellProducts?: {
        __typename?: 'ProductConnection';
        edges: Array<CartProductEdge>;
      } | null;
      addons?: {
        __typename?: 'ProductConnection';
        edges: Array<{
          __typename?: 'ProductEdge';
          node?: {
            __typename?: 'ShoppableProduct';
            id: ShoppableProductId;
          } | null;
        }>;
      } | null;
    } | null;
  } & DeliveryFragment | null;
};

export type DeliveryFragment = {
  __typename?: 'Delivery';
  id: string;
  context: ContextFragment;
  week: WeekId;
  dates: DatesFragment;
  flags: DeliveryFlagsFragment;
  isPostCutOff: boolean;
  deliveryOption?: DeliveryOptionFragment | null;
  state: ({
    __typename?: 'DeliveryStateBlocked' | 'DeliveryStateFailed' | 'DeliveryStateOnTheWay' | 'DeliveryStatePacking' | 'DeliveryStateReadyForFeedback' | 'DeliveryStateReadyToCook' | 'DeliveryStateUndefined';
    type: 'DeliveryStateBlocked' | 'DeliveryStateFailed' | 'DeliveryStateOnTheWay' | 'DeliveryStatePacking' | 'DeliveryStateReadyForFeedback' | 'DeliveryStateReadyToCook' | 'DeliveryStateUndefined';
  } | {
    __typename?: 'DeliveryStateDonated' | 'DeliveryStatePaused' | 'DeliveryStateUltimateUnpause' | 'DeliveryStateUpcoming';
    type: 'DeliveryStateDonated' | 'DeliveryStatePaused' | 'DeliveryStateUltimateUnpause' | 'DeliveryStateUpcoming';
    id: string;
  });
};

export type DeliveryFlagsFragment = {
  __typename?: 'DeliveryFlags';
  isPausable: boolean;
  isHolidayDelivery: boolean;
  isNextDayDelivery: boolean;
  isOneOffChangeable: boolean;
  isMealChoiceEnabled: boolean;
  isNextEditableDelivery: boolean;
  isFirstDelivery: boolean;
};

export type DeliveryOptionFragment = {
  __typename?: 'DeliveryOption';
  handle: string;
  deliveryTo: string;
  deliveryDay?: number | null;
  deliveryFrom: string;
};

export type FilterFragment = {
  __typename?: 'FiltersSorting';
  name: string;
  type: string;
  choice?: FilterChoice | null;
  options: Array<FilterSortingOptionFragment>;
};

export type FilterSortingOptionFragment = {
  __typename?: 'FiltersSortingOptions';
  name: string;
  type: string;
};

export type HomeDeliveryCartFragment = {
  __typename?: 'Cart';
  id: string;
  mealChoiceDone: boolean;
  selections: Array<ProductSelectionFragment>;
  config: ConfigFragment;
};

export type HomeDeliveryEdgeFragment = {
  __typename?: 'DeliveryEdge';
  node?: {
    __typename?: 'Delivery';
    id: string;
    context: ContextFragment;
    cart?: HomeDeliveryCartFragment | null;
    dates: DatesFragment;
    deliveryId: DeliveryId;
    deliveryOption?: DeliveryOptionFragment | null;
    flags: DeliveryFlagsFragment;
    isPostCutOff: boolean;
    week: WeekId;
    state: HomeDeliveryStateFragment;
    menu?: {
      __typename?: 'Menu';
      id: string;
    } & HomeDeliveryMenuFragment | null;
  } | null;
};

export type HomeDeliveryMenuFragment = {
  __typename?: 'Menu';
  products?: {
    __typename?: 'ProductConnection';
    edges: Array<{
      __typename?: 'ProductEdge';
      node?: {
        __typename?: 'ShoppableProduct';
        id: ShoppableProductId;
        isAddon: boolean;
        product: ProductCardFragment;
      } | null;
    }>;
  } | null;
  marketAddons?: {
    __typename?: 'ProductConnection';
    edges: Array<{
      __typename?: 'ProductEdge';
      node?: {
        __typename?: 'ShoppableProduct';
        id: ShoppableProductId;
        product: ProductCardFragment;
      } | null;
    }>;
  } | null;
};

export type HomeDeliveryStateFragment = ({
  __typename?: 'DeliveryStateBlocked' | 'DeliveryStateUndefined' | 'DeliveryStateUpcoming';
  type: 'DeliveryStateBlocked' | 'DeliveryStateUndefined' | 'DeliveryStateUpcoming';
  id: string;
} | {
  __typename?: 'DeliveryStateDonated' | 'DeliveryStatePaused';
  type: 'DeliveryStateDonated' | 'DeliveryStatePaused';
  id: string;
  isBeforeCutOff: boolean;
} | {
  __typename?: 'DeliveryStateFailed' | 'DeliveryStateOnTheWay' | 'DeliveryStatePacking' | 'DeliveryStateReadyForFeedback' | 'DeliveryStateReadyToCook';
  type: 'DeliveryStateFailed' | 'DeliveryStateOnTheWay' | 'DeliveryStatePacking' | 'DeliveryStateReadyForFeedback' | 'DeliveryStateReadyToCook';
  id: string;
  tracking?: {
    __typename?: 'DeliveryTracking';
    code?: string | null;
    estimatedDeliveryTime?: string | null;
    id: string;
    link?: string | null;
  } | null;
} | {
  __typename?: 'DeliveryStateUltimateUnpause';
  type: 'DeliveryStateUltimateUnpause';
  id: string;
  firstAvailableDeliveryDate?: string | null;
  lastAvailableDeliveryDate?: string | null;
  ultimateCutoffDate?: string | null;
});

export type LabelFragment = {
  __typename?: 'Label';
  text: string;
  handle: string;
  style?: {
    __typename?: 'LabelStyle';
    foregroundColor?: string | null;
    backgroundColor?: string | null;
  } | null;
};

export type MealKitPairingsCardFragment = {
  __typename?: 'ShoppableProduct';
  pairings?: {
    __typename?: 'PairingGroup';
    headline: string;
    pair?: Array<{
      __typename?: 'Pairing';
      title: string;
      quantity?: number | null;
      product: {
        __typename?: 'ShoppableProduct';
        id: ShoppableProductId;
        isAddon: boolean;
        product: {
          __typename?: 'AddonProduct' | 'MealkitProduct';
          id: ProductId;
          name: string;
          image: string;
        };
      };
    }> | null;
  } | null;
};

export type MealKitPairingsDetailsFragment = {
  __typename?: 'ShoppableProduct';
  pairings?: {
    __typename?: 'PairingGroup';
    headline: string;
    pair?: Array<{
      __typename?: 'Pairing';
      title: string;
      quantity?: number | null;
      product: {
        __typename?: 'ShoppableProduct';
        id: ShoppableProductId;
        isAddon: boolean;
        product: ProductDetailsFragment;
      };
    }> | null;
  } | null;
};

export type NutritionFragment = {
  __typename?: 'NutritionInformation';
  type: Nutrient;
  name: string;
  amount: number;
  displayAmount: string;
  unit: string;
  displayAmountPer100g?: string | null;
  amountPer100g?: number | null;
  isHighlighted?: boolean | null;
};

export type PlanFragment = {
  __typename?: 'Plan';
  id: PlanId;
  type: PlanType;
  profile?: {
    __typename?: 'PlanProfile';
    id: string;
    planPreference?: string | null;
  } | null;
  address?: {
    __typename?: 'PlanAddress';
    id: string;
    address?: string | null;
    postcode?: string | null;
  } | null;
  items?: Array<{
    __typename?: 'PlanItem';
    id: PlanId;
    planId: PlanId;
    deliveries?: {
      __typename?: 'DeliveryConnection';
      edges: Array<DeliveryEdgeFragment>;
    } | null;
  }> | null;
};

export type ProductDetailsFragment = {
  __typename?: 'AddonProduct' | 'MealkitProduct';
  id: ProductId;
  name: string;
  headline: string;
  description?: string | null;
  image: string;
  label?: LabelFragment | null;
  promotion?: {
    __typename?: 'ProductPromotion';
    title: string;
    description?: string | null;
    image?: string | null;
    alt?: string | null;
    additionalInformation?: {
      __typename?: 'PromotionInformation';
      text: string;
      link?: string | null;
    } | null;
  } | null;
  tags?: Array<TagFragment> | null;
  difficulty?: number | null;
  isAlcoholic: boolean;
  isNew: boolean;
  spiceLevel: SpiceLevel;
  sustainabilityGrade?: SustainabilityGrade | null;
  isPrepTimeHighlighted: boolean;
  isTotalTimeHighlighted: boolean;
  totalTime?: {
    __typename?: 'Timing';
    hours?: number | null;
    minutes?: number | null;
    seconds?: number | null;
  } | null;
  prepTime?: {
    __typename?: 'Timing';
    hours?: number | null;
    minutes?: number | null;
    seconds?: number | null;
  } | null;
  allergens?: Array<{
    __typename?: 'Allergen';
    id: string;
    name: string;
    tracesOf: boolean;
  }> | null;
  ingredients?: Array<IngredientFragment> | null;
  pantryIngredients?: Array<IngredientFragment> | null;
  nutrition?: Array<NutritionFragment> | null;
  cookingSteps?: Array<CookingStepFragment> | null;
  utensils?: Array<UtensilFragment> | null;
  userFavorite?: {
    __typename?: 'ProductFavorite';
    isFavorite: boolean;
    productId: ProductId;
  } | null;
  userFeedback?: {
    __typename?: 'ProductFeedback';
    rating?: number | null;
    comment?: string | null;
    productId: ProductId;
  } | null;
};

export type ShoppableProductDetailsFragment = {
  __typename?: 'ShoppableProduct';
  type: 'ShoppableProduct';
  id: ShoppableProductId;
  isAddon: boolean;
  isSubscribable: boolean;
  product: ProductDetailsFragment;
  price?: ({
    __typename?: 'PricePerQuantity' | 'ProductSurcharge';
  } | {
    __typename?: 'ProductPrice';
    pricePerVolume?: {
      __typename?: 'PricePerVolume';
      unit: string;
      unitAmount: string;
    } | null;
  }) | null;
} & MealKitCustomizationDetailsFragment & MealKitPairingsDetailsFragment;

export type UtensilFragment = {
  __typename?: 'Utensil';
  id: string;
  name: string;
};

export type CookingStepFragment = {
  __typename?: 'CookingStep';
  index: number;
  instructions: string;
  caption?: string | null;
  images?: string | null;
};

export type IngredientFragment = {
  __typename?: 'Ingredient';
  id: string;
  name: string;
  image?: string | null;
  allergens?: Array<{
    __typename?: 'Allergen';
    id: string;
    name: string;
    tracesOf: boolean;
  }> | null;
  yields?: Array<{
    __typename?: 'IngredientYield';
    amount?: number | null;
    displayAmount?: string | null;
    servings: number;
    unit?: string | null;
  }> | null;
  countriesOfOrigin?: Array<string> | null;
};

export type ProductFavoriteFragment = {
  __typename?: 'ProductFavorite';
  productId: ProductId;
  isFavorite: boolean;
};

export type ProductPricingFragment = ({
  __typename?: 'PricePerQuantity' | 'ProductSurcharge';
  productId: ShoppableProductId;
  unitAmount: string;
  unit?: string | null;
  baseUnitAmount: string;
  discountPercentage?: string | null;
  totalAmount: string;
  baseTotalAmount: string;
} | {
  __typename?: 'ProductPrice';
  productId: ShoppableProductId;
  unitAmount: string;
  unit?: string | null;
  baseUnitAmount: string;
  discountPercentage?: string | null;
  totalAmount: string;
  baseTotalAmount: string;
  pricePerQuantity?: Array<{
    __typename?: 'PricePerQuantity';
    quantity: number;
    unit?: string | null;
    discountPercentage?: string | null;
    totalAmount: string;
    baseTotalAmount: string;
  } | null> | null;
  pricePerVolume?: {
    __typename?: 'PricePerVolume';
    unit: string;
    unitAmount: string;
  } | null;
});

export type ShoppableProductCardFragment = {
  __typename?: 'ShoppableProduct';
  type: 'ShoppableProduct';
  isAddon: boolean;
  id: ShoppableProductId;
  isSubscribable: boolean;
  product: ProductCardFragment;
} & MealKitCustomizationCardFragment & MealKitPairingsCardFragment;

export type ProductCardFragment = {
  __typename?: 'AddonProduct' | 'MealkitProduct';
  type: 'AddonProduct' | 'MealkitProduct';
  id: ProductId;
  name: string;
  headline: string;
  image: string;
  label?: LabelFragment | null;
  tags?: Array<TagFragment> | null;
  spiceLevel: SpiceLevel;
  isAlcoholic: boolean;
  sustainabilityGrade?: SustainabilityGrade | null;
  totalTime?: {
    __typename?: 'Timing';
    hours?: number | null;
    minutes?: number | null;
    seconds?: number | null;
  } | null;
  isTotalTimeHighlighted: boolean;
  prepTime?: {
    __typename?: 'Timing';
    hours?: number | null;
    minutes?: number | null;
    seconds?: number | null;
  } | null;
  isPrepTimeHighlighted: boolean;
  nutrition?: Array<NutritionFragment> | null;
  userFavorite?: {
    __typename?: 'ProductFavorite';
    isFavorite: boolean;
    productId: ProductId;
  } | null;
};

export type TagFragment = {
  __typename?: 'Tag';
  id: string;
  name?: string | null;
  displayLabel?: boolean | null;
  isHighlighted?: boolean | null;
  handle: string;
};

export type FavoriteProductMutationVariables = {
  favorite: FavoriteProductInput;
};

export type FavoriteProductMutation = {
  __typename?: 'Mutation';
  favoriteProduct?: {
    __typename?: 'ProductFavorite';
    isFavorite: boolean;
    productId: ProductId;
  } | null;
};

export type GetAddonSubscriptionDetailsQueryVariables = {
  shoppableProductId: ShoppableProductId;
  type: PlanType;
  selectedWeek: WeekId;
};

export type GetAddonSubscriptionDetailsQuery = {
  __typename?: 'Query';
  customer?: {
    __typename?: 'Customer';
    id: string;
    plans?: Array<{
      __typename?: 'Plan';
      id: PlanId;
      items?: Array<{
        __typename?: 'PlanItem';
        id: PlanId;
        selectedDelivery?: {
          __typename?: 'DeliveryConnection';
          edges: Array<{
            __typename?: 'DeliveryEdge';
            node?: {
              __typename?: 'Delivery';
              id: string;
              deliveryId: DeliveryId;
              dates: DatesFragment;
              menu?: {
                __typename?: 'Menu';
                id: string;
                product?: AddonSubscriptionFragment | null;
              } | null;
            } | null;
          }>;
        } | null;
      }> | null;
    }> | null;
  } | null;
};

export type GetCartQueryVariables = {
  upsellAddOnsCategory: CategoryId;
  upsellAddOnsCount?: number | null;
  includeUpsellAddOns: boolean;
  selectedWeek: WeekId;
  filter?: ProductFilter | null;
};

export type GetCartQuery = {
  __typename?: 'Query';
  customer?: {
    __typename?: 'Customer';
    id: string;
    plans?: Array<{
      __typename?: 'Plan';
      id: PlanId;
      legacyProductHandle: string;
    } & PlanFragment> | null;
  } & CustomerFragment | null;
};

export type GetCartForSelectedWeekQueryVariables = {
  selectedWeek: WeekId;
  selection?: Array<ProductSelectionInput> | null;
  isSeamlessDowngradeEnabled?: boolean | null;
};

export type GetCartForSelectedWeekQuery = {
  __typename?: 'Query';
  customer?: {
    __typename?: 'Customer';
    id: string;
    plans?: Array<{
      __typename?: 'Plan';
      id: PlanId;
      items?: Array<{
        __typename?: 'PlanItem';
        id: PlanId;
        planId: PlanId;
        deliveries?: {
          __typename?: 'DeliveryConnection';
          edges: Array<{
            __typename?: 'DeliveryEdge';
            node?: {
              __typename?: 'Delivery';
              id: string;
              cart?: {
                __typename?: 'Cart';
                id: string;
              } & CartWithSelectionFragment | null;
              menu?: {
                __typename?: 'Menu';
                id: string;
                selectedProducts?: {
                  __typename?: 'ProductConnection';
                  edges: Array<{
                    __typename?: 'ProductEdge';
                    node?: {
                      __typename?: 'ShoppableProduct';
                      id: ShoppableProductId;
                      product: {
                        __typename?: 'AddonProduct' | 'MealkitProduct';
                        id: ProductId;
                      };
                    } | null;
                  }>;
                } | null;
              } | null;
            } | null;
          }>;
        } | null;
      }> | null;
    }> | null;
  } | null;
};

export type GetHomeDeliveriesQueryVariables = {
  type: PlanType;
  startWeek: WeekId;
  weekSize: number;
};

export type GetHomeDeliveriesQuery = {
  __typename?: 'Query';
  customer?: {
    __typename?: 'Customer';
    plans?: Array<{
      __typename?: 'Plan';
      id: PlanId;
      type: PlanType;
      items?: Array<{
        __typename?: 'PlanItem';
        id: PlanId;
        context?: ContextFragment | null;
        deliveries?: {
          __typename?: 'DeliveryConnection';
          edges: Array<HomeDeliveryEdgeFragment>;
        } | null;
      }> | null;
    }> | null;
  } & CustomerFragment | null;
};

export type GetOrderConfirmationQueryVariables = {
  selectedWeek: WeekId;
};

export type GetOrderConfirmationQuery = {
  __typename?: 'Query';
  customer?: {
    __typename?: 'Customer';
    id: string;
    plans?: Array<{
      __typename?: 'Plan';
      id: PlanId;
      items?: Array<{
        __typename?: 'PlanItem';
        id: PlanId;
        planId: PlanId;
        selectedDelivery?: {
          __typename?: 'DeliveryConnection';
          edges: Array<{
            __typename?: 'DeliveryEdge';
            node?: {
              __typename?: 'Delivery';
              id: string;
              dates: DatesFragment;
              cart?: {
                __typename?: 'Cart';
                id: string;
              } & CartFragment | null;
              menu?: {
                __typename?: 'Menu';
                id: string;
                selectedProducts?: {
                  __typename?: 'ProductConnection';
                  edges: Array<{
                    __typename?: 'ProductEdge';
                    node?: {
                      __typename?: 'ShoppableProduct';
                      id: ShoppableProductId;
                      isAddon: boolean;
                      product: {
                        __typename?: 'AddonProduct' | 'MealkitProduct';
                        id: ProductId;
                        name: string;
                        image: string;
                        label?: {
                          __typename?: 'Label';
                          handle: string;
                          text: string;
                        } | null;
                      };
                      pairings?: {
                        __typename?: 'PairingGroup';
                        pair?: Array<{
                          __typename?: 'Pairing';
                          title: string;
                          product: {
                            __typename?: 'ShoppableProduct';
                            id: ShoppableProductId;
                          };
                        }> | null;
                      } | null;
                    } | null;
                  }>;
                } | null;
              } | null;
            } | null;
          }>;
        } | null;
      }> | null;
    }> | null;
  } | null;
};

export type GetProductDetailsQueryVariables = {
  productId: ProductId;
};

export type GetProductDetailsQuery = {
  __typename?: 'Query';
  product?: ProductDetailsFragment | null;
};

export type GetShoppableProductDetailsQueryVariables = {
  shoppableProductId: ShoppableProductId;
  type: PlanType;
  selectedWeek: WeekId;
};

export type GetShoppableProductDetailsQuery = {
  __typename?: 'Query';
  customer?: {
    __typename?: 'Customer';
    id: string;
    plans?: Array<{
      __typename?: 'Plan';
      id: PlanId;
      items?: Array<{
        __typename?: 'PlanItem';
        id: PlanId;
        planId: PlanId;
        selectedDelivery?: {
          __typename?: 'DeliveryConnection';
          edges: Array<{
            __typename?: 'DeliveryEdge';
            node?: {
              __typename?: 'Delivery';
              id: string;
              deliveryId: DeliveryId;
              menu?: {
                __typename?: 'Menu';
                id: string;
                product?: ShoppableProductDetailsFragment | null;
              } | null;
            } | null;
          }>;
        } | null;
      }> | null;
      context?: ContextFragment | null;
    }> | null;
  } | null;
};

export type GetStoreCategoriesDataQueryVariables = {
  weekId: WeekId;
  categoriesFilter?: Array<ProductFilteringChoiceFilter> | null;
};

export type GetStoreCategoriesDataQuery = {
  __typename?: 'Query';
  customer?: {
    __typename?: 'Customer';
    id: string;
    plans?: Array<{
      __typename?: 'Plan';
      id: PlanId;
      items?: Array<{
        __typename?: 'PlanItem';
        id: PlanId;
        planId: PlanId;
        selectedDelivery?: {
          __typename?: 'DeliveryConnection';
          edges: Array<{
            __typename?: 'DeliveryEdge';
            node?: {
              __typename?: 'Delivery';
              id: string;
              menu?: {
                __typename?: 'Menu';
                id: string;
                categories?: Array<{
                  __typename?: 'Category';
                  id: CategoryId;
                  name?: string | null;
                  unfilteredItemCount: number;
                  itemCount: number;
                  isFiltersDisabled?: boolean | null;
                  subcategories?: Array<{
                    __typename?: 'Subcategory';
                    id: CategoryId;
                    name: string;
                    itemCount: number;
                  }> | null;
                }> | null;
              } | null;
            } | null;
          }>;
        } | null;
      }> | null;
    }> | null;
  } | null;
};

export type GetStoreInitialDataQueryVariables = {
  selectedWeek: WeekId;
  startWeek: WeekId;
  categoryId: CategoryId;
};

export type GetStoreInitialDataQuery = {
  __typename?: 'Query';
  customer?: {
    __typename?: 'Customer';
    id: string;
    plans?: Array<{
      __typename?: 'Plan';
      id: PlanId;
      items?: Array<{
        __typename?: 'PlanItem';
        id: PlanId;
        selectedDelivery?: {
          __typename?: 'DeliveryConnection';
          edges: Array<{
            __typename?: 'DeliveryEdge';
            node?: {
              __typename?: 'Delivery';
              id: string;
              menu?: {
                __typename?: 'Menu';
                id: string;
                categories?: Array<CategoryFragment> | null;
                filters?: Array<FilterFragment> | null;
                sorting?: Array<FilterFragment> | null;
                products?: {
                  __typename?: 'ProductConnection';
                  edges: Array<{
                    __typename?: 'ProductEdge';
                    node?: ShoppableProductCardFragment | null;
                  }>;
                } | null;
              } | null;
            } | null;
          }>;
        } | null;
        deliveries?: {
          __typename?: 'DeliveryConnection';
          edges: Array<{
            __typename?: 'DeliveryEdge';
            node?: DeliveryFragment | null;
          }>;
        } | null;
      }> | null;
    }> | null;
  } | null;
};

export type GetStoreProductsQueryVariables = {
  selectedWeek: WeekId;
  filter?: ProductFilter | null;
  sort?: ProductSorting | null;
};

export type GetStoreProductsQuery = {
  __typename?: 'Query';
  customer?: {
    __typename?: 'Customer';
    id: string;
    plans?: Array<{
      __typename?: 'Plan';
      id: PlanId;
      items?: Array<{
        __typename?: 'PlanItem';
        id: PlanId;
        planId: PlanId;
        delivery?: {
          __typename?: 'DeliveryConnection';
          edges: Array<{
            __typename?: 'DeliveryEdge';
            node?: {
              __typename?: 'Delivery';
              id: string;
              deliveryId: DeliveryId;
              state: {
                __typename?: 'DeliveryStateBlocked' | 'DeliveryStateDonated' | 'DeliveryStateFailed' | 'DeliveryStateOnTheWay' | 'DeliveryStatePacking' | 'DeliveryStatePaused' | 'DeliveryStateReadyForFeedback' | 'DeliveryStateReadyToCook' | 'DeliveryStateUltimateUnpause' | 'DeliveryStateUndefined' | 'DeliveryStateUpcoming';
                type: 'DeliveryStateBlocked' | 'DeliveryStateDonated' | 'DeliveryStateFailed' | 'DeliveryStateOnTheWay' | 'DeliveryStatePacking' | 'DeliveryStatePaused' | 'DeliveryStateReadyForFeedback' | 'DeliveryStateReadyToCook' | 'DeliveryStateUltimateUnpause' | 'DeliveryStateUndefined' | 'DeliveryStateUpcoming';
              };
              dates: {
                __typename?: 'DeliveryDates';
                deliveryDate: string;
                cutOffDate: string;
              };
              menu?: {
                __typename?: 'Menu';
                id: string;
                products?: {
                  __typename?: 'ProductConnection';
                  edges: Array<{
                    __typename?: 'ProductEdge';
                    node?: ShoppableProductCardFragment | null;
                  }>;
                } | null;
              } | null;
            } | null;
          }>;
        } | null;
      }> | null;
    }> | null;
  } | null;
};

export type GetUpdatedDeliveriesQueryVariables = {
  startWeek: WeekId;
  size?: number | null;
};

export type GetUpdatedDeliveriesQuery = {
  __typename?: 'Query';
  customer?: {
    __typename?: 'Customer';
    id: string;
    plans?: Array<{
      __typename?: 'Plan';
      id: PlanId;
      items?: Array<{
        __typename?: 'PlanItem';
        id: PlanId;
        deliveries?: {
          __typename?: 'DeliveryConnection';
          edges: Array<{
            __typename?: 'DeliveryEdge';
            node?: {
              __typename?: 'Delivery';
              id: string;
              dates: DatesFragment;
              state: {
                __typename?: 'DeliveryStateBlocked' | 'DeliveryStateDonated' | 'DeliveryStateFailed' | 'DeliveryStateOnTheWay' | 'DeliveryStatePacking' | 'DeliveryStatePaused' | 'DeliveryStateReadyForFeedback' | 'DeliveryStateReadyToCook' | 'DeliveryStateUltimateUnpause' | 'DeliveryStateUndefined' | 'DeliveryStateUpcoming';
                type: 'DeliveryStateBlocked' | 'DeliveryStateDonated' | 'DeliveryStateFailed' | 'DeliveryStateOnTheWay' | 'DeliveryStatePacking' | 'DeliveryStatePaused' | 'DeliveryStateReadyForFeedback' | 'DeliveryStateReadyToCook' | 'DeliveryStateUltimateUnpause' | 'DeliveryStateUndefined' | 'DeliveryStateUpcoming';
              };
            } | null;
          }>;
        } | null;
      }> | null;
    }> | null;
  } | null;
};

export type UpdateCartMutationVariables = {
  planId: PlanId;
  deliveryId: DeliveryId;
  selectionInput: Array<UpdateSelectionInput>;
  isSeamlessDowngradeEnabled: boolean;
};

export type UpdateCartMutation = {
  __typename?: 'Mutation';
  updateCart?: {
    __typename?: 'UpdateCartResult';
    errors: Array<{
      __typename?: 'UpdateCartError';
      productId?: ShoppableProductId | null;
      type: UpdateCartErrorType;
    }>;
    seamlessDowngraded?: boolean | null;
  } | null;
};
