import {
  getApplicationName,
  getBuildNumber,
  getBundleId,
  getModel,
  getSystemName,
  getSystemVersion,
  getVersion,
} from 'react-native-device-info';

export const getUserAgent = (): string =>
  `${getApplicationName()}/${getVersion()} (${getBundleId()}; build:${getBuildNumber()}; ${getModel()} ${getSystemName()} ${getSystemVersion()}) FetchClient`;
