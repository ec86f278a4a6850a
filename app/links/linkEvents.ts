/** Answers false when it has no route for the link. */
export type LinkListener = (url: string) => unknown;

const listeners = new Set<LinkListener>();
let untaken: string | undefined;

/** For the next stack that mounts with a route for it. Only the last one: an older one has been overtaken. */
export const keepForNextStack = (url: string) => {
  untaken = url;
};

/**
 * Hands a link to every mounted root that follows links. They share a channel of their own: on Android the platform's
 * "url" event brings the same link that the host forwards.
 */
export const emitLink = (url: string) => {
  const answers = [...listeners].map((listener) => listener(url));
  untaken = answers.some((answer) => answer !== false) ? undefined : url;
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
