// Draws the light and the shade that lie over pictures: node tools/drawings/shades.mjs
import { savePictures } from './scenes.mjs';

/** From one end to the other, evenly spaced. */
const fade = (name, colour, opacities, [width, height]) => {
  const stops = opacities.map(
    (opacity, index) =>
      `<stop offset="${index / (opacities.length - 1)}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
  );
  const end = width > height ? 'x2="1" y2="0"' : 'x2="0" y2="1"';
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
<linearGradient id="fade" ${end}>${stops.join('')}</linearGradient><path fill="url(#fade)" d="M0 0h${width}v${height}H0z"/></svg>`;
  return [name, width, height, svg];
};

await savePictures([
  fade('recipe/shimmer', '#FFF', [0, 0.2, 0.5, 0], [600, 4]),
  fade('recipe/shade', 'rgb(36, 36, 36)', [0, 0.1, 0.2, 0.4, 0.6, 0.8], [4, 132]),
]);
