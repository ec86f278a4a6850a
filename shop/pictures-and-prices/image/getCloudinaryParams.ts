/**
 * Turns a record of options into the comma-separated transformation text of a picture's address.
 * The table gives each option its prefix and also decides which options count: a name that isn't
 * in it is dropped.
 */
const transformationMapper = {
  width: 'w_',
  height: 'h_',
  crop: 'c_',
  gravity: 'g_',
  background: 'b_',
  x: 'x_',
  y: 'y_',
  aspectRatio: 'ar_',
  radius: 'r_',
  opacity: 'o_',
  effect: 'e_',
  flags: 'fl_',
  overlay: 'l_',
  zoom: 'z_',
  fetchFormat: 'f_',
  quality: 'q_',
  angle: 'a_',
  border: 'bo_',
  color: 'co_',
  dpr: 'dpr_',
} as const;

type Key = keyof typeof transformationMapper;

/**
 * A list of flags gives one entry for each: `['a', 'b']` becomes "fl_a,fl_b".
 */
export type Transformation = { [Name in Exclude<Key, 'flags'>]?: string | number } & {
  flags?: string | readonly string[];
};

/**
 * Looks at own keys only, so an inherited name such as `toString` doesn't pass.
 */
const isKey = (key: string): key is Key => Object.hasOwn(transformationMapper, key);

/** What the image service should do with a picture, in the order of the options, such as "w_72,q_auto:eco". */
export const getCloudinaryParams = (options: Record<string, unknown>): string =>
  Object.entries(options)
    .flatMap(([key, value]) =>
      isKey(key) && value !== undefined ? [value].flat().map((part) => `${transformationMapper[key]}${part}`) : [],
    )
    .join(',');
