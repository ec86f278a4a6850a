import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { AuthDataAccess, type Credentials } from '@bridge/repositories/auth';
import { PlanDataAccess, type PlanRepository } from '@bridge/repositories/plan';
import { usePerformanceTracker } from '@libs/observability/timing';
import { SPAN_KEYS } from '@libs/tracing/spanKeys';
import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';

const { updateCountry, updateArtificialDelay } = AppConfigDataAccess.events;
const { updateRefreshAuthToken, updateSignIn, updateSignOut } = AuthDataAccess.events;

export const useMutateCountry = () => useMutation({ mutationFn: updateCountry });

export const useMutateArtificialDelay = () => useMutation({ mutationFn: updateArtificialDelay });

export const useMutateRefreshAuthToken = () => useMutation({ mutationFn: updateRefreshAuthToken });

export const useMutateSignOut = () => useMutation({ mutationFn: updateSignOut });

interface TracedOptions<Argument> {
  spanKey: Parameters<typeof usePerformanceTracker>[0];
  traceName: string;
  /** What is timed: it names the two metrics that count how it ended. */
  subject: string;
  request: (argument: Argument) => Promise<unknown>;
  getUserInfo: (argument: Argument) => Record<string, string>;
}

/** A request to the host that also reports how long it took and how it ended. */
const useTracedMutation = <Argument>({
  spanKey,
  traceName,
  subject,
  request,
  getUserInfo,
}: TracedOptions<Argument>) => {
  const { startTrace, recordUserInfo, incrementMetric, stopTrace } = usePerformanceTracker(spanKey, traceName);

  return useMutation({
    mutationFn: request,
    onMutate: (argument) => {
      startTrace();
      recordUserInfo(getUserInfo(argument));
    },
    onSuccess: () => incrementMetric({ metricName: `Successful ${subject}`, value: 1 }),
    onError: () => incrementMetric({ metricName: `Failed ${subject}`, value: 1 }),
    onSettled: () => stopTrace(),
  });
};

export const useMutatePlan = () =>
  useTracedMutation<Required<PlanRepository>>({
    spanKey: SPAN_KEYS.USER_ACTION,
    traceName: 'MutatePlan',
    subject: 'Plan Update',
    request: PlanDataAccess.events.updatePlan,
    getUserInfo: ({ planId, subscriptionId }) => ({ planId, subscriptionId }),
  });

/** The query cache keeps a mutation's argument for minutes, so the password goes past it. */
export const useMutateSignIn = () => {
  const password = useRef('');
  const { mutate, variables, isPending, isSuccess, isError, error } = useTracedMutation<Pick<Credentials, 'username'>>({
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

  const signIn = (credentials: Credentials) => {
    password.current = credentials.password;
    mutate({ username: credentials.username });
  };
  return { mutate: signIn, variables, isPending, isSuccess, isError, error };
};
