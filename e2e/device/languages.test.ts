import { readFileSync } from 'node:fs';
import { SystemCountry } from '../../bridge/countries';
import { words } from '../../libs/design-system/accessibility/useWords';
import type { Phone } from '../../simulator/device/openPhone';
import { listStops } from '../../simulator/device/screenReader';
import { expect, test } from './test';

const readTexts = (name: string) => {
  const namespaces: Record<string, Record<string, string>> = JSON.parse(
    readFileSync(`translations/${name}.json`, 'utf8'),
  );
  return Object.values(namespaces).flatMap((table) => Object.values(table));
};

/** The stand-in's own dishes have English tags. */
const german = new Set(['Calorie Smart', ...['ai-fallback/de', 'tovalo/de-DE'].flatMap(readTexts)]);
const english = new Set([...words, ...['ai-fallback/en', 'tovalo/en'].flatMap(readTexts)]);

const journeys: [root: string, ...steps: (string | RegExp)[]][] = [
  ['StoreStack', /Lemon Garlic Chicken/, 'Zutaten', 'back-button', 'cart-icon'],
  ['HomeStack'],
  ['ProfileStack'],
  ['SocialRecipeBridgeStack', /Lemon Garlic Chicken/],
];

for (const [root, ...steps] of journeys) {
  test(`whoever reads German hears no English in ${root}`, async ({ open, platform }) => {
    const phone = await open(root, { customer: 'german~ear', country: SystemCountry.DE });
    const hear = ({ getFront }: Phone) =>
      listStops(getFront(), platform).flatMap(({ node: { props }, heard }) => [
        ...heard,
        props.accessibilityHint,
        props.accessibilityValue?.text,
      ]);
    const heard = hear(phone);
    for (const step of steps) {
      await phone.press(step);
      heard.push(...hear(phone));
    }
    expect([...new Set(heard)].filter((text) => english.has(text) && !german.has(text))).toEqual([]);
  });
}
