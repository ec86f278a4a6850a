import type { AppConfig } from '@bridge/repositories/appConfig';
import type { Credentials } from '@bridge/repositories/auth';
import { type CastName, cast } from '../cast';
import type { SimulatedHost } from './createHost';

const signIn = (host: SimulatedHost, { username, password }: Credentials) => {
  const name = (Object.keys(cast) as CastName[]).find((key) => cast[key].username === username);
  if (!name || cast[name].password !== password) throw new Error('Wrong credentials');
  host.signIn(name);
};

/** The host talks to the gateway itself, so that the next read shows the delivery as active. */
const unskip = async (host: SimulatedHost, week: string) => {
  const { baseUrl } = host.state.repositories.appConfig as AppConfig;
  const change = { customer: host.state.customer, state: 'UPCOMING' };
  const { ok } = await fetch(`${baseUrl}/simulator/deliveries/${week}`, {
    method: 'PUT',
    body: JSON.stringify(change),
  });
  return { result: ok ? 'DeliveryUnskipped' : 'Cancelled' };
};

const pushAll = (host: SimulatedHost) => {
  // Everything else is read on behalf of a customer in a market.
  const first = ['auth', 'appConfig'];
  const others = Object.keys(host.state.repositories).filter((key) => !first.includes(key));
  for (const repository of [...first, ...others]) host.pushStored(repository);
};

/** What the host does and answers unless a test fixed something else. Events that are not listed resolve with nothing. */
export const createAnswers = (host: SimulatedHost): Record<string, ((argument: never) => unknown) | undefined> => ({
  startListening: () => {
    pushAll(host);
    host.announceCustomer();
  },
  getRepository: ({ repository }: { repository: string }) => host.pushStored(repository),
  updateCountry: (entry: Partial<AppConfig>) => host.configure(entry),
  updateArtificialDelay: (artificialDelay: boolean) => host.configure({ artificialDelay }),
  updateSignIn: (credentials: Credentials) => signIn(host, credentials),
  updateSignOut: () => host.signOut(),
  updateRefreshAuthToken: () => host.refreshToken(),
  updatePlan: (plan: object) => host.push('plan', plan),

  openEditDeliveryDrawer: () => ({ result: 'Cancelled', isOneOff: false }),
  openEditDeliveryMainDrawer: () => ({ result: 'Cancelled' }),
  unskipDelivery: ({ week }: { week: string }) => unskip(host, week),
  openCookingStepsScreen: () => ({ isRated: false }),
  openBenefitsDrawer: () => ({ result: 'DrawerClosed' }),

  optInToLoyaltyProgram: () => host.push('loyaltyProgramState', { loyaltyProgramState: 'loyaltyUser' }),
  closeLoyaltyOptIn: () => host.unmount(),
  requestPushNotificationPermission: () => host.emit('pushNotificationPermissionStatusChanged', { status: 'granted' }),
  deleteSalesforceInboxMessages: (ids: string[]) =>
    host.updateInbox((messages) => messages.filter(({ id }) => !ids.includes(id))),
  readAllSalesforceInboxMessages: () =>
    host.updateInbox((messages) => messages.map((message) => ({ ...message, isRead: true }))),
});
