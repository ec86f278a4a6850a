import type { AppConfig } from '@bridge/repositories/appConfig';
import { getCastMember } from '../cast';
import { createHost, type HostOptions } from '../host/createHost';
import { fillInBrand, remoteContent } from '../host/remoteContent';

/** A customer brings a brand and a market along, unless others are named. */
const getMarket = (customer?: string) => {
  if (!customer) return {};
  const { brand, country, locale } = getCastMember(customer);
  return { brand, country, locale };
};

/** The host of one phone, with the company's remote content; `content` replaces entries of it. */
export const createPhoneHost = (options: HostOptions, content: Record<string, unknown> = {}) => {
  const host = createHost({ ...getMarket(options.customer), ...options });
  const { brand } = host.state.repositories.appConfig as AppConfig;
  Object.assign(host.content, fillInBrand({ ...remoteContent, ...content }, brand));
  return host;
};
