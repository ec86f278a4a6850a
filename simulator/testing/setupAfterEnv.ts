import { configure } from '@testing-library/react-native';
import { closeNetwork } from './network';

require('react-native-reanimated').setUpTests();
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('react-native-device-info', () => require('react-native-device-info/jest/react-native-device-info-mock'));
jest.mock('@lodev09/react-native-true-sheet', () => require('./TrueSheet'));
jest.mock('@preeternal/react-native-cookie-manager', () => ({ default: require('./cookieManager').cookieManager }));
jest.mock('react-native-webview', () => require('./WebView'));

// In seconds. Long enough for a machine whose cores are all busy: who waits for a condition goes on once it holds.
const { PATIENCE = '60' } = process.env;
configure({ asyncUtilTimeout: Number(PATIENCE) * 1000 });

afterAll(closeNetwork);
