import type { Auth } from '@bridge/auth';
import { Brand } from '@bridge/brands';
import { Locale, SystemCountry } from '@bridge/countries';

/** What kind of life a customer leads with the company; the gateway derives its data from it. */
export type CustomerKind = 'active' | 'cancelled' | 'programme' | 'sisterBrand' | 'new';

export interface CastMember {
  kind: CustomerKind;
  id: string;
  username: string;
  password: string;
  firstName: string;
  lastName: string;
  brand: Brand;
  country: SystemCountry;
  locale: Locale;
  planId: string;
  subscriptionId: string;
  /** What the customer has besides the main plan: a second box, supplements of the sister brand, or what was cancelled before. */
  otherPlan?: 'MEALKIT' | 'VMS' | 'PROG_WEIGHTLOSS' | 'RTE';
}

const member = (
  number: number,
  firstName: string,
  lastName: string,
  kind: CustomerKind,
  [brand, country, locale]: [Brand, SystemCountry, Locale],
): CastMember => ({
  kind,
  id: `5f0c7a1e-3b52-4d19-9c64-0000000000${number}`,
  username: `${firstName.toLowerCase()}@example.com`,
  password: 'dinner',
  firstName,
  lastName,
  brand,
  country,
  locale,
  planId: `b7d1c2f0-86aa-4e03-a1f7-0000000000${number}`,
  subscriptionId: `43215${number}`,
});

const tovaloUS: [Brand, SystemCountry, Locale] = [Brand.tovalo, SystemCountry.US, Locale.enUS];
const korvaneUS: [Brand, SystemCountry, Locale] = [Brand.korvane, SystemCountry.XA, Locale.enUS];

/** The customers that the simulated host can sign in, by the name that tests and addresses use. */
export const cast = {
  active: member(11, 'Alma', 'Reyes', 'active', tovaloUS),
  cancelled: member(12, 'Carl', 'Duarte', 'cancelled', tovaloUS),
  new: member(13, 'Nora', 'Whitfield', 'new', tovaloUS),
  twoPlans: { ...member(14, 'Tessa', 'Lund', 'active', tovaloUS), otherPlan: 'MEALKIT' },
  readyToEat: member(21, 'Rhea', 'Sandoval', 'active', korvaneUS),
  readyToEatCancelled: member(22, 'Ruben', 'Castell', 'cancelled', korvaneUS),
  programme: member(23, 'Paula', 'Okafor', 'programme', korvaneUS),
  sisterBrand: { ...member(24, 'Simon', 'Lindqvist', 'sisterBrand', korvaneUS), otherPlan: 'VMS' },
  programmeAndSisterBrand: { ...member(25, 'Petra', 'Solberg', 'programme', korvaneUS), otherPlan: 'VMS' },
  formerProgramme: { ...member(26, 'Felix', 'Amaro', 'active', korvaneUS), otherPlan: 'PROG_WEIGHTLOSS' },
  formerPlan: { ...member(27, 'Chiara', 'Bellini', 'active', korvaneUS), otherPlan: 'RTE' },
  cancelledWithSupplements: { ...member(28, 'Samir', 'Haddad', 'cancelled', korvaneUS), otherPlan: 'VMS' },
  german: member(31, 'Greta', 'Brandt', 'active', [Brand.tovalo, SystemCountry.DE, Locale.deDE]),
  simbrel: member(32, 'Silas', 'Monroe', 'active', [Brand.simbrel, SystemCountry.XC, Locale.enUS]),
  pellatra: member(33, 'Priya', 'Nair', 'active', [Brand.pellatra, SystemCountry.XE, Locale.enUS]),
  dunmoric: member(34, 'Denis', 'Tremblay', 'active', [Brand.dunmoric, SystemCountry.XB, Locale.enCA]),
  ambrivo: member(35, 'Ada', 'Fielding', 'active', [Brand.ambrivo, SystemCountry.XN, Locale.enAU]),
  brannoc: member(36, 'Bruno', 'Keane', 'active', [Brand.brannoc, SystemCountry.XO, Locale.enUS]),
  wendrillo: member(37, 'Wanda', 'Sutter', 'active', [Brand.wendrillo, SystemCountry.XQ, Locale.enUS]),
} satisfies Record<string, CastMember>;

export type CastName = keyof typeof cast;

/** The number under which the older services know a customer. */
export const getCustomerNumber = ({ subscriptionId }: CastMember) => 9_000_000 + Number(subscriptionId);

/**
 * Finds a customer by key: a name of the cast, optionally followed by "~" and any text. "active~cart-test" is a fresh
 * copy of "active" with a store of its own, so that tests run side by side.
 */
export const getCastMember = (customerKey: string): CastMember => {
  const name = customerKey.split('~', 1)[0] ?? '';
  if (isCastName(name)) return cast[name];
  throw new Error(`Nobody is called "${name}". The cast: ${Object.keys(cast).join(', ')}`);
};

const isCastName = (name: string): name is CastName => Object.hasOwn(cast, name);

const MARK = 'simulated';
const HOUR = 3600;
let issued = 0;

/**
 * The record that the host pushes after a sign-in or a refresh. Every call gives a token of its own, so that a renewed
 * one can be told from the one before; `age` makes it that many seconds old.
 */
export const issueAuth = (customerKey: string, { age = 0, lifetime = HOUR } = {}): Auth => {
  const { id, username } = getCastMember(customerKey);
  const issuedAt = Math.floor(Date.now() / 1000) - age;
  issued += 1;
  return {
    access_token: [MARK, encodeURIComponent(customerKey).replaceAll('.', '%2E'), issuedAt + lifetime, issued].join('.'),
    token_type: 'Bearer',
    refresh_token: `${MARK}-refresh-${issued}`,
    issued_at: issuedAt,
    expires_in: lifetime,
    refresh_expires_in: 30 * 24 * HOUR,
    user_data: { id, username },
  };
};

/** Whose token it is and until when (seconds since 1970) it may be used; nothing for a text that is no such token. */
export const readToken = (token: string): { customerKey: string; expiresAt: number } | undefined => {
  const [mark, encodedKey = '', expiry] = token.split('.');
  const expiresAt = Number(expiry);
  if (mark !== MARK || !expiresAt) return undefined;
  try {
    const customerKey = decodeURIComponent(encodedKey);
    getCastMember(customerKey);
    return { customerKey, expiresAt };
  } catch {
    return undefined;
  }
};
