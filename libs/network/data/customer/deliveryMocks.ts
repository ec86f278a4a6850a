import { type CustomerDelivery, DeliveryOptionStatus, DeliveryOptionTypes } from './deliveries';
import type { Page } from './page';

const allActions: CustomerDelivery['allowedActions'] = {
  donate: true,
  mealSwap: true,
  oneOffChange: true,
  pause: true,
  updateDeliveryAddress: true,
  updateDeliveryWeekday: true,
  updatePaymentMethod: true,
};

const noAction: CustomerDelivery['allowedActions'] = {
  donate: false,
  mealSwap: false,
  oneOffChange: false,
  pause: false,
  updateDeliveryAddress: false,
  updateDeliveryWeekday: false,
  updatePaymentMethod: false,
};

const classicBox: CustomerDelivery['product'] = {
  handle: 'classic-box-2-2',
  productName: 'Classic Box for 2 People',
  price: 49.99,
  shippingPrice: 4.99,
  specialFee: 0,
  family: { handle: 'classic', name: 'Classic Box', tags: ['meat', 'popular'] },
  specs: { meals: 2, recurrency: 1, size: 2 },
};

const wednesdayOption: CustomerDelivery['deliveryOption'] = {
  handle: 'wednesday-standard',
  deliveryDay: 3,
  deliveryFrom: '08:00',
  deliveryTo: '18:00',
  deliveryName: 'Wednesday Standard',
  price: 4.99,
  priceInCents: 499,
  type: DeliveryOptionTypes.plan,
};

const upcomingDelivery: CustomerDelivery = {
  id: '1000000001',
  deliveryDate: '2023-11-15',
  cutoffDate: '2023-11-08T23:59:59Z',
  orderId: 'ORD-10001',
  status: DeliveryOptionStatus.pending,
  subStatus: '',
  state: 'deliverable',
  actionable: true,
  prepaid: false,
  deliveryBlocked: false,
  subscriptionId: 4000001,
  holidayDelivery: null,
  holidayMessage: null,
  isHolidayShiftVisible: false,
  tracking: { tracking_link: 'https://tracking.example.com/parcel/10001' },
  allowedActions: allActions,
  availableOneOffOptions: [
    { handle: 'classic-box-3-2', deliveryDate: '2023-11-15' },
    { handle: 'classic-box-4-2', deliveryDate: '2023-11-15' },
  ],
  product: classicBox,
  deliveryOption: wednesdayOption,
};

/** Of two subscriptions, and not sorted by date. */
export const customerDeliveriesMock: Page<CustomerDelivery> = {
  count: 5,
  total: 5,
  take: 10,
  skip: 0,
  items: [
    upcomingDelivery,
    {
      ...upcomingDelivery,
      id: '1000000002',
      deliveryDate: '2023-11-22',
      cutoffDate: '2023-11-15T23:59:59Z',
      orderId: 'ORD-10002',
      status: DeliveryOptionStatus.running,
      tracking: { tracking_link: '' },
      availableOneOffOptions: [{ handle: 'classic-box-3-2', deliveryDate: '2023-11-22' }],
    },
    {
      ...upcomingDelivery,
      id: '1000000003',
      deliveryDate: '2023-11-29',
      cutoffDate: '2023-11-22T23:59:59Z',
      orderId: 'ORD-10003',
      status: DeliveryOptionStatus.skipped,
      state: 'skipped',
      actionable: false,
      tracking: { tracking_link: '' },
      allowedActions: noAction,
      availableOneOffOptions: [],
    },
    {
      ...upcomingDelivery,
      id: '1000000004',
      deliveryDate: '2023-12-06',
      cutoffDate: '2023-11-29T23:59:59Z',
      orderId: 'ORD-10004',
      status: DeliveryOptionStatus.running,
      tracking: { tracking_link: '' },
      availableOneOffOptions: [{ handle: 'veggie-box-3-2', deliveryDate: '2023-12-06' }],
      product: {
        ...classicBox,
        handle: 'veggie-box-2-2',
        productName: 'Veggie Box for 2 People',
        price: 44.99,
        family: { handle: 'veggie', name: 'Veggie Box', tags: ['vegetarian'] },
      },
    },
    {
      ...upcomingDelivery,
      id: '1000000005',
      deliveryDate: '2023-11-10',
      cutoffDate: '2023-11-03T23:59:59Z',
      orderId: 'ORD-10005',
      status: DeliveryOptionStatus.shipped,
      state: 'shipped',
      actionable: false,
      prepaid: true,
      subscriptionId: 4000002,
      tracking: { tracking_link: 'https://tracking.example.com/parcel/10005' },
      allowedActions: noAction,
      availableOneOffOptions: [],
      product: {
        handle: 'rapid-box-3-2',
        productName: 'Rapid Box for 2 People',
        price: 59.99,
        shippingPrice: 8.99,
        specialFee: 2.5,
        family: { handle: 'rapid', name: 'Rapid Box', tags: ['quick'] },
        specs: { meals: 3, recurrency: 0, size: 2 },
      },
      deliveryOption: {
        handle: 'friday-express',
        deliveryDay: 5,
        deliveryFrom: '10:00',
        deliveryTo: '14:00',
        deliveryName: 'Friday Express',
        price: 8.99,
        priceInCents: 899,
        type: DeliveryOptionTypes.next_day_delivery,
      },
    },
  ],
};

export const emptyCustomerDeliveriesMock: Page<CustomerDelivery> = { count: 0, total: 0, take: 10, skip: 0, items: [] };

/** Moved by a holiday. */
export const singleDeliveryMock: CustomerDelivery = {
  ...upcomingDelivery,
  id: '1000000006',
  deliveryDate: '2023-12-24',
  cutoffDate: '2023-12-17T23:59:59Z',
  orderId: 'ORD-10006',
  holidayDelivery: '2023-12-24',
  holidayMessage: 'Because of the holiday, your box arrives one day earlier.',
  isHolidayShiftVisible: true,
  allowedActions: { ...allActions, updateDeliveryWeekday: false },
  availableOneOffOptions: [{ handle: 'family-box-4-4', deliveryDate: '2023-12-24' }],
  product: {
    handle: 'family-box-3-4',
    productName: 'Family Box for 4 People',
    price: 79.99,
    shippingPrice: 0,
    specialFee: 0,
    family: { handle: 'family', name: 'Family Box', tags: ['family'] },
    specs: { meals: 3, recurrency: 1, size: 4 },
  },
  deliveryOption: {
    ...wednesdayOption,
    handle: 'monday-standard',
    deliveryDay: 1,
    deliveryName: 'Monday Standard',
  },
};
