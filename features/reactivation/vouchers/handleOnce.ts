import { onSignOut } from '@app/sign-out/onSignOut';

let lastLink: string | undefined;

onSignOut(() => {
  lastLink = undefined;
});

/**
 * Whether a link still has to be answered, with a dialog or the host's page. A home that is mounted again, or beside the
 * first one, finds the same link in its parameters.
 */
export const handleOnce = (linkId: string) => {
  const isNew = linkId !== lastLink;
  lastLink = linkId;
  return isNew;
};
