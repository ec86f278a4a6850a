import { NativeModules } from 'react-native';

/**
 * What a test runner handed to the app when it launched it. Read from the native side of react-native-launch-arguments:
 * its own reader keeps the first answer and turns the text "false" into a truth value.
 */
const readLaunchArguments = (): Record<string, unknown> => NativeModules.LaunchArguments?.value ?? {};

/** An end-to-end run, which answers from fixed sets. */
export const isE2ETesting = (): boolean => {
  try {
    return Boolean(readLaunchArguments().isE2ETesting);
  } catch (error) {
    console.error('Error checking E2E mode:', error);
    return false;
  }
};

/** The end-to-end test that is running. */
export const getMaestroTestName = (): string | undefined => {
  try {
    return readLaunchArguments().testName as string | undefined;
  } catch (error) {
    console.error('Error getting Maestro test name:', error);
    return undefined;
  }
};
