import { isCustomerAuth } from '@bridge/auth';
import { getRealCountryFromSystemCountry } from '@bridge/countries';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { AuthDataAccess } from '@bridge/repositories/auth';
import type { Attributes } from '@opentelemetry/api';

export const VITAL_ATTRIBUTES_KEYS = {
  SYSTEM_COUNTRY: 'application.system_country',
  COUNTRY: 'application.real_country',
  LOCALE: 'application.locale',
  CUSTOMER_UUID: 'application.customer.uuid',
  CUSTOMER_ID: 'application.customer.id',
} as const;

/** The running session's market, language and customer, as far as the host has told them by now. */
export const getBasicVitalAttributes = (): Attributes => {
  const { country, locale } = AppConfigDataAccess.queries.peekAppConfig() ?? {};
  const auth = AuthDataAccess.queries.peekAuth();
  const attributes: Attributes = {};

  if (country) {
    attributes[VITAL_ATTRIBUTES_KEYS.SYSTEM_COUNTRY] = country;
    attributes[VITAL_ATTRIBUTES_KEYS.COUNTRY] = getRealCountryFromSystemCountry(country);
  }
  if (locale) attributes[VITAL_ATTRIBUTES_KEYS.LOCALE] = locale;
  if (isCustomerAuth(auth) && auth.user_data?.id) attributes[VITAL_ATTRIBUTES_KEYS.CUSTOMER_UUID] = auth.user_data.id;
  return attributes;
};
