import { onSignOut } from '@app/sign-out/onSignOut';

let lastCode: string | undefined;

onSignOut(() => {
  lastCode = undefined;
});

/**
 * Whether a link's code still has to be answered, with a dialog or the host's page. A home that is mounted again, or
 * beside the first one, finds the same code in its parameters.
 */
export const handleOnce = (code: string) => {
  const isNew = code !== lastCode;
  lastCode = code;
  return isNew;
};
