import { execFileSync } from 'node:child_process';
import { dirname, join } from 'node:path';

/** The floors and their rooms: each imports only from those above it in this list. */
const order = [
  'assets',
  'translations',
  'libs/design-system',
  'libs/afterInteractions',
  'bridge',
  'graphql',
  'libs/brand-variants',
  'libs/brand-assets',
  'libs/tracing',
  'libs/network',
  'libs/observability',
  'libs/i18n',
  'app',
  'shop/navigation',
  'shop/pictures-and-prices',
  'shop/storefront',
  'shop/analytics',
  'shop/selection',
  'shop/deliveries',
  'shop/benefits',
  'shop/add-on-subscription',
  'shop/product-card',
  'shop/filters',
  'shop/product-listing',
  'shop/product-details',
  'shop/customization-drawer',
  'shop/screen-configuration',
  'shop/merch-banners',
  'shop/whats-new',
  'shop/store-modals',
  'shop/floating-store-button',
  'features/onboarding',
  'features/reactivation',
  'features/sister-brand',
  'features/ready-to-eat-home',
  'features/add-on-market',
  'features/cart',
  'features/product-details',
  'features/store',
  // Below these stand the other features, which don't know each other.
];

const findRoom = (path: string) => {
  const [floor = '', name = ''] = path.split('/');
  return order.includes(floor) ? floor : `${floor}/${name}`;
};

const findPlace = (room: string) => (order.includes(room) ? order.indexOf(room) : order.length);

/** Every import and `require` of the code that ships and its tests: who, what, and the path that it leads to. */
const readImports = () => {
  const found = execFileSync(
    'git',
    ['grep', '--untracked', '-noE', "(from|import|require\\(|import\\() ?'(@|\\.)[^']+'", '--'].concat(
      ['app', 'bridge', 'features', 'graphql', 'libs', 'shop'].map((floor) => `${floor}/*.ts*`),
    ),
    { encoding: 'utf8', maxBuffer: 100_000_000 },
  );
  const aliases = /^@(app|assets|bridge|e2e|features|graphql|libs|shop|simulator|tools|translations)\b/;
  return found.split('\n').flatMap((line) => {
    const [, file = '', target = ''] = /^(.+?):\d+:.*'(.+)'$/.exec(line) ?? [];
    if (!target.startsWith('.') && !aliases.test(target)) return [];
    const path = target.startsWith('.') ? join(dirname(file), target) : target.slice(1);
    return { file, target, path, isTest: /\.test\.tsx?$/.test(file) };
  });
};

const imports = readImports();

it('rooms import only from those above them in the list', () => {
  const wrong = imports.filter(({ file, path, isTest }) => {
    const [from, to] = [findRoom(file), findRoom(path)];
    return !isTest && file !== 'features/register.ts' && from !== to && findPlace(to) >= findPlace(from);
  });
  expect(wrong.map(({ file, target }) => `${file} imports ${target}`)).toEqual([]);
});

it('paths are relative within a floor, and begin with its name across floors', () => {
  const wrong = imports.filter(({ file, target, path }) => {
    const isWithinFloor = file.split('/')[0] === path.split('/')[0];
    return isWithinFloor !== target.startsWith('.');
  });
  expect(wrong.map(({ file, target }) => `${file} imports ${target}`)).toEqual([]);
});
