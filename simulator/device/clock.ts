/** A screen that still moves by then never comes to rest. */
const LONGEST = 60_000;

interface Timer {
  at: number;
  every?: number;
  /** Lets others go first that are due at the same time. */
  isLast?: boolean;
  task: () => void;
}

const isSooner = (timer: Timer, other: Timer) =>
  timer.at < other.at || (timer.at === other.at && Boolean(other.isLast) && !timer.isLast);

const nextTurn = () => new Promise((resolve) => setImmediate(resolve));

/**
 * The phone's own time. It stands still while anything is being worked on, and jumps to the next timer when nothing is:
 * a run takes no longer than its work, and ends the same on a quiet and on a busy machine. A phone that has nothing to do
 * within `rest` milliseconds has come to rest.
 */
export const createClock = (rest: number) => {
  const start = Date.now();
  const timers = new Map<number, Timer>();
  let passed = 0;
  let count = 0;
  let open = 0;

  const set = (timer: Timer) => {
    count += 1;
    timers.set(count, timer);
    return count;
  };
  const add = (task: () => void, delay = 0, every?: number) =>
    set({ at: passed + Math.max(Number(delay) || 0, 0), every, task });

  const findNext = () => {
    let next: [number, Timer] | undefined;
    for (const entry of timers) if (!next || isSooner(entry[1], next[1])) next = entry;
    return next;
  };

  /** Works until nothing is left to do before the time that `getEnd` names. */
  const work = async (getEnd: () => number) => {
    for (;;) {
      await nextTurn();
      const [id, timer] = findNext() ?? [];
      if (open > 0 && !(timer && timer.at <= passed)) continue;
      if (id === undefined || !timer || timer.at > getEnd()) return;
      passed = Math.max(passed, timer.at);
      if (timer.every === undefined) timers.delete(id);
      else timer.at = passed + Math.max(timer.every, 1);
      timer.task();
    }
  };

  return {
    now: () => start + passed,
    passed: () => passed,
    add,
    /** Once nothing else is due. */
    addLast: (task: () => void) => set({ at: passed, isLast: true, task }),
    repeat: (task: () => void, every = 0) => add(task, every, every),
    remove: (id: number) => void timers.delete(id),
    /** Time stands still until this is done. */
    waitFor: async <Value>(task: Promise<Value>) => {
      open += 1;
      try {
        return await task;
      } finally {
        open -= 1;
      }
    },
    pass: async (ms: number) => {
      const end = passed + ms;
      await work(() => end);
      passed = end;
    },
    /** Until the phone has come to rest. */
    settle: async () => {
      const end = passed + LONGEST;
      await work(() => Math.min(passed + rest, end));
    },
  };
};

export type Clock = ReturnType<typeof createClock>;
