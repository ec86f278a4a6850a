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

export type AnalyticsParameters = Record<string, unknown>;

/** What names and classifies an event. Nothing is sent without all six. */
export type DefaultParams = {
  eventName: string;
  eventCategory: string;
  eventAction: string;
  eventLabel: string;
  screenName: string;
  tribe: Tribe;
};

export type AnalyticsEvent = {
  defaultParams: DefaultParams;
  destinations?: AnalyticsEventDestination[];
  parameters: AnalyticsParameters;
};

export type OpenScreenEvent = { screenName: string; parameters: AnalyticsParameters };

export type EventContextEntity = {
  isEcommerce?: unknown;
  priority?: unknown;
  actionType?: unknown;
  action?: unknown;
  screenName?: unknown;
  legacyEvent?: unknown;
  uiElementType?: unknown;
  uiElementName?: unknown;
  subflow?: unknown;
};

export type EventSpecificationsEntity = {
  id?: unknown;
  name?: unknown;
  dataProductId?: unknown;
  dataProductName?: unknown;
  dataProductDomain?: unknown;
};

export type AnalyticsEntity = { schema: string; params: AnalyticsParameters };

export type SnowplowAnalyticsEvent = {
  schema: string;
  eventContextEntity: EventContextEntity;
  entities: AnalyticsEntity[];
  eventSpecificationsEntity: EventSpecificationsEntity;
  parameters: AnalyticsParameters;
};

export const SharedModulesAnalyticsTracker = {
  trackAnalyticsEvent: (event: AnalyticsEvent) =>
    hostModule('SharedModulesAnalyticsTracker').trackAnalyticsEvent(event),
  trackOpenScreenEvent: (event: OpenScreenEvent) =>
    hostModule('SharedModulesAnalyticsTracker').trackOpenScreenEvent(event),
  trackSnowplowAnalyticsEvent: (event: SnowplowAnalyticsEvent) =>
    hostModule('SharedModulesAnalyticsTracker').trackSnowplowAnalyticsEvent(event),
};
