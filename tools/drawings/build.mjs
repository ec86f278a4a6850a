// Writes the drawings of the design system: node tools/drawings/build.mjs
// Holes and gaps are cut here, once, so that a phone draws each icon as a single path.
import { execFileSync } from 'node:child_process';
import { copyFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';
import { flagLayers } from './flags.mjs';
import { icons } from './icons.mjs';
import { logoLayers } from './logos.mjs';
import { area, join, stroke, toText, union, without } from './shapes.mjs';

/**
 * The path starts from this module, so the working directory does not matter. An empty name gives
 * the folder itself, which the last line relies on.
 */
const target = (file) => fileURLToPath(new URL(`../../libs/design-system/drawings/${file}`, import.meta.url));

// Line widths on the grid of 24: 1.5 pixels at size 16, 2 at 24 and 32, 2.5 at 40, 3 at 48.
const lineWidths = { 16: 2.25, 24: 2, 32: 1.5, 40: 1.5, 48: 1.5 };

/**
 * Without a fill or an apart shape the icon stays a line to be stroked later. Otherwise even its
 * lines become part of one solid, as in BarsSignalMagicOutline16, which has just lines and a
 * sparkle.
 */
const drawIcon = ([name, { line = [], fill = [], cut = [], hole = [], apart = [] }]) => {
  if ([fill, apart].flat(2).length === 0) return [name, { line: join(line) }];

  // The last two characters of the name are the size, so every solid icon has to end in a key of
  // lineWidths.
  const width = lineWidths[name.slice(-2)];
  // The stroke lies half outside the shape: at size 16 a solid grows by 1.125 on each side.
  const parts = [fill].flat(2).flatMap((part) => [area(part), stroke(part, width)]);
  const body = union(...parts);
  const opened = without(without(body, stroke(cut, width)), area(hole));
  // At size 16 this stroke is 3.6 wide and clears 1.8 outside the shape. Lines are added
  // afterwards and are not cleared, so they must keep their own distance.
  const cleared = without(opened, stroke(apart, width * 1.6));
  return [name, { fill: toText(union(cleared, stroke(line, width), area(apart))) }];
};

const write = (file, text) => writeFileSync(target(file), `// Written by tools/drawings/build.mjs.\n${text}`);

write(
  'iconShapes.ts',
  `// Many of the shapes are Lucide's; its LICENSE lies beside this file.
export const lineWidths: Record<string, number> = ${JSON.stringify(lineWidths)};

export const iconShapes = ${JSON.stringify(Object.fromEntries(Object.entries(icons).map(drawIcon)))};
`,
);
write(
  'pictureLayers.ts',
  `import type { Layer } from './pictures';

export const flagLayers = ${JSON.stringify(flagLayers)} satisfies Record<string, Layer[]>;

export const logoLayers = ${JSON.stringify(logoLayers)} satisfies Record<string, Layer[]>;
`,
);
copyFileSync(createRequire(import.meta.url).resolve('lucide-static/LICENSE'), target('LICENSE'));
// Runs last because it formats the files written above; a failing check throws and ends the build.
execFileSync('npx', ['biome', 'check', '--write', target('')], { stdio: 'inherit' });
