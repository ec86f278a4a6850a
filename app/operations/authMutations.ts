import { AuthDataAccess, type Credentials } from '@bridge/repositories/auth';
import { SPAN_KEYS } from '@libs/tracing/spanKeys';
import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';
import { useTracedMutation } from './useTracedMutation';

const { updateRefreshAuthToken, updateSignIn, updateSignOut } = AuthDataAccess.events;

export const useMutateRefreshAuthToken = () => useMutation({ mutationFn: updateRefreshAuthToken });

export const useMutateSignOut = () => useMutation({ mutationFn: updateSignOut });

/** What a mutation is called with stays in its cache for minutes: the password passes by it. */
export const useMutateSignIn = () => {
  const password = useRef('');
  const { mutate, mutateAsync, ...mutation } = useTracedMutation<Pick<Credentials, 'username'>>({
    spanKey: SPAN_KEYS.ONBOARDING_LOGIN,
    traceName: 'SignIn',
    subject: 'Sign In',
    request: ({ username }) => {
      const credentials = { username, password: password.current };
      password.current = '';
      return updateSignIn(credentials);
    },
    getUserInfo: ({ username }) => ({ username }),
  });

  const withoutPassword = (credentials: Credentials) => {
    password.current = credentials.password;
    return { username: credentials.username };
  };
  return {
    ...mutation,
    mutate: (credentials: Credentials, options?: Parameters<typeof mutate>[1]) =>
      mutate(withoutPassword(credentials), options),
    mutateAsync: (credentials: Credentials, options?: Parameters<typeof mutateAsync>[1]) =>
      mutateAsync(withoutPassword(credentials), options),
  };
};
