import barlowCondensed from '@fontsource/barlow-condensed/files/barlow-condensed-latin-700-normal.woff2';
import bricolageMedium from '@fontsource/bricolage-grotesque/files/bricolage-grotesque-latin-500-normal.woff2';
import bricolageBold from '@fontsource/bricolage-grotesque/files/bricolage-grotesque-latin-700-normal.woff2';
import figtree from '@fontsource/figtree/files/figtree-latin-700-normal.woff2';
import firaSansCondensed from '@fontsource/fira-sans-condensed/files/fira-sans-condensed-latin-900-normal.woff2';
import inter from '@fontsource/inter/files/inter-latin-600-normal.woff2';
import lilitaOne from '@fontsource/lilita-one/files/lilita-one-latin-400-normal.woff2';
import nunitoSans from '@fontsource/nunito-sans/files/nunito-sans-latin-900-normal.woff2';
import robotoRegular from '@fontsource/roboto/files/roboto-latin-400-normal.woff2';
import robotoBold from '@fontsource/roboto/files/roboto-latin-700-normal.woff2';
import sourceSansRegular from '@fontsource/source-sans-3/files/source-sans-3-latin-400-normal.woff2';
import sourceSansBold from '@fontsource/source-sans-3/files/source-sans-3-latin-700-normal.woff2';

// What a host app brings along, under the names that the themes use. Where a brand's own face may not be passed on,
// the free face closest to it stands in.
const faces = {
  'SourceSans3-Regular': sourceSansRegular,
  'SourceSans3-Bold': sourceSansBold,
  'Roboto-Regular': robotoRegular,
  'Roboto-Bold': robotoBold,
  'Agrandir-Digital-Medium': bricolageMedium,
  'Agrandir-TightBold': bricolageBold,
  'AmsiProCond-Black': firaSansCondensed,
  'Avenir-Black': nunitoSans,
  'Cubano-Normal': lilitaOne,
  'RationalText-SemiBold': inter,
  SofiaProBold: figtree,
  'SonnyCond-Bold': barlowCondensed,
};

/** Names the fonts to the browser, which fetches a face when the first text on the page uses it. */
export const supplyFonts = () => {
  for (const [name, address] of Object.entries(faces)) document.fonts.add(new FontFace(name, `url(${address})`));
};
