/*
 * Turns each edit into a partial change of the phone's parameters and hands it up through
 * `onChoose`; the result comes back as `choices`. Brand, market and language hang together: a new
 * brand brings its first market, a new market its first language, and a new customer all three.
 * Apart from the error for unreadable parameters, the panel keeps no state.
 */
import { Brand } from '@bridge/brands';
import { getRealCountryFromSystemCountry, Locale, SystemCountry } from '@bridge/countries';
import { useState } from 'react';
import { cast, getCastMember } from '../cast';
import { getLocales, getMarkets } from '../host/countryList';
import type { PhoneParameters } from '../phone/parameters';
import { getRootProps, openRoot } from '../phone/rootOpenings';
import { Select } from './Select';

interface Props {
  choices: PhoneParameters;
  /**
   * Until a phone has reported itself, `Page` passes just the chosen root.
   */
  roots: readonly string[];
  onChoose: (change: Partial<PhoneParameters>) => void;
}

/** A pseudo code says nothing without its country. */
const marketNames = Object.fromEntries(
  Object.values(SystemCountry).map((market) => {
    const country = getRealCountryFromSystemCountry(market);
    // A market that is its own country shows its code alone; another shows the real country in
    // brackets after it.
    return [market, market === country ? market : `${market} (${country})`];
  }),
);

/** What the host decides before a root is mounted. */
export const HostPanel = ({ choices, roots, onChoose }: Props) => {
  const [propsError, setPropsError] = useState('');
  // An explicit choice wins over the customer's own value, and that over the default. A key
  // present in `choices` as `undefined` hides the customer's value, so the default applies.
  const {
    brand = Brand.tovalo,
    country = SystemCountry.US,
    locale = Locale.enUS,
    customer = '',
  } = { ...(choices.customer && getCastMember(choices.customer)), ...choices };

  // Also the key of the input below, which is uncontrolled: another text mounts a new field, where
  // a changed `defaultValue` alone would leave the old text standing.
  const propsText = JSON.stringify({ ...getRootProps(choices.root, brand), ...choices.props });

  const chooseMarket = (market: SystemCountry, change: Partial<PhoneParameters> = {}) =>
    onChoose({ ...change, country: market, locale: getLocales(market)[0] });

  const chooseCustomer = (name: string) => {
    // Signing out keeps the explicit choices. Where none were made, the customer's values go with
    // the customer and the defaults apply.
    const { brand, country, locale } = name ? getCastMember(name) : choices;
    onChoose({ customer: name || undefined, brand, country, locale });
  };

  const chooseRoot = (root: string) =>
    onChoose({ props: undefined, ...openRoot(root, { brand, customer: customer || undefined }) });

  const hand = (text: string) => {
    // Leaving the field unedited must not turn the root's defaults into explicit parameters.
    if (text === propsText) return;
    try {
      onChoose({ props: JSON.parse(text) });
      setPropsError('');
    } catch (error) {
      setPropsError(String(error));
    }
  };

  return (
    <fieldset>
      <legend>Host</legend>
      <Select label="Root" value={choices.root} options={roots} onChange={chooseRoot} />
      <label>
        Parameters (JSON)
        <input key={propsText} defaultValue={propsText} onBlur={({ target }) => hand(target.value)} />
      </label>
      {propsError && <p role="alert">{propsError}</p>}
      <Select
        label="Brand"
        value={brand}
        options={Object.values(Brand)}
        onChange={(next) => chooseMarket(getMarkets(next)[0] as SystemCountry, { brand: next })}
      />
      <Select
        label="Market"
        value={country}
        options={getMarkets(brand)}
        names={marketNames}
        onChange={(next) => chooseMarket(next)}
      />
      <Select
        label="Language"
        value={locale}
        options={getLocales(country)}
        onChange={(next) => onChoose({ locale: next })}
      />
      <Select
        label="Customer"
        value={customer}
        options={['', ...Object.keys(cast)]}
        names={{ '': 'signed out' }}
        onChange={chooseCustomer}
      />
      <label>
        Opened by the link
        <input
          defaultValue={choices.link}
          placeholder="store?week=…"
          onBlur={({ target }) =>
            target.value !== (choices.link ?? '') && onChoose({ link: target.value || undefined })
          }
        />
      </label>
    </fieldset>
  );
};
