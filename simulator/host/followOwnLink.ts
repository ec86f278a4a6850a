import type { SimulatedHost } from './createHost';

/** The operating system brings a link with the app's own scheme back to the app, whose host forwards it. */
export const followOwnLink = (host: SimulatedHost, url: string) => {
  const { brand } = host.state.repositories.appConfig as { brand: string };
  const isOwn = url.startsWith(`${brand}://`);
  if (isOwn) host.emit('executeDeeplink', { url });
  return isOwn;
};
