import { tellModule } from './hostModule';

/** Hands an error to the host's error reporting. */
export const reportError = (error: unknown): void => {
  const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
  tellModule('SharedModulesErrorReporter', (reporter) => reporter.reportError({ name, message, stack }));
};

export const reportMessage = (message: string): void =>
  tellModule('SharedModulesErrorReporter', (reporter) => reporter.reportMessage(message));
