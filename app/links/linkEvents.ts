/** A root goes where the link leads, will do so once it can, or has no screen for it. */
export type LinkAnswer = 'followed' | 'later' | 'unknown';

/** Gets each link that comes while the app runs; once more, with `isNobodys`, if no root knows it. */
export type LinkListener = (url: string, isNobodys?: boolean) => LinkAnswer;

/** The roots that follow links: the one that the customer looks at, or else the newest, stands last. */
const listeners = new Set<LinkListener>();
/** The last link that nobody could follow yet. Older ones have been overtaken. */
let waiting: string | undefined;

const offer = (url: string): LinkAnswer => {
  for (const listener of [...listeners].reverse()) {
    const answer = listener(url);
    if (answer !== 'unknown') return answer;
  }
  return 'unknown';
};

/** Several roots may know a link: the foremost one follows it, or lets it wait until it can. */
const follow = (url: string): LinkAnswer => {
  // Whoever follows it moves, and asks for the link that waits.
  waiting = undefined;
  const answer = offer(url);
  if (answer !== 'followed') waiting = url;
  return answer;
};

/** For a root that has become ready. */
export const followWaitingLink = () => {
  if (waiting !== undefined) follow(waiting);
};

/**
 * Brings a link to the roots, in a channel of their own: on Android the platform's "url" event brings the same link that
 * the host forwards. One that no root knows waits for one that does, and opens the first screen of the root in front,
 * unless it is older than what the customer sees.
 */
export const emitLink = (url: string, isOld = false) => {
  if (follow(url) !== 'unknown') return;
  console.warn(`[Links] No mounted root follows "${url.split('?', 1)[0]}": it waits for one that does`);
  if (!isOld) for (const listener of listeners) listener(url, true);
};

/** The customer has come to this stack. */
export const askFirst = (listener: LinkListener) => {
  if (listeners.delete(listener)) listeners.add(listener);
};

/** Calls back with each link that comes while the app runs; gives back the end of the subscription. */
export const createEventSubscriber = (listener: LinkListener) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    followWaitingLink();
  };
};

/** As after a launch. */
export const forgetLinks = () => {
  waiting = undefined;
};
