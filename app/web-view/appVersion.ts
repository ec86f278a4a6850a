import { Platform } from 'react-native';
import { getReadableVersion } from 'react-native-device-info';

/** As the websites know it: version 5.2 with build 77 reads "5.2.77android". */
export const APP_VERSION = `${getReadableVersion()}${Platform.OS}`;
