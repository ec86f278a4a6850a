import type { Clock } from './clock';

type Work = () => unknown;

/** Where React hands in its work: on a phone, answers, timers and presses that are due go first. */
export const createScheduler = ({ add, addLast, passed }: Clock, guard: (task: Work) => Work) => ({
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_scheduleCallback: (priority: number, work: Work) => {
    const task: { work?: Work } = { work };
    const schedule = () =>
      (priority === 1 ? add : addLast)(
        guard(() => {
          // What is left to do.
          const rest = task.work?.();
          task.work = typeof rest === 'function' ? (rest as Work) : undefined;
          if (task.work) schedule();
        }),
      );
    schedule();
    return task;
  },
  unstable_cancelCallback: (task: { work?: Work }) => {
    task.work = undefined;
  },
  unstable_shouldYield: () => false,
  unstable_requestPaint: () => undefined,
  unstable_now: passed,
});
