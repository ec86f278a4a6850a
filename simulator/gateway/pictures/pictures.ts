import { Hono } from 'hono';
import { drawPicture } from './drawPicture';

export const pictureUrl = (origin: string, name: string) => `${origin}/pictures/${name}.svg`;

const WIDTH = 600;
const ASPECT_RATIO = 1.5;

const readNumber = (path: string, key: string) => Number(new RegExp(`[/,]${key}_([\\d.]+)`).exec(path)?.[1] ?? 0);

/** Uploaded by hand for one place, these have addresses that the layer knows by heart. */
const uploads: Record<string, string> = { 'referral-banner-image.png': 'share-the-table' };

const findName = (path: string) =>
  /\/pictures\/(.+)\.(?:svg|jpg)$/.exec(path)?.[1] ?? uploads[/\/image\/upload\/.*?([^/]+)$/.exec(path)?.[1] ?? ''];

export const isPicturePath = (path: string) => findName(path) !== undefined;

/**
 * Also answers as the image service does: there the address begins with a list of transformations (w_300,dpr_2.0), and
 * wherever the picture's own path was moved to, it ends as the gateway named it.
 */
export const pictures = new Hono().get('*', async (context, next) => {
  const { path } = context.req;
  const name = findName(path);
  if (!name) return next();
  const width = Math.round((readNumber(path, 'w') || WIDTH) * (readNumber(path, 'dpr') || 1));
  const height = Math.round(width / ASPECT_RATIO);
  context.header('Content-Type', 'image/svg+xml');
  context.header('Cache-Control', 'public, max-age=86400');
  return context.body(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 300 200">${drawPicture(name)}</svg>`,
  );
});
