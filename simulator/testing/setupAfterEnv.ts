import { configure } from '@testing-library/react-native';
import { closeNetwork } from './network';

require('react-native-reanimated').setUpTests();
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('react-native-device-info', () => require('react-native-device-info/jest/react-native-device-info-mock'));
jest.mock('@lodev09/react-native-true-sheet', () => require('./TrueSheet'));
jest.mock('@preeternal/react-native-cookie-manager', () => ({ default: require('./cookieManager').cookieManager }));
jest.mock('react-native-webview', () => require('./WebView'));

// A first answer waits for the gateway to be loaded, on a machine that runs many files at once.
configure({ asyncUtilTimeout: 20_000 });

afterAll(closeNetwork);
