import type { Platform } from '../device/models';
import type { HostOptions } from '../host/createHost';

/** What the address of a phone says: which root fills it, and what the host knows and decides. */
export interface PhoneParameters extends Pick<HostOptions, 'brand' | 'country' | 'locale' | 'customer' | 'link'> {
  root: string;
  /** Handed to the root as the host would. */
  props?: Record<string, unknown>;
  /** Starts an end-to-end run, which answers from fixed sets, under the name of its test. */
  testName?: string;
  /** Whose bars lie over the screen: those of a phone with a notch, unless it is Android's. */
  edges?: Platform;
  /** How much larger than normal the customer has made all texts: "2" is the most. */
  textSize?: string;
}

const plain = ['brand', 'country', 'locale', 'customer', 'link', 'testName', 'edges', 'textSize'] as const;

export const readParameters = (search: string): PhoneParameters => {
  const query = new URLSearchParams(search);
  const given = plain.flatMap((name) => (query.get(name) ? [[name, query.get(name)]] : []));
  const props = query.get('props');
  return { root: query.get('root') ?? '', ...Object.fromEntries(given), ...(props && { props: JSON.parse(props) }) };
};

export const writeParameters = ({ props, ...rest }: PhoneParameters): string => {
  const query = new URLSearchParams();
  for (const [name, value] of Object.entries(rest)) if (value) query.set(name, String(value));
  if (props && Object.keys(props).length > 0) query.set('props', JSON.stringify(props));
  return `?${query}`;
};
