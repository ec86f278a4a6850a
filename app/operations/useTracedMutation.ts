import { usePerformanceTracker } from '@libs/observability/timing/usePerformanceTracker';
import { useMutation } from '@tanstack/react-query';

interface Options<Argument> {
  spanKey: Parameters<typeof usePerformanceTracker>[0];
  traceName: string;
  /** What is timed: it names the two metrics that count how it ended. */
  subject: string;
  request: (argument: Argument) => Promise<unknown>;
  getUserInfo: (argument: Argument) => Record<string, string>;
}

/** A request to the host that also reports how long it took and how it ended. */
export const useTracedMutation = <Argument>({
  spanKey,
  traceName,
  subject,
  request,
  getUserInfo,
}: Options<Argument>) => {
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
