/**
 * What Node and browsers have and the phones' engine lacks (the Hermes of React Native 0.85). Tests run without it, so
 * that code which no phone could run fails here first.
 */
const missingBuiltIns = [
  'Array.fromAsync',
  'Array.prototype.toSorted',
  'ArrayBuffer.prototype.resize',
  'ArrayBuffer.prototype.transfer',
  'ArrayBuffer.prototype.transferToFixedLength',
  'Atomics',
  'FinalizationRegistry',
  'Intl.DisplayNames',
  'Intl.DurationFormat',
  'Intl.ListFormat',
  'Intl.Locale',
  'Intl.PluralRules',
  'Intl.RelativeTimeFormat',
  'Intl.Segmenter',
  'Intl.supportedValuesOf',
  'Iterator.from',
  'Iterator.prototype.drop',
  'Iterator.prototype.every',
  'Iterator.prototype.filter',
  'Iterator.prototype.find',
  'Iterator.prototype.flatMap',
  'Iterator.prototype.forEach',
  'Iterator.prototype.map',
  'Iterator.prototype.reduce',
  'Iterator.prototype.some',
  'Iterator.prototype.take',
  'Iterator.prototype.toArray',
  'Iterator',
  'Map.groupBy',
  'Map.prototype.getOrInsert',
  'Map.prototype.getOrInsertComputed',
  'Math.sumPrecise',
  'Object.groupBy',
  'Promise.try',
  'Promise.withResolvers',
  'RegExp.escape',
  'SharedArrayBuffer',
  'Uint8Array.fromBase64',
  'Uint8Array.fromHex',
  'Uint8Array.prototype.setFromBase64',
  'Uint8Array.prototype.setFromHex',
  'Uint8Array.prototype.toBase64',
  'Uint8Array.prototype.toHex',
  'WebAssembly',
  'structuredClone',
];

/** On iPhones the system formats numbers, and tells only the whole text. */
const missingOnIOS = ['Intl.NumberFormat.prototype.formatToParts'];

export const getMissingBuiltIns = (platform: 'android' | 'ios', keep: readonly string[] = []) =>
  [...missingBuiltIns, ...(platform === 'ios' ? missingOnIOS : [])].filter((name) => !keep.includes(name));

/** Stands alone, since a browser is sent its source. */
export const takeAway = (names: string[], world: object = globalThis) => {
  for (const name of names) {
    const path = name.split('.');
    const last = path.pop() as string;
    const owner = path.reduce<object | undefined>((value, key) => Reflect.get(value ?? {}, key), world);
    if (owner) Reflect.deleteProperty(owner, last);
  }
};
