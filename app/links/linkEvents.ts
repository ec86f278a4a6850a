/** Answers false when it has no route for the link. */
export type LinkListener = (url: string) => unknown;

/** The stacks that follow links: the one that the customer looks at, or else the newest, stands last. */
const listeners = new Set<LinkListener>();
/** For the next stack that mounts with a route for it. Only the last one: an older one has been overtaken. */
let untaken: string | undefined;

/**
 * Hands a link to the foremost root that has a route for it: several may have one. They share a channel of their own:
 * on Android the platform's "url" event brings the same link that the host forwards.
 */
export const emitLink = (url: string) => {
  const isTaken = [...listeners].reverse().some((listener) => listener(url) !== false);
  untaken = isTaken ? undefined : url;
  if (!isTaken) console.warn(`[Links] No mounted root follows "${url.split('?', 1)[0]}": it waits for one that does`);
};

/** The customer has come to this stack. */
export const askFirst = (listener: LinkListener) => {
  if (listeners.delete(listener)) listeners.add(listener);
};

/** Calls back with each link that comes while the app runs; gives back the end of the subscription. */
export const createEventSubscriber = (listener: LinkListener) => {
  listeners.add(listener);
  if (untaken !== undefined && listener(untaken) !== false) untaken = undefined;
  return () => void listeners.delete(listener);
};

/** As after a launch. */
export const forgetLinks = () => {
  untaken = undefined;
};
