import { hostModule } from './hostModule';

/** A report that can't be made is no reason to fail: the host's missing module has told of itself. */
const tryToReport = (report: () => void) => {
  try {
    report();
  } catch {}
};

/** Hands an error to the host's error reporting. */
export const reportError = (error: unknown): void => {
  const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
  tryToReport(() => hostModule('SharedModulesErrorReporter').reportError({ name, message, stack }));
};

export const reportMessage = (message: string): void =>
  tryToReport(() => hostModule('SharedModulesErrorReporter').reportMessage(message));
