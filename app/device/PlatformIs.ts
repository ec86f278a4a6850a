import { Platform } from 'react-native';

export const PlatformIs = {
  android: () => Platform.OS === 'android',
  ios: () => Platform.OS === 'ios',
};
