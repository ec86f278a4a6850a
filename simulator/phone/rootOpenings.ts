import type { Brand } from '@bridge/brands';
import type { HostEvents } from '@bridge/hostContract';
import { type CastName, type CustomerKind, cast, getCastMember } from '../cast';
import { getCountryList } from '../host/countryList';
import { getLoyaltyOffer } from '../loyaltyStandings';
import type { PhoneParameters } from './parameters';

interface RootOpening {
  /** The kinds of customers that the root is for. An empty list: guests. Left out: everybody who is signed in. */
  kinds?: readonly CustomerKind[];
  /** What the host hands over. */
  getProps?: (brand: Brand) => Record<string, unknown>;
  /** The event at which the root shows itself. */
  event?: 'openKorvaneFormPopUp' & keyof HostEvents;
}

const getMarketList = (brand: Brand) => ({ CountrySelection: { countryList: getCountryList(brand) } });

/** How a host opens each root: the simulator's list and the browser tests do the same. */
export const rootOpenings: Record<string, RootOpening> = {
  CommsStack: { getProps: () => ({ initialRouteName: 'NotificationsOptIn' }) },
  CookingModeStack: {},
  HomeStack: {},
  KorvaneFormPopUpView: { kinds: ['sisterBrand'], event: 'openKorvaneFormPopUp' },
  LoyaltyProgramStack: {
    kinds: ['new', 'sisterBrand'],
    getProps: (brand) => ({ LoyaltyOptIn: getLoyaltyOffer(brand) }),
  },
  OnboardingStack: {
    kinds: [],
    getProps: (brand) => ({ initialRouteName: 'WelcomeCarousel', ...getMarketList(brand) }),
  },
  ProductCardVariantsStack: {},
  ProfileStack: { getProps: getMarketList },
  ProgramsStack: { kinds: ['programme'] },
  RedeemPromoCodeView: {},
  SnapOnboardingStack: {},
  SocialRecipeBridgeStack: {},
  StoreStack: {},
  TestPlaygroundStack: {},
};

export const getRootProps = (root: string, brand: Brand) => rootOpenings[root]?.getProps?.(brand) ?? {};

const fits = (root: string, customer?: string) => {
  const { kinds } = rootOpenings[root] ?? {};
  if (!customer) return kinds?.length === 0;
  return kinds?.includes(getCastMember(customer).kind) ?? true;
};

/** The root for the customer who is there, if it is for them; else for one of the cast, of the same brand if possible. */
export const openRoot = (root: string, current: { brand: Brand; customer?: string }): PhoneParameters => {
  if (fits(root, current.customer)) return { root, ...current };
  const fitting = (Object.keys(cast) as CastName[]).filter((name) => fits(root, name));
  const customer = fitting.find((name) => cast[name].brand === current.brand) ?? fitting[0];
  if (!customer) return { root, brand: current.brand, customer };
  const { brand, country, locale } = cast[customer];
  return { root, customer, brand, country, locale };
};
