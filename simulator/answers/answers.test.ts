/*
 * Opens real screens against the simulated gateway, first without a fault and then once for each
 * fault in turn, and expects none to crash or show meaningless text. The faultless opening also
 * yields the list of operations and paths that the screen asked for, and listFaults derives the
 * faults from it. The normal run empties many fields together to stay short; the whole run takes
 * them one by one and adds errors and failing paths.
 */
import { getCastMember } from '../cast';
import type { Fault } from '../gateway/faults';
import { fillInBrand, remoteContent } from '../host/remoteContent';
import { host } from '../testing/host';
import { findFaults, type Opening } from './findFaults';
import { listNullableFields } from './listNullableFields';

/** With this setting each field is left out alone, with and without an error, and each path fails: a thousand openings. */
const isWhole = Boolean(process.env.EVERY_FIELD);

const deliveryId = '2027-W02';
const { planId } = getCastMember('active');
const meal = { productId: `lemon-garlic-chicken.${deliveryId}`, deliveryId };

/**
 * After the name and the text that must appear, the rest of each row is passed to renderRoot as
 * its arguments.
 */
const openings: [name: string, shows: string, ...opening: Opening][] = [
  ['store', 'Lemon Garlic Chicken', 'StoreStack', { customer: 'active' }],
  [
    'details',
    'Lemon Garlic Chicken',
    'StoreStack',
    { customer: 'active', props: { initialRouteName: 'ProductDetails', ProductDetails: meal } },
  ],
  [
    'cart',
    'Lemon Garlic Chicken',
    'StoreStack',
    { customer: 'active', props: { initialRouteName: 'Cart', Cart: { planId, deliveryId } } },
  ],
  ['home', 'Breakfast, sorted', 'HomeStack', { customer: 'active' }],
  ['home of ready meals', 'Lemon Garlic Chicken', 'HomeStack', { customer: 'readyToEat' }],
];

/** Fields that don't hide each other: those that lie equally deep, counted in fields that may be missing themselves. */
const groupByDepth = (fields: string[]) => {
  // Emptying a parent would hide whether its children are handled, so they go in separate groups.
  // "customer", "customer.plans" and "menu" have depths 0, 1 and 0, which gives [customer, menu]
  // and [customer.plans]. The dot in the comparison keeps "plan" from counting as a parent of
  // "plans".
  const groups: string[][] = [];
  for (const field of fields) {
    const depth = fields.filter((other) => field.startsWith(`${other}.`)).length;
    groups[depth] = [...(groups[depth] ?? []), field];
  }
  return groups;
};

const listFaults = (asked: string): Fault[] => {
  // A leading slash marks a path rather than a GraphQL operation; it has no schema to take fields
  // from, so it is tried only in the whole run.
  if (asked.startsWith('/')) return isWhole ? [{ body: 'null' }, { status: 500 }] : [];
  const fields = listNullableFields(asked);
  if (!isWhole) return groupByDepth(fields).map((emptyFields) => ({ emptyFields }));
  return fields.flatMap((field) => [
    { emptyFields: [field] },
    { emptyFields: [field], graphqlError: 'Simulated failure' },
  ]);
};

beforeEach(() => {
  // "error" is missing here because findFaults listens to it itself to detect crashes.
  for (const level of ['debug', 'info', 'log', 'warn'] as const) {
    jest.spyOn(console, level).mockImplementation(() => undefined);
  }
});

it.each(openings)(
  '%s: opens whatever the gateway leaves out',
  async (name, shows, ...opening) => {
    const open = (match?: string, fault?: Fault) => {
      // The content object is shared between openings, so its values are put back before each one.
      Object.assign(host.content, fillInBrand(remoteContent, 'tovalo'));
      return findFaults(opening, match, fault);
    };
    // Must be free of faults, or the later findings couldn't be put down to the gateway's answers.
    const { texts, asked, faults } = await open();
    expect(texts).toContain(shows);
    expect(faults).toEqual([]);

    const started = Date.now();
    let count = 0;
    const check = async (match: string, fault: Fault): Promise<string[]> => {
      count += 1;
      // When a group fails, its fields are tried singly to name the culprit. If none fails alone,
      // it takes several together, and the whole fault is reported instead.
      const result = await open(match, fault);
      if (result.faults.length === 0) return [];
      const alone: string[] = [];
      // Names the field of many.
      for (const field of isWhole ? [] : (fault.emptyFields ?? [])) {
        alone.push(...(await open(match, { emptyFields: [field] })).faults.map((text) => `${match} ${field}: ${text}`));
      }
      return alone.length > 0 ? alone : [`${match} ${JSON.stringify(fault)}: ${result.faults.join('; ')}`];
    };

    const found: string[] = [];
    // One opening at a time, since all of them use the same host, gateway controls and console.
    for (const match of asked) for (const fault of listFaults(match)) found.push(...(await check(match, fault)));
    if (isWhole) process.stdout.write(`${name}: ${count} openings, ${Math.round((Date.now() - started) / 1000)} s\n`);
    expect(found).toEqual([]);
  },
  isWhole ? 3_600_000 : 600_000,
);
