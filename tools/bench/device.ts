// What a phone works until a screen is of use: counted, not timed, so that the figures are the same on every machine and in
// every run. `npx tsx tools/bench/device.ts` measures the bundle of the last `node tools/device.mjs`.
import { Session } from 'node:inspector';
import { openPhone } from '../../simulator/device/openPhone';
import { getCustomer } from '../../simulator/gateway/customers';
import { findNextEditable } from '../../simulator/gateway/deliveries';
import type { PhoneParameters } from '../../simulator/phone/parameters';

interface Start extends Pick<PhoneParameters, 'root' | 'customer' | 'props'> {
  /** The first that a customer came for. */
  text: RegExp;
}

const starts: Record<string, Start> = {
  store: { root: 'StoreStack', customer: 'active', text: /^Lemon Garlic Chicken$/ },
  cart: {
    root: 'StoreStack',
    customer: 'active',
    props: { initialRouteName: 'Cart', Cart: { deliveryId: findNextEditable(getCustomer('active'))?.week } },
    text: /^Lemon Garlic Chicken$/,
  },
  'meal-kit home': { root: 'HomeStack', customer: 'active', text: /^Breakfast, sorted$/ },
  'ready-to-eat home': { root: 'HomeStack', customer: 'readyToEat', text: /^Lemon Garlic Chicken$/ },
};

interface Range {
  startOffset: number;
  endOffset: number;
  count: number;
}

/** How much source the engine went through: each range as often as it ran, without the ranges within it. */
const sumWork = (ranges: Range[]) => {
  let work = 0;
  const open: Range[] = [];
  // From the outside to the inside: a function stands within the one that made it.
  ranges.sort((first, second) => first.startOffset - second.startOffset || second.endOffset - first.endOffset);
  for (const range of ranges) {
    const length = range.endOffset - range.startOffset;
    work += range.count * length;
    while (open.length > 0 && (open.at(-1) as Range).endOffset <= range.startOffset) open.pop();
    work -= (open.at(-1)?.count ?? 0) * length;
    open.push(range);
  }
  return work;
};

const session = new Session();
session.connect();
session.post('Profiler.enable');
session.post('Profiler.startPreciseCoverage', { callCount: true, detailed: true });

/** Answers at once, since it is the same process. */
const takeWork = () => {
  let work = 0;
  session.post('Profiler.takePreciseCoverage', (_, { result }) => {
    const bundle = result.find(({ url }) => url.endsWith('/ios.js'));
    work = sumWork((bundle?.functions ?? []).flatMap(({ ranges }) => ranges));
  });
  return work;
};

const measure = async ({ text, ...opening }: Start) => {
  takeWork();
  let work: number | undefined;
  await openPhone({
    ...opening,
    platform: 'ios',
    onDraw: (screen) => {
      if (!work && screen.getTexts().some((shown) => text.test(shown))) work = takeWork();
    },
  });
  if (!work) throw new Error(`${opening.root} never shows ${text}`);
  return work;
};

const main = async () => {
  const smallest = await measure({ root: 'TestPlaygroundStack', customer: 'active', text: /^Username is/ });
  for (const [name, start] of Object.entries(starts)) {
    const ratio = (await measure(start)) / smallest;
    console.log(`a phone's work until the ${name} shows its first useful text / smallest root: ${ratio.toFixed(2)}`);
  }
  console.log('(This count rates small functions about twice too high.)');
  process.exit();
};

void main();
