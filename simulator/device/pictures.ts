import { readdirSync } from 'node:fs';
import { join, parse } from 'node:path';
import type { Platform } from './models';

/** Where the bundles stand, each with its pictures beside it (tools/device.mjs). */
export const BUNDLES = join(__dirname, '../../dist/device');

/** The names under which a phone finds what was put out: files beside the bundle on iOS, drawables on Android. */
const listPictures = (platform: Platform) =>
  readdirSync(join(BUNDLES, platform), { recursive: true, encoding: 'utf8' }).map((file) =>
    platform === 'ios' ? `file:///host.app/${file}` : parse(file).name,
  );

/** The layer's own pictures that a phone would look for in vain. */
export const findMissingPictures = (platform: Platform, sources: readonly string[]) => {
  const shipped = new Set(listPictures(platform));
  return sources.filter((source) => !/^https?:/.test(source) && !shipped.has(source));
};
