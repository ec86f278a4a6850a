// What the painted pictures are made of: SVG on a canvas of its own, turned into WebP by a browser.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { chromium } from '@playwright/test';
import { installBrowser, root } from '../setup.mjs';

/**
 * These helpers return SVG text, which is simply strung together: whatever comes later is painted
 * on top.
 */
export const circle = (x, y, radius, colour) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colour}"/>`;
export const box = (x, y, width, height, radius, colour) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${colour}"/>`;
export const shape = (path, colour) => `<path d="${path}" fill="${colour}"/>`;
export const line = (path, colour, width) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * SVG applies the list from right to left: the content is scaled, then turned about its own
 * origin, then moved to x, y.
 */
export const put = (x, y, content, { turn = 0, scale = 1 } = {}) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${content}</g>`;
export const shadow = (width) => `<ellipse rx="${width}" ry="14" fill="#000" opacity=".1"/>`;

export const GREEN = '#3C9A4B';
/**
 * The foot is at the origin and the tip 92 units above it, so a turn swings the leaf about its
 * foot.
 */
export const leaf = (colour = GREEN) => shape('M0 0C-34-18-34-66 0-92 34-66 34-18 0 0z', colour);
export const carrot =
  shape('M-24 0Q0-14 24 0L4 128Q0 136-4 128z', '#F08A3C') + put(-8, -2, leaf(), { turn: -18, scale: 0.6 });
export const tomato = circle(0, 0, 42, '#E2503F') + shape('M0-40l10 14 18-2-14 14H-14l-14-14 18 2z', GREEN);
export const steam = (colour) => [-50, 0, 50].map((x) => line(`M${x} 0q-16-20 0-40t0-40`, colour, 9)).join('');
export const check = line('M-16 0l11 12 22-25', '#FFF', 9);

/** Writes each [name, width, height, svg] below the assets. */
export const savePictures = async (pictures) => {
  const browser = await chromium.launch({ executablePath: installBrowser() });
  const page = await browser.newPage();
  for (const [name, width, height, svg] of pictures) {
    // This function runs inside the browser page and cannot see variables of this module, so the
    // sizes and the SVG are handed over as an argument.
    const data = await page.evaluate(
      async ({ width, height, svg }) => {
        const image = new Image(width, height);
        // Without the encoding, the # of the first colour would end the address and cut off the
        // drawing.
        image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
        // Waits until the picture can be drawn; an SVG that does not load rejects here, before its
        // file is written.
        await image.decode();
        const canvas = Object.assign(document.createElement('canvas'), { width, height });
        canvas.getContext('2d').drawImage(image, 0, 0, width, height);
        // Drops the part before the comma, as just the base64 text is written to the file.
        return canvas.toDataURL('image/webp', 0.8).split(',')[1];
      },
      { width, height, svg },
    );
    const file = join(root, 'assets', `${name}.webp`);
    // Names such as welcome/... hold folders, which are made here if they do not exist yet.
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, data, 'base64');
  }
  await browser.close();
};
