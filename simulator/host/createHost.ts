import { Brand } from '@bridge/brands';
import { Locale, SystemCountry } from '@bridge/countries';
import type { EventArgument, HostEvents } from '@bridge/hostContract';
import { maskSecrets } from '@bridge/maskSecrets';
import type { AppConfig } from '@bridge/repositories/appConfig';
import type { InboxMessage } from '@bridge/repositories/inbox';
import { getCastMember, getCustomerNumber, issueAuth } from '../cast';
import { getLoyaltyProgramState } from '../loyaltyStandings';
import { inboxMessages } from './inboxMessages';
import { createLocalStorageModule, createMemoryStorage, type Storage } from './storage';

export interface HostEvent {
  name: string;
  argument?: EventArgument;
}

export interface HostOptions extends Partial<AppConfig> {
  /** Left out for a guest. */
  customer?: string;
  /** The link that opened the app. */
  link?: string;
  storage?: Storage;
  /** What must be done before a configuration is published: a browser loads the texts of its language first. */
  beforeConfig?: (config: AppConfig) => Promise<void>;
  /** Takes the mounted root away, as the host does when a flow reports its end. */
  unmount?: () => void;
  restart?: () => void;
}

const defaults: AppConfig = {
  baseUrl: 'http://gateway.test',
  country: SystemCountry.US,
  locale: Locale.enUS,
  artificialDelay: false,
  brand: Brand.tovalo,
};

const customerRecords = (customer?: string) => {
  if (!customer) {
    return {
      auth: {},
      plan: {},
      loyaltyProgramState: { loyaltyProgramState: 'notEligible' },
      inboxSalesforce: { messages: [] },
    };
  }
  const { planId, subscriptionId, kind } = getCastMember(customer);
  return {
    auth: { authToken: issueAuth(customer) },
    plan: { planId, subscriptionId },
    loyaltyProgramState: { loyaltyProgramState: getLoyaltyProgramState(kind) },
    inboxSalesforce: { messages: inboxMessages },
  };
};

/** What the native host knows and decides. `modules.ts` is the side of it that the layer sees. */
export const createHost = (options: HostOptions = {}) => {
  const { customer, link, storage = createMemoryStorage(), beforeConfig, unmount, restart, ...config } = options;
  const watchers = new Set<() => void>();

  const createState = () => ({
    customer,
    sharedUrls: [] as string[],
    repositories: {
      ...customerRecords(customer),
      appConfig: { ...defaults, ...config },
      navigationBar: { lastShowRequestTimestamp: 0 },
      loyaltyBanner: { bannerType: 'noBanner' },
    } as Record<string, object>,
  });
  const state = createState();

  /** The token first: everything else is read on its behalf. */
  const pushCustomer = (key?: string) => {
    for (const [repository, record] of Object.entries(customerRecords(key))) host.push(repository, record);
  };

  const host = {
    /** What the layer sent, in order; passwords and tokens are masked. */
    events: [] as HostEvent[],
    /** What the layer handed to the host's trackers. */
    tracked: [] as HostEvent[],
    /** What the layer asked of the messaging SDK. */
    messaging: [] as HostEvent[],
    /** Feature flags and remote content by key. */
    flags: {} as Record<string, boolean>,
    content: {} as Record<string, unknown>,
    /** By event, the name of its answer in `answerChoices`. */
    chosenAnswers: {} as Record<string, string>,
    answers: new Map<string, unknown>(),
    storage: createLocalStorageModule(storage),
    link,
    state,

    record: (list: HostEvent[], name: string, argument?: object) => {
      list.push(maskSecrets(argument === undefined ? { name } : { name, argument: { ...argument } }));
      host.tellWatchers();
    },
    /** Calls back whenever the host's records or lists change. */
    watch: (watcher: () => void) => {
      watchers.add(watcher);
      return () => watchers.delete(watcher);
    },
    tellWatchers: () => {
      for (const watcher of watchers) watcher();
    },

    /** The way to the layer, which stands beside the host or in an engine of its own. */
    deliver: (_event: string, _argument?: unknown) => {},
    /** The host's own way to the gateway. */
    fetch: (url: string, request: RequestInit) => fetch(url, request),
    emit: <Name extends keyof HostEvents>(event: Name, argument?: HostEvents[Name]) => host.deliver(event, argument),
    /** Keeps the record and pushes it, as the host does whenever one of its records changes. */
    push: (repository: string, record: object) => {
      state.repositories[repository] = record;
      host.pushStored(repository);
      host.tellWatchers();
    },
    pushStored: (repository: string) => {
      const record = state.repositories[repository];
      if (record) host.emit('setRepository', { repository, data: JSON.stringify(record) });
    },

    /** Chooses one of an event's entries in `answerChoices`. */
    chooseAnswer: (event: string, name: string) => {
      host.chosenAnswers[event] = name;
    },
    /** Fixes the answer of an event; a function gets the event's argument and may throw or never settle. */
    answer: (event: string, answer: unknown) => void host.answers.set(event, answer),
    silence: (event: string) => host.answer(event, () => new Promise(() => undefined)),

    configure: async (change: Partial<AppConfig>) => {
      const next = { ...(state.repositories.appConfig as AppConfig), ...change };
      await beforeConfig?.(next);
      host.push('appConfig', next);
    },
    signIn: (key: string) => {
      state.customer = key;
      pushCustomer(key);
      host.announceCustomer();
    },
    /** Once the layer has the customer's token, it may connect the customer to the company's messaging. */
    announceCustomer: () => {
      if (!state.customer) return;
      const member = getCastMember(state.customer);
      host.emit('setupCrmProviders', { customer_id: String(getCustomerNumber(member)), country: member.country });
    },
    signOut: () => {
      state.customer = undefined;
      pushCustomer();
    },
    refreshToken: () => {
      if (!state.customer) throw new Error('Nobody is signed in');
      host.push('auth', { authToken: issueAuth(state.customer) });
    },
    updateInbox: (change: (messages: InboxMessage[]) => InboxMessage[]) => {
      const { messages } = state.repositories.inboxSalesforce as { messages: InboxMessage[] };
      host.push('inboxSalesforce', { messages: change(messages) });
    },
    /** The customer chose this app in another one's sharing menu. */
    shareUrl: (url: string) => {
      state.sharedUrls = [...state.sharedUrls, url];
      host.emit('sharedUrlsChanged');
    },
    /** As it was created, but for its storage: that outlives a launch. */
    reset: () => {
      Object.assign(state, createState());
      Object.assign(host, { flags: {}, content: {}, chosenAnswers: {}, link });
      host.answers.clear();
      host.events.length = 0;
      host.tracked.length = 0;
      host.messaging.length = 0;
    },
    unmount: () => unmount?.(),
    restart: () => restart?.(),
  };
  return host;
};

export type SimulatedHost = ReturnType<typeof createHost>;
