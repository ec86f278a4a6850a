/**
 * Opens a root in the bundle that phones load (`node tools/device.mjs` builds it), takes steps there in their order, and
 * prints what is wrong and what it shows:
 *
 *   npx tsx simulator/device/open.ts StoreStack --platform android 'press ^Add$' 'leave 60' 'press cart-icon'
 */
import { parseArgs } from 'node:util';
import { Brand } from '@bridge/brands';
import { getCastMember } from '../cast';
import { gatewayControls } from '../gateway/controls';
import { openRoot } from '../phone/rootOpenings';
import type { Platform } from './models';
import { openPhone, type Phone } from './openPhone';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    platform: { type: 'string', default: 'ios' },
    brand: { type: 'string' },
    customer: { type: 'string' },
    country: { type: 'string' },
    locale: { type: 'string' },
    link: { type: 'string' },
    // JSON
    props: { type: 'string' },
    // Milliseconds that every answer of the gateway takes.
    delay: { type: 'string' },
    // A built-in that stays, though phones lack it: Array.prototype.toSorted
    keep: { type: 'string', multiple: true },
    // Prints which components each step draws: a line for each change of the screen.
    count: { type: 'boolean' },
  },
});

type Step = (phone: Phone, first: string, second: string) => unknown;

const letHost =
  (act: (host: Phone['host'], value: string) => void): Step =>
  (phone, value) => {
    act(phone.host, value);
    return phone.pass(0);
  };

const steps: Record<string, Step> = {
  /** Presses the first button whose name or test id has this pattern. */
  press: (phone, ...pattern) => phone.press(new RegExp(pattern.join(' ').trim())),
  /** Sends the app to the background, and takes it back after these seconds. */
  leave: (phone, seconds) => phone.leave(Number(seconds) * 1000),
  wait: (phone, seconds) => phone.pass(Number(seconds) * 1000),
  /** Lets the answers to an operation or a path take these seconds from now on. */
  slow: (phone, request, seconds) => phone.slow(request, Number(seconds) * 1000),
  /** Lets the next request of an operation or a path fail. */
  fail: (_, request) => gatewayControls.failOnce(request),
  /** The host signs somebody in or out, forwards a link, or never answers an event from now on. */
  'sign-in': letHost((host, customer) => host.signIn(customer)),
  'sign-out': letHost((host) => host.signOut()),
  link: letHost((host, url) => host.emit('executeDeeplink', { url })),
  silence: letHost((host, event) => host.silence(event)),
};

const print = (title: string, entries: Iterable<string>) => console.log(`\n${title}:`, [...entries].join(' | '));

/** "5: View×4 Text" */
const countNames = (names: string[]) => {
  const counts = new Map<string, number>();
  for (const name of names) counts.set(name, (counts.get(name) ?? 0) + 1);
  const sorted = [...counts].sort(([, first], [, second]) => second - first);
  return `${names.length}: ${sorted.map(([name, times]) => (times > 1 ? `${name}×${times}` : name)).join(' ')}`;
};

const main = async () => {
  const [root = 'StoreStack', ...orders] = positionals;
  const { platform, brand, customer, props, delay, count, ...given } = values;
  const commits: string[][] = [];
  const printDrawn = (step: string) => {
    if (count) console.log([`\n${step}:`, ...commits.map(countNames)].join('\n  '));
    commits.length = 0;
  };
  const phone = await openPhone({
    ...openRoot(root, {
      brand: (brand as Brand) ?? (customer ? getCastMember(customer).brand : Brand.tovalo),
      customer,
    }),
    ...(given as object),
    platform: platform as Platform,
    props: props && JSON.parse(props),
    delay: delay ? Number(delay) : undefined,
    onCommit: count ? (components) => commits.push(components) : undefined,
  });
  printDrawn('opened');
  for (const order of orders) {
    const [name = '', ...rest] = order.split(' ');
    const step = steps[name];
    if (!step) throw new Error(`Unknown step ${name}; known are ${Object.keys(steps).join(', ')}`);
    await step(phone, ...(rest as [string, string]));
    printDrawn(order);
  }
  print('Faults', phone.faults);
  print('Texts', phone.getTexts());
  print(
    'Buttons',
    phone.getButtons().map(({ name, testID }) => `${name}${testID && ` (${testID})`}`),
  );
  print('Pictures and pages', phone.getSources());
  print('Said', phone.said);
  print(
    'Events',
    phone.host.events.map(({ name, argument }) => `${name} ${JSON.stringify(argument ?? '')}`),
  );
  process.exit(phone.faults.size > 0 ? 1 : 0);
};

void main();
