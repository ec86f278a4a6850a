/*
 * Maps each event that the layer sends to what the simulated host does about it. The handlers hold
 * no state of their own: they close over the host and call its methods, which change the state or
 * push a repository to the layer. Answers that can be switched are merged in from the choices.
 */
import type { AppConfig } from '@bridge/repositories/appConfig';
import type { Credentials } from '@bridge/repositories/auth';
import { type CastName, cast } from '../cast';
import { createChosenAnswers } from './answerChoices';
import type { SimulatedHost } from './createHost';

/**
 * Finds the cast member by username, then compares the password. An unknown name and a wrong
 * password raise the same error.
 */
const signIn = (host: SimulatedHost, { username, password }: Credentials) => {
  const name = (Object.keys(cast) as CastName[]).find((key) => cast[key].username === username);
  if (!name || cast[name].password !== password) throw new Error('Wrong credentials');
  host.signIn(name);
};

const pushAll = (host: SimulatedHost) => {
  // The layer asks for everything else on behalf of a customer in a market.
  const first = ['auth', 'appConfig'];
  // Leaves out the two that go first, so that no repository is pushed twice.
  const others = Object.keys(host.state.repositories).filter((key) => !first.includes(key));
  for (const repository of [...first, ...others]) host.pushStored(repository);
};

/** What the host does and answers unless a test fixed something else. Events that are not listed resolve with nothing. */
export const createAnswers = (host: SimulatedHost): Record<string, ((argument: never) => unknown) | undefined> => ({
  // The repositories are pushed before the customer is announced; keep this order, as the
  // announcement then follows the data it concerns.
  startListening: () => {
    pushAll(host);
    host.announceCustomer();
  },
  // Pushes one repository again on request, where startListening pushes them all.
  getRepository: ({ repository }: { repository: string }) => host.pushStored(repository),
  updateCountry: (entry: Partial<AppConfig>) => host.configure(entry),
  updateArtificialDelay: (artificialDelay: boolean) => host.configure({ artificialDelay }),
  updateSignIn: (credentials: Credentials) => signIn(host, credentials),
  updateSignOut: () => host.signOut(),
  updateRefreshAuthToken: () => host.refreshToken(),
  updatePlan: (plan: object) => host.push('plan', plan),

  ...createChosenAnswers(host),

  optInToLoyaltyProgram: () => host.push('loyaltyProgramState', { loyaltyProgramState: 'loyaltyUser' }),
  closeLoyaltyOptIn: () => host.unmount(),
  // The update gets a function from the old messages to the new ones; ids that match no message
  // change nothing.
  deleteSalesforceInboxMessages: (ids: string[]) =>
    host.updateInbox((messages) => messages.filter(({ id }) => !ids.includes(id))),
  readAllSalesforceInboxMessages: () =>
    host.updateInbox((messages) => messages.map((message) => ({ ...message, isRead: true }))),
});
