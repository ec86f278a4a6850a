import { queryClient } from '@bridge/queryClient';
import { setupListeners } from '@bridge/repositories/setupListeners';
import { getCastMember } from '@simulator/cast';
import { gatewayControls } from '@simulator/gateway/controls';
import { host } from '@simulator/testing/host';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type CartPriceRequest, useCartPrice } from './cartPrice';
import { useCustomerInfo } from './customer/customerInfo';
import { useCustomerDeliveries, useCustomerDelivery } from './customer/deliveries';
import { usePlanById, usePlans } from './customer/plans';
import { useCustomerSubscription, useCustomerSubscriptions } from './customer/subscriptions';
import { resetRestData } from './invalidation';
import {
  LoyaltyProgramEnrollmentsClosedError,
  NoProgramFoundError,
  useGetEnrollments,
  useGetProgram,
} from './loyalty/loyaltyProgram';
import { useBusinessDivisionParams, useLocalizeParams, useQvPublicIDParams } from './marketParams';
import { useCustomerBalance } from './payments/customerBalance';
import { useGetVerifyPaymentToken } from './payments/verifyPaymentToken';
import { useProducts } from './products';
import { useGetCustomerCredit } from './referrals/customerCredit';
import { useReferralsTranslations } from './referrals/referralsTranslations';
import { useBenefitDistribution, useDeliveryBenefits, useStandaloneWallet } from './wallet/wallet';

const WEEK = '2027-W03';
const { id: customerUUID, planId, subscriptionId } = getCastMember('active');
const delivery = { qvWeek: WEEK, state: 'UPCOMING', cutoffDateTime: '2027-01-13T23:59:59Z' };
const selections = { mealboxHandle: 'US-CBT-3-2-0' };
const legacyVoucherShippedDiscountedBoxes = 0;

const lastRequest = () => gatewayControls.requests.at(-1);

beforeAll(() => {
  jest.spyOn(console, 'debug').mockImplementation();
  return setupListeners();
});

beforeEach(() => {
  for (const level of ['debug', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  gatewayControls.reset();
  host.signIn('active~data');
});

afterEach(() => {
  resetRestData();
  jest.restoreAllMocks();
});

it.each([
  ['/api/customers/me/info', () => useCustomerInfo({}), { firstName: 'Alma' }],
  ['/api/customers/me/deliveries', () => useCustomerDeliveries({ rangeStart: WEEK, rangeEnd: WEEK }), { count: 1 }],
  [
    `/api/subscriptions/${subscriptionId}/delivery_dates/${WEEK}`,
    () => useCustomerDelivery({ subscriptionId, week: WEEK }),
    { id: WEEK },
  ],
  ['/api/customers/me/subscriptions', () => useCustomerSubscriptions({}), { count: 1 }],
  [
    `/api/subscriptions/${subscriptionId}`,
    () => useCustomerSubscription({ subscriptionId }),
    { customerPlanId: planId },
  ],
  [`/api/plans/${planId}`, () => usePlanById({ planId }), { planType: 'mealkit' }],
  ['/api/plans', () => usePlans(), [{ id: planId }]],
  ['/api/customers/me/credit', () => useGetCustomerCredit(), { creditLeft: 1250 }],
  [`/payments/customers/${customerUUID}/balance`, () => useCustomerBalance({ customerUUID }), { amount: 2500 }],
  ['/loyalty/v2/programs/enrollments', () => useGetEnrollments(), [{ progress: 4 }]],
  ['/products-service/products', () => useProducts({ handles: ['classic', 'vegetarian'] }), { total: 5 }],
  [
    '/customer-wallet/v1/standalone',
    () => useStandaloneWallet({ customerPlanId: planId, subscriptionId, legacyVoucherShippedDiscountedBoxes }),
    { promises: expect.anything() },
  ],
])('reads %s in the language of the market', async (path, useData, expected) => {
  const { result } = renderHook<{ data: unknown }, unknown>(useData);
  await waitFor(() => expect(result.current.data).toMatchObject(expected));
  expect(lastRequest()).toMatchObject({ method: 'GET', path, query: { country: 'US', locale: 'en-US' } });
  expect(lastRequest()?.query).not.toHaveProperty('legacyVoucherShippedDiscountedBoxes');
});

it('asks the wallet for the benefits of one delivery and of several', async () => {
  const benefits = renderHook(() =>
    useDeliveryBenefits({ customerPlanId: planId, subscriptionId, delivery, selections, useCarouselSorting: true }),
  );
  await waitFor(() => expect(benefits.result.current.data).toMatchObject({ promises: expect.anything() }));
  expect(lastRequest()).toMatchObject({
    query: { subscription: subscriptionId, externalPartnerBenefits: 'true' },
    body: { delivery, planId, selections, legacyVoucherCode: null, useCarouselSorting: true, systemCountry: 'US' },
  });
  expect(lastRequest()?.body).not.toHaveProperty('customerPlanId');

  const deliveries = [{ delivery, selections }];
  const distribution = renderHook(() =>
    useBenefitDistribution({ deliveries, planId, subscriptionId, legacyVoucherShippedDiscountedBoxes }),
  );
  await waitFor(() => expect(distribution.result.current.data).toMatchObject({ deliveries: [{ qvWeek: WEEK }] }));
  expect(lastRequest()?.body).toMatchObject({ legacyVoucherCode: null, legacyVoucherShippedDiscountedBoxes: 0 });
});

it('prices a cart in the market of the host, whatever the cart says', async () => {
  const request: CartPriceRequest = {
    week: WEEK,
    weekId: WEEK,
    isFutureWeek: false,
    locale: 'de-DE',
    country: 'de',
    boxSize: 3,
    isFirstOrder: false,
    isRecurring: true,
    customerID: 1,
    subscriptionID: Number(subscriptionId),
    planID: planId,
    products: [{ handle: selections.mealboxHandle, deliveryOption: 'US-3-0822', qvWeek: WEEK }],
    shippingAddress: { postcode: '10999' },
  };
  const { result } = renderHook(() => useCartPrice(request));
  await waitFor(() => expect(result.current.data).toMatchObject({ grandTotal: expect.any(Number) }));
  expect(lastRequest()).toMatchObject({
    path: `/v1/carts/${WEEK}/price`,
    query: { isFutureWeek: 'false' },
    body: { country: 'US', locale: 'en-US', isFutureWeek: false, week: WEEK },
  });
});

it('checks what the payment service says of a means of payment', async () => {
  const { result } = renderHook(() => useGetVerifyPaymentToken());
  await waitFor(() =>
    expect(result.current.data).toMatchObject({ isTokenExpired: false, primaryToken: { type: 'card' } }),
  );

  resetRestData();
  gatewayControls.failOnce('/payments/v1/checktokenstatus', 503);
  const refused = renderHook(() => useGetVerifyPaymentToken());
  await waitFor(() =>
    expect(refused.result.current.error?.message).toBe('Verify payment token failed with status 503'),
  );
});

it.each([
  ['programme', NoProgramFoundError],
  ['cancelled', LoyaltyProgramEnrollmentsClosedError],
] as const)('tells a %s customer why there is no loyalty programme to join', async (customer, error) => {
  host.signIn(`${customer}~data`);
  const { result } = renderHook(() => useGetProgram());
  await waitFor(() => expect(result.current.error).toBe(error));
});

it("reads the referral texts of the customer's segment, empty where it has none", async () => {
  const { result } = renderHook(() => useReferralsTranslations(['referral.banner.cta', 'unknown']));
  expect(result.current).toEqual(['', '']);
  await waitFor(() => expect(result.current).toEqual(['Invite a friend', '']));
});

it('reads null as left out, and an answer of nothing as a failure', async () => {
  const customer = { firstName: 'Alma', lastName: null, tags: [null, 'vegetarian'], address: { line2: null } };
  for (const [body, expected] of [
    [JSON.stringify(customer), { data: { firstName: 'Alma', tags: ['vegetarian'], address: {} } }],
    ['null', { isError: true }],
  ] as const) {
    gatewayControls.once('/api/customers/me/info', { body });
    const { result, unmount } = renderHook(() => useCustomerInfo({}, { retry: false }));
    await waitFor(() => expect(result.current.isLoading).toBe(false));
    expect(result.current).toMatchObject(expected);
    unmount();
    resetRestData();
  }
});

it('reads what the loyalty service leaves out as 0 and empty', async () => {
  gatewayControls.once('/loyalty/v2/programs', { body: '[{"program_id":7}]' });
  const enrollments = renderHook(() => useGetEnrollments());
  await waitFor(() => expect(enrollments.result.current.data).toMatchObject([{ progress: 0, milestones: [] }]));
  gatewayControls.once('/loyalty/v2/programs', { body: '{"program_id":7}' });
  const program = renderHook(() => useGetProgram());
  await waitFor(() => expect(program.result.current.data).toMatchObject({ progress: 0 }));
});

it('shares one answer between screens, and asks again when the language changes', async () => {
  const first = renderHook(() => useCustomerInfo({}));
  const second = renderHook(() => useCustomerInfo({}, { select: ({ lastName }) => lastName }));
  await waitFor(() => expect(second.result.current.data).toBe('Reyes'));
  expect(first.result.current.data?.firstName).toBe('Alma');
  expect(gatewayControls.requests).toHaveLength(1);

  await act(() => host.configure({ locale: 'es-ES' as never }));
  await waitFor(() => expect(lastRequest()?.query.locale).toBe('es-ES'));
  await act(() => host.configure({ locale: 'en-US' as never }));
});

it('falls back where the host names no market, language or brand that the services know', async () => {
  const { result } = renderHook(() => [useLocalizeParams(), useBusinessDivisionParams(), useQvPublicIDParams()]);
  expect(result.current[2]).toBeUndefined();
  await act(() =>
    host.configure({ country: 'XD' as never, locale: '' as never, brand: 'other' as never, qvPublicID: 42 }),
  );
  const expected = [{ systemCountry: 'XD', locale: 'en-US' }, { brand: 'KORVANE', regionCode: 'CA' }, '42'];
  await waitFor(() => expect(result.current).toEqual(expected));
  await act(() => host.configure({ country: 'US' as never, locale: 'en-US' as never, brand: 'tovalo' as never }));
});

it('leaves nothing of a customer who signed out to the next one', async () => {
  const credit = renderHook(() => useGetCustomerCredit());
  await waitFor(() => expect(credit.result.current.data?.creditLeft).toBe(1250));
  const release = gatewayControls.hold('/api/plans');
  renderHook(() => usePlans());
  await waitFor(() => expect(lastRequest()?.path).toBe('/api/plans'));

  host.signIn('new~data');
  resetRestData();
  release();

  const next = renderHook(() => useGetCustomerCredit());
  expect(next.result.current.data).toBeUndefined();
  await waitFor(() => expect(next.result.current.data?.creditLeft).toBe(0));
  expect(queryClient.getQueriesData({ queryKey: ['customer.plans'] })).toEqual([]);
});
