interface Linked {
  id: string;
  link: null;
}

interface BoxSpecs {
  meals: number;
  size: number;
  recurrency: number;
}

export interface ProductFamily {
  handle: string;
  name: string;
  headline: string;
  converts: null;
  tags: string[];
  prefix: string;
  isActive: boolean;
  showMobile: boolean;
  recipeFamily: string;
  recipeWeek: null;
  compatible: string[];
  promotes: string[];
  sort: number;
  id: string;
  country: string;
  createdAt: string;
  updatedAt: string;
  configuration: Record<
    | 'is_chargeable'
    | 'is_marketplace'
    | 'is_wineclub'
    | 'has_commission_revenue'
    | 'has_free_premium'
    | 'affects_user_status'
    | 'show_in_mobile_seasonal'
    | 'show_in_mobile_shop',
    boolean
  >;
  /** The values on offer for each part of a box's specs. */
  template: Record<keyof BoxSpecs, number[]>;
  contents: Record<
    | 'benefits'
    | 'price'
    | 'priceUnit'
    | 'priceLabel'
    | 'priceSidenote'
    | 'image'
    | 'fbUrl'
    | 'smallPrint'
    | 'description',
    string
  >;
  icons: Record<'1x' | '2x' | '3x', string>;
}

export interface SubscriptionProductType {
  isActive: boolean;
  handle: string;
  legacyHandles: string[];
  legacyIds: string[];
  mealSwap: boolean;
  mealSwapDefaultChoice: string[];
  swappableMeals: string[];
  presetIsEnabled: boolean;
  productName: string;
  price: number;
  oneOffPrice: number;
  recurringPrice: number;
  specialFee: number;
  isPublic: boolean;
  isSubscribable: boolean;
  isAvailableForExtraMeals: boolean;
  sort: number;
  shippingPrice: number;
  id: string;
  createdAt: string;
  updatedAt: string;
  country: string;
  default: boolean;
  weekWithLatestMenu: string;
  specs: BoxSpecs;
  family: ProductFamily;
}

export interface SubscriptionDeliveryOption extends Linked {
  handle: string;
  deliveryDate: string;
  /** 1 is Monday. */
  deliveryDay: number;
  packingDay: number;
  deliveryFrom: string;
  deliveryTo: string;
  trackingCutoff: string;
  deliveryName: string;
  cutoff: string;
  shipper: string;
  /** A number written as text. */
  sort: string;
  type: string;
  isDefault: boolean;
  price: number;
  priceInCents: number;
  availableOnCheckout: boolean;
  riskRating: number;
  utilisationRating: number;
  varianceRating: number;
  country: string;
  createdAt: string;
  updatedAt: string;
}

export interface Address extends Linked {
  firstName: string;
  lastName: string;
  address1: string;
  address1Street: string;
  address1No: string;
  address2: string;
  address2Comment: string;
  address2Comment2: null;
  company: null;
  city: string;
  postcode: string;
  phone: string;
  country: Linked & { iso2Code: string; iso3Code: string; name: string };
  region: (Linked & { code: string; isDeliverable: string; name: string }) | null;
  isDefaultBilling: boolean;
  isDefaultShipping: boolean;
  isOffice: boolean;
  isUspAlternativeDeliveryPermission: boolean;
  uspAlternativeDeliveryComment: null;
  isBilling: boolean;
  pupLabelName: null;
  pupConsigneeStreet1: null;
  pupLabelStreet: null;
  pupZip: null;
  pupCity: null;
  pupApid: null;
  pupReference: null;
  createdAt: string;
  updatedAt: string;
  subscriptions: string[];
}

export interface SubscriptionCustomer {
  id: string;
  email: string;
  uuid: string;
  incrementId: string;
  firstName: string;
  lastName: string;
  prefix: null;
  middleName: null;
  birthday: string | null;
  gender: null;
  isConfirmed: boolean;
  salesRuleCode: string;
  lastLoginAt: string;
  deactivatedAt: null;
  blockedAt: null;
  cancellationDate: string;
  shopperRef: string;
  partner: null;
  /** A number here, unlike the subscription's own `allowSelfReactivation`. */
  allowSelfreactivation: number;
  sendEmail: boolean;
  locale: string;
  status: string;
  referenceEmail: null;
  cancellationStep: number;
  loyalty: Linked & { value: number; label: string; oldDiff: number; boxesUntilNextFreebie: number };
  /** The name of one provider. */
  socialLogin: string | null;
  passwordless: boolean;
  updatedAt: string;
}

interface VoucherInfo {
  discount_value: number;
  voucher_type: string;
  repetition_limit: number;
  repetition_rate: number;
  discount_type: string;
  limit_per_subscription: number;
  limit_per_customer: number;
  shipping_amount: number;
  valid_from: string;
  valid_to: string;
  shipped_discounted_boxes: number;
}

export interface CustomerSubscription {
  id: string;
  customerPlanId: string;
  isActive: boolean;
  isBlocked: boolean;
  firstBoxDelivered: boolean;
  allowSelfReactivation: boolean;
  presetIsEnabled: boolean;
  isAutoConvertDisabled: boolean;
  /** Empty while the subscription is not cancelled. */
  canceledAt?: string | null;
  deliveryWeekday: number;
  deliveryInterval: number;
  deliveryStart: string;
  deliveryTime: string;
  nextDelivery?: string | null;
  nextDeliveryWeek?: string | null;
  nextDeliveryTime?: string | null;
  nextCutoffDate?: string | null;
  nextModifiableDeliveryDate?: string | null;
  nextModifiableDeliveryWeek?: string | null;
  weekWithLatestMenu: string;
  createdAt: string;
  updatedAt: string;
  pausedAt?: string | null;
  couponCode?: string | null;
  paymentGateway: string;
  paymentMethod: string;
  preset: string;
  maintainedSku: null;
  maintainedDeliveryWeekday: null;
  maintainedDeliveryTime: null;
  maintainedDeliveryInterval: null;
  reactivationCount: number;
  firstDeliveryDate: string;
  firstDeliveryWeek: string;
  experiments: Record<string, unknown>;
  voucherInfo?: VoucherInfo | null;
  customer: SubscriptionCustomer;
  product: { sku: string; unitPrice: number; maintainedUnitPrice: number; id: string; link: null };
  productType: SubscriptionProductType;
  deliveryOption: SubscriptionDeliveryOption;
  nextDeliveryOption?: SubscriptionDeliveryOption | null;
  shippingAddress: Address;
  billingAddress: Address;
}
