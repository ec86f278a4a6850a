import { Brand } from '../brands';
import { Locale, SystemCountry } from '../countries';
import { APP_CONFIG_QUERY_KEY, AUTH_QUERY_KEY, PLAN_QUERY_KEY } from './keys';

type Fields = Record<string, unknown>;

const isText = (value: unknown): value is string => typeof value === 'string';
const isOneOf = (values: object, value: unknown) => Object.values(values).includes(value);
/** A time in milliseconds would make tokens last for good. */
const isInSeconds = (value: unknown) => typeof value === 'number' && value < 1e11;

/** By record, whether each field is as the host contract has it. */
const checks: Record<string, ((record: Fields) => Record<string, boolean>) | undefined> = {
  [APP_CONFIG_QUERY_KEY]: ({ baseUrl, country, locale, brand }) => ({
    baseUrl: isText(baseUrl) && !baseUrl.endsWith('/'),
    country: isOneOf(SystemCountry, country),
    locale: isOneOf(Locale, locale),
    brand: isOneOf(Brand, brand),
  }),
  [AUTH_QUERY_KEY]: ({ authToken, access_token }) => {
    const token = authToken as Fields | null | undefined;
    return {
      authToken: access_token === undefined,
      issued_at: !token || isInSeconds(token.issued_at),
      expires_in: !token || isInSeconds(token.expires_in),
    };
  },
  [PLAN_QUERY_KEY]: ({ planId, subscriptionId }) => {
    const hasNone = !(planId || subscriptionId);
    return { planId: hasNone || isText(planId), subscriptionId: hasNone || isText(subscriptionId) };
  },
};

/**
 * The fields that a host's engineer would search long for: the layer works on with the record as it is, and shows an
 * empty screen or a sign-in.
 */
export const findRecordFaults = (repository: string, record: object): string[] =>
  Object.entries(checks[repository]?.(record as Fields) ?? {}).flatMap(([field, isRight]) => (isRight ? [] : [field]));
