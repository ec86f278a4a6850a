import type { DeliveriesUpdate, HostEvents } from '@bridge/hostContract';
import type { AppConfig } from '@bridge/repositories/appConfig';
import { dateInWeek } from '../gateway/weeks';
import type { SimulatedHost } from './createHost';

type Answer = (host: SimulatedHost, argument: { week: string }) => unknown;

const THURSDAY = 4;

/**
 * The host talks to the gateway itself, so that the next read shows the delivery as it has become, and tells every screen
 * that it has changed.
 */
const changeDelivery =
  (
    action: DeliveriesUpdate['action'],
    answer: { result: string },
    getChange: (week: string) => { state?: string; date?: string },
  ): Answer =>
  async (host, { week }) => {
    const { baseUrl } = host.state.repositories.appConfig as AppConfig;
    const body = JSON.stringify({ customer: host.state.customer, ...getChange(week) });
    const { ok } = await host.fetch(`${baseUrl}/simulator/deliveries/${week}`, { method: 'PUT', body });
    if (!ok) return { result: 'Cancelled' };
    host.emit('deliveriesUpdated', { action, week });
    return answer;
  };

const unskip = changeDelivery('unskipped', { result: 'DeliveryUnskipped' }, () => ({ state: 'UPCOMING' }));
const skip = changeDelivery('skipped', { result: 'DeliverySkipped' }, () => ({ state: 'PAUSED' }));
const reschedule = changeDelivery(
  'rescheduled',
  { result: 'DeliveryRescheduled', isOneOff: true } as { result: string },
  (week) => ({
    date: dateInWeek(week, THURSDAY),
  }),
);

const tellPushPermission =
  (status: HostEvents['pushNotificationPermissionStatusChanged']['status']): Answer =>
  (host) =>
    host.emit('pushNotificationPermissionStatusChanged', { status });

/** By event, the answers that the host can give. The simulator's page offers them; until one is chosen, the first counts. */
export const answerChoices: Record<string, Record<string, Answer>> = {
  openEditDeliveryDrawer: { cancelled: () => ({ result: 'Cancelled', isOneOff: false }), rescheduled: reschedule },
  openEditDeliveryMainDrawer: { cancelled: () => ({ result: 'Cancelled' }), rescheduled: reschedule, skipped: skip },
  unskipDelivery: { unskipped: unskip, cancelled: () => ({ result: 'Cancelled' }) },
  openBenefitsDrawer: {
    closed: () => ({ result: 'DrawerClosed' }),
    'benefits updated': () => ({ result: 'BenefitsUpdated' }),
    'delivery unskipped': unskip,
    'to a category': () => ({ result: 'NavigateToCategory', categoryId: 'market', subcategoryId: 'desserts-snacks' }),
  },
  openCookingStepsScreen: { 'not rated': () => ({ isRated: false }), rated: () => ({ isRated: true }) },
  requestPushNotificationPermission: { granted: tellPushPermission('granted'), denied: tellPushPermission('denied') },
};

/** Answers each of these events as chosen at that moment. */
export const createChosenAnswers = (host: SimulatedHost) =>
  Object.fromEntries(
    Object.entries(answerChoices).map(([event, choices]) => [
      event,
      (argument: { week: string }) => {
        const answer = choices[host.chosenAnswers[event] ?? ''] ?? Object.values(choices)[0];
        return answer?.(host, argument);
      },
    ]),
  );
