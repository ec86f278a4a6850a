import { maskSecrets } from '@bridge/maskSecrets';

/**
 * For the last branch of a choice over a closed set: the types fail when a member has no branch. A newer server may
 * still send what this version doesn't know. That draws nothing, and takes no screen down.
 */
export const assertNever = (value: never): undefined => {
  console.warn('[assertNever] No branch for the value:', maskSecrets(value));
};
