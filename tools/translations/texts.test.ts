import { readdirSync, readFileSync } from 'node:fs';
import { Brand, BrandCategory } from '@bridge/brands';
import { Locale } from '@bridge/countries';
import { isInCategory } from '@libs/brand-variants/brandCategoryMap';
import { words } from '@libs/design-system/accessibility/useWords';
import { requireTranslations } from '@libs/i18n/generated/requireTranslations';
import { PLACEHOLDER } from '@libs/i18n/placeholder';
import { FileSystemResourceLoader } from '@libs/i18n/resourceLoader';
import type { Namespaces, TranslationTable } from '@libs/i18n/resources';

const sources = ['libs', 'app', 'shop', 'features']
  .flatMap((folder) => readdirSync(folder, { encoding: 'utf8', recursive: true }).map((file) => `${folder}/${file}`))
  // The design system knows no keys, only words.
  .filter((file) => /(?<!\.test)\.tsx?$/.test(file) && !file.startsWith('libs/design-system/'));

/** The arguments of a call, from behind its opening bracket. */
const readArguments = (code: string) => {
  const withoutTexts = code.replace(/'(\\.|[^'\\])*'|"(\\.|[^"\\])*"|`(\\.|[^`\\])*`/g, (text) =>
    '_'.repeat(text.length),
  );
  const found: string[] = [];
  let depth = 1;
  let start = 0;
  for (let index = 0; depth > 0 && index < code.length; index++) {
    const character = withoutTexts.charAt(index);
    if ('([{'.includes(character)) depth++;
    if (')]}'.includes(character)) depth--;
    if (depth === 0 || (character === ',' && depth === 1)) {
      found.push(code.slice(start, index).trim());
      start = index + 1;
    }
  }
  return found.filter(Boolean);
};

const getStem = (key: string) => key.replace(/_(one|other)$/, '');
const tables = Object.values(requireTranslations).flatMap((read) => Object.values<TranslationTable>(read()));
const knownKeys = [...new Set(tables.flatMap((table) => Object.keys(table).map(getStem)))];

const namespaceNames = new Set(Object.values(requireTranslations).flatMap((read) => Object.keys(read())));

/** A text that isn't handed to a call may be a key on its way to one, or the beginning of several. */
const findKeys = (text: string) => {
  if (!/^[\w-]+[._]\S+$/.test(text) || namespaceNames.has(text)) return [];
  return knownKeys.includes(text) ? [text] : knownKeys.filter((key) => key.startsWith(text));
};

/** `recipe-detail.level-number-${level}` stands for all levels. */
const findTemplateKeys = (template: string) => {
  const parts = template.split(/\$\{[^}]*\}/).map((part) => part.replace(/[^\w]/g, '\\$&'));
  const pattern = new RegExp(`^${parts.join('.+')}$`);
  return parts[0] ? knownKeys.filter((key) => pattern.test(key)) : [];
};

/** The keys that a file names, whether it brings their English, and the namespaces where it looks. */
const readKeys = (file: string) => {
  const code = readFileSync(file, 'utf8');
  const asked = [...code.matchAll(/useT9n\((?:'([^']*)')?/g)].map(([, namespace]) => namespace);
  // A namespace that isn't written out may be any.
  const namespaces = asked.length > 0 && asked.every(Boolean) ? (asked as string[]) : undefined;
  const texts = code.matchAll(/(translate\w+\(\s*)?(?:'([^'\n]+)'|`([^`\n]+)`)/g);
  return [...texts].flatMap(({ index, 1: call, 2: text, 3: template = '' }) => {
    const hasEnglish = Boolean(call) && readArguments(code.slice(code.indexOf('(', index) + 1)).length > 2;
    if (call && text) return [{ file, key: text, namespaces, hasEnglish }];
    const keys = text ? findKeys(text) : findTemplateKeys(template);
    return keys.map((key) => ({ file, key, namespaces: undefined, hasEnglish }));
  });
};

const hasText = (texts: Namespaces, key: string, namespaces = Object.keys(texts)) =>
  namespaces.some((name) => texts[name]?.[key] !== undefined || texts[name]?.[`${key}_other`] !== undefined);

/** A screen does without it where a brand has none. */
const OPTIONAL = 'onboarding2.landingPage.subtitle';
const marketNames = Object.values(Locale).map((locale) => ({
  file: 'bridge/countries.ts',
  key: `country_${locale.toLowerCase()}`,
  namespaces: ['country-selection'],
  hasEnglish: false,
}));
const ownWords = words.map((key) => ({
  file: 'libs/design-system/accessibility/useWords.ts',
  key,
  namespaces: ['design-system'],
  hasEnglish: true,
}));
const asked = [...sources.flatMap(readKeys).filter(({ key }) => key !== OPTIONAL), ...marketNames, ...ownWords];

/** Other brands have none of their texts. */
const forReadyMeals = ['features/ready-to-eat-home/', 'features/reactivation/', 'features/sister-brand/'];
const isShownBy = (brand: string, file: string) =>
  isInCategory(brand as Brand, BrandCategory.RTE) || !forReadyMeals.some((folder) => file.startsWith(folder));
const withOwnTexts = Object.keys(requireTranslations).filter((name) => !name.startsWith('ai-fallback/'));
const languages = [...withOwnTexts, `${Brand.brannoc}/en-US`, `${Brand.wendrillo}/en-US`];

it('every text that a screen asks for is there in all languages', () => {
  const missing = languages.flatMap((name) => {
    const [brand, locale] = name.split('/') as [string, string];
    const { en = {}, ...own } = new FileSystemResourceLoader().loadResources(locale, brand);
    const isEnglish = locale.startsWith('en');
    // Whoever reads another language than English wants every text in it.
    const texts = isEnglish ? [...Object.values(own), en] : Object.values(own);
    return asked
      .filter(({ file, hasEnglish }) => isShownBy(brand, file) && !(isEnglish && hasEnglish))
      .filter(({ key, namespaces }) => !texts.some((language) => hasText(language, key, namespaces)))
      .map(({ file, key, namespaces = ['any namespace'] }) => {
        const place = `translations/ai-fallback/${locale.slice(0, 2)}.json`;
        return `${place} lacks "${key}" in ${[...new Set(namespaces)].join(' or ')}, for ${file}`;
      });
  });
  // Brands share these files.
  expect([...new Set(missing)]).toEqual([]);
});

/** The names in `{ price, count: meals }`; nothing where the values were gathered elsewhere. */
const readNames = (values = '{}') =>
  values.startsWith('{') && !values.includes('...')
    ? [...values.matchAll(/[{,]\s*'?([\w ]+?)'?\s*(?=[:,}])/g)].map(([, name]) => name)
    : undefined;

it('every text gets the values that it has a place for, in all languages', () => {
  const calls = sources.flatMap((file) => {
    const code = readFileSync(file, 'utf8');
    // Components take the places there, and every place without one shows its name.
    if (code.includes('renderWithParams')) return [];
    return [...code.matchAll(/translateRaw\(/g)].map(({ index }) => {
      const [key = '', values] = readArguments(code.slice(index + 'translateRaw('.length));
      return { file, key: key.slice(1, -1), names: readNames(values === 'undefined' ? undefined : values) };
    });
  });
  const gaps = calls.flatMap(({ file, key, names }) =>
    tables
      .flatMap((table) => [key, `${key}_one`, `${key}_other`].map((name) => table[name] ?? ''))
      .flatMap((text) => [...text.matchAll(PLACEHOLDER)].map(([, name]) => name))
      .filter((name) => names && !names.includes(name))
      .map((name) => `${file}: ${key} wants ${name}`),
  );
  expect([...new Set(gaps)]).toEqual([]);
});

it('no text adds a currency to an amount, which comes with its own', () => {
  const addsCurrency = /[$€£]\s?\{\{|\}\}\s?([$€£]|kr\b)/;
  const doubled = asked.filter(({ key }) => tables.some((table) => addsCurrency.test(table[key] ?? '')));
  expect(doubled.map(({ file, key }) => `${file}: ${key}`)).toEqual([]);
});

/** The recipe of cooking mode is in English as well. */
const inEnglishOnly = [
  'features/cooking-mode/',
  'features/test-playground/',
  'features/product-card-variants/',
  '.web.',
];

it('nothing is said or written in English to everybody', () => {
  const attribute =
    /\b(accessibility(Label|Hint)|\w+Accessibility(Label|Hint)|altText|alt|label|placeholder|title)="[^"]*[a-z]/;
  const labels = sources
    .filter((file) => !inEnglishOnly.some((part) => file.includes(part)))
    .flatMap((file) =>
      readFileSync(file, 'utf8')
        .split('\n')
        .map((line) => `${file}: ${line.trim()}`),
    )
    .filter((line) => attribute.test(line));
  expect(labels).toEqual([]);
});

/** The cart's rows show rich text, the benefits take the markup away. */
const takesMarkup = ['features/cart/products/', 'benefits-pill/getBenefitsText.ts'];

it('a text with markup is shown as rich text', () => {
  const hasMarkup = (key: string) => tables.some((table) => /<\/?\w+/.test(table[key] ?? ''));
  const plain = asked.filter(
    ({ file, key }) =>
      hasMarkup(key) &&
      !takesMarkup.some((name) => file.includes(name)) &&
      !readFileSync(file, 'utf8').includes('RenderSanitizedHTML'),
  );
  expect(plain.map(({ file, key }) => `${file}: ${key}`)).toEqual([]);
});
