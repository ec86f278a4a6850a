// Draws the picture of an empty cookbook: node tools/drawings/cookbook.mjs
import { line, savePictures, shape } from './scenes.mjs';

/**
 * Three pixels for each unit of the viewBox: 3 * 156 = 468.
 */
const SIZE = 468;

/**
 * Later shapes cover earlier ones: the green cover comes first, then the two pages, then the fold,
 * the text lines and the bookmark. The pages mirror each other about x 78, so a change to one
 * needs the same change in the other.
 */
const cookbook = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 156 156">
<circle cx="78" cy="78" r="74" fill="#E4FABF"/>
<ellipse cx="78" cy="130" rx="50" ry="5" opacity=".12"/>
${shape('M18 46q30-9 60 4 30-13 60-4v76q-30-8-60 5-30-13-60-5z', '#067A46')}
${shape('M24 42q28-8 54 5v74q-26-12-54-5z', '#FFF')}
${shape('M132 42q-28-8-54 5v74q26-12 54-5z', '#F4F1E8')}
${line('M78 47v74', '#D8D3C4', 2)}
${line('M34 58q17-3 34 3M34 69q17-3 34 3M34 80q17-3 34 3M34 91q11-2 22 0', '#C9D6B8', 3)}
<circle cx="105" cy="76" r="19" fill="#96DC14" opacity=".35"/>
${line('M98 63v8q0 5 4 5t4-5v-8M102 63v28', '#067A46', 2.6)}
${line('M114 91V63q-6 5-5 14h5', '#067A46', 2.6)}
${shape('M112 30h14v32l-7-6-7 6z', '#F2906B')}
${line('M46 32q-5-6 0-12M58 30q-5-6 0-12M70 33q-5-6 0-12', '#96DC14', 3)}
</svg>`;

await savePictures([['cookbook/empty-state-illustration', SIZE, SIZE, cookbook]]);
