/*
 * Turns what a screen shows into a list of sentences, empty when none of the checks objects.
 */
import { isRawKey } from '../isRawKey';
import type { Platform } from './models';
import { findMissingPictures } from './pictures';
import type { Screen } from './screen';
import { findBarriers } from './screenReader';

/** What is wrong with any screen, whatever it shows. */
export const findFaults = (platform: Platform, screen: Screen) => {
  const texts = screen.getTexts();
  const names = screen.getButtons().map(({ name }) => name);
  // A web page counts as something to read. Otherwise three word characters in a row are needed:
  // "OK" alone isn't enough, "Add" is.
  return [
    ...(screen.showsWebPage() || /\w{3}/.test(texts.join(' ')) ? [] : ['Nothing to read']),
    ...[...texts, ...names].filter(isRawKey).map((key) => `A key in place of its text: ${key}`),
    ...findMissingPictures(platform, screen.getSources()).map((source) => `A picture that isn't there: ${source}`),
    ...findBarriers(screen.getFront(), platform),
  ];
};
