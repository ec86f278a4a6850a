import { compare } from './compare';

const mockReadyStyles = {
  text: {
    color: '#242424',
    fontFamily: 'SourceSans3-Regular',
    fontSize: 16,
    lineHeight: 24,
    textDecorationLine: 'none',
  },
};

let mockReadyMade = false;

jest.mock('@libs/design-system/theme/useVantileStyles', () => {
  const { useVantileStyles: resolve } = jest.requireActual('@libs/design-system/theme/useVantileStyles');
  return {
    useVantileStyles: (...config: unknown[]) => (mockReadyMade ? mockReadyStyles : resolve(...config)),
  };
});
jest.mock('@libs/design-system/components/Text/Text.styles', () => {
  const { stylesConfig } = jest.requireActual('@libs/design-system/components/Text/Text.styles');
  return { stylesConfig: (props: unknown) => (mockReadyMade ? undefined : stylesConfig(props)) };
});

// What a phone runs, down to the native view: the tests' stand-in for React Native's text records every call, and
// Jest looks a module up anew whenever React Native is asked for one of its parts.
jest.mock('react-native/Libraries/Text/Text', () => jest.requireActual('react-native/Libraries/Text/Text'));
jest.mock('react-native/Libraries/Text/TextNativeComponent', () => ({ NativeText: 'RCTText' }));
jest.mock('react-native', () => {
  const parts = jest.requireActual('react-native');
  return Object.create(parts, { Text: { value: parts.Text }, StyleSheet: { value: parts.StyleSheet } });
});

const lines = Array.from({ length: 1000 }, (_, index) => `Line ${index}`);

it('mounts 1,000 themed texts next to the same texts with ready-made styles', () => {
  // React's development build would drown the difference in checks of its own.
  const environment = jest.replaceProperty(process, 'env', { ...process.env, NODE_ENV: 'production' });
  jest.resetModules();
  const { createElement } = require('react');
  const { create } = require('react-test-renderer');
  const { Text } = require('@libs/design-system/components/Text/Text');

  const mount = (readyMade: boolean) => () => {
    mockReadyMade = readyMade;
    const root = create(null);
    root.unstable_flushSync(() => root.update(lines.map((line) => createElement(Text, { key: line }, line))));
    if (root.toJSON().length !== lines.length) throw new Error('Not every text was mounted');
    root.unstable_flushSync(() => root.unmount());
  };

  compare('1,000 Text, themed / ready-made', mount(false), mount(true), 1.2);
  environment.restore();
});
