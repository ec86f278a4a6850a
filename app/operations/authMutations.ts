import { AuthDataAccess, type Credentials } from '@bridge/repositories/auth';
import { SPAN_KEYS } from '@libs/tracing/spanKeys';
import { useMutation } from '@tanstack/react-query';
import { useTracedMutation } from './useTracedMutation';

const { updateRefreshAuthToken, updateSignIn, updateSignOut } = AuthDataAccess.events;

export const useMutateRefreshAuthToken = () => useMutation({ mutationFn: updateRefreshAuthToken });

export const useMutateSignOut = () => useMutation({ mutationFn: updateSignOut });

export const useMutateSignIn = () =>
  useTracedMutation<Credentials>({
    spanKey: SPAN_KEYS.ONBOARDING_LOGIN,
    traceName: 'SignIn',
    subject: 'Sign In',
    request: updateSignIn,
    getUserInfo: ({ username }) => ({ username }),
  });
