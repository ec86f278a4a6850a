/*
 * Fixes the shape of the app's analytics events and hands them to the host. The host contract
 * supplies the base types, which are narrowed here to a known tribe and a known list of
 * destinations. A caller can first ask which required keys a partial record holds, then pass the
 * finished event to the tracker object, which forwards it unchanged.
 */
import type { AnalyticsEvent as HostEvent, OpenScreenEvent, SnowplowAnalyticsEvent } from '@bridge/hostContract';
import { hostModule } from '@bridge/hostModule';

/** The business area that owns an event. */
export enum Tribe {
  AppFoundation = 'App Foundation',
  Wac = 'WAC',
  Engagement = 'Engagement',
  CustomerOrderManagement = 'Customer Order Management',
  Conversions = 'Conversions',
  Market = 'Market',
  Payments = 'Payments',
  Menu = 'Menu',
  CustomerBenefits = 'Customer Benefits',
  AdTech = 'Ad Tech',
  Communications = 'Communications',
  HabitBuilding = 'Habit Building',
  Culinary = 'Culinary',
  ShoppingExperience = 'Shopping Experience',
  RTEExpansion = 'RTE Expansion',
  ConsumerCore = 'Consumer Core',
}

/** The services that the host may hand an event to. */
export enum AnalyticsEventDestination {
  Adjust = 'Adjust',
  Firebase = 'Firebase',
  Statsig = 'Statsig',
}

export type {
  AnalyticsEntity,
  AnalyticsParameters,
  EventContextEntity,
  EventSpecificationsEntity,
  OpenScreenEvent,
  SnowplowAnalyticsEvent,
} from '@bridge/hostContract';

/** What names and classifies an event. Nothing is sent without all six. */
export type DefaultParams = HostEvent['defaultParams'] & { tribe: Tribe };

/**
 * The `satisfies` clause rejects a name that is no key of `DefaultParams`, but it does not notice
 * a key left out, so a new required key has to be added here by hand.
 */
export const DEFAULT_ANALYTICS_KEYS = [
  'eventName',
  'eventCategory',
  'eventAction',
  'eventLabel',
  'screenName',
  'tribe',
] as const satisfies readonly (keyof DefaultParams)[];

/** The required keys that the record holds with a value. */
export const getValidDefaultAnalyticsKeys = (params: Partial<DefaultParams> = {}) =>
  DEFAULT_ANALYTICS_KEYS.filter((key) => params[key] != null);

export type AnalyticsEvent = Omit<HostEvent, 'defaultParams'> & {
  defaultParams: DefaultParams;
  destinations?: AnalyticsEventDestination[];
};

/**
 * The host module is looked up at each call, not at import. What its method returns goes back to
 * the caller, who can await it.
 */
export const SharedModulesAnalyticsTracker = {
  trackAnalyticsEvent: (event: AnalyticsEvent) =>
    hostModule('SharedModulesAnalyticsTracker').trackAnalyticsEvent(event),
  trackOpenScreenEvent: (event: OpenScreenEvent) =>
    hostModule('SharedModulesAnalyticsTracker').trackOpenScreenEvent(event),
  trackSnowplowAnalyticsEvent: (event: SnowplowAnalyticsEvent) =>
    hostModule('SharedModulesAnalyticsTracker').trackSnowplowAnalyticsEvent(event),
};
