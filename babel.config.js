const isDevelopmentReact = (file) => /\/cjs\/(react|scheduler)[^/]*\.development\.js$/.test(file);

/** React's development version is empty in a build for production, which the one for browser tests is. */
const keepWarnings = ({ types }) => ({
  visitor: {
    MemberExpression: (path) =>
      path.matchesPattern('process.env.NODE_ENV') && path.replaceWith(types.stringLiteral('development')),
  },
});

module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === 'web');

  // Animations on a phone run on a second engine that is sent their source; a browser has one engine and needs no copy.
  const worklets = { plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: isBrowser }]] };

  // Fails the build where the compiler would silently leave a component without memoisation.
  const reactCompiler = { panicThreshold: 'all_errors' };

  // As in the bundle, a module runs when something in it is first used: a test pays only for the screens that it opens.
  // The stand-ins must be there before. Jest doesn't notice a change of this line: run it once with --no-cache.
  const lazyImports = (name) => !name.startsWith('@simulator');

  // Presets run from the last to the first, and this one wants to see what the other has done.
  return {
    presets: [
      () => worklets,
      [
        'babel-preset-expo',
        {
          lazyImports,
          worklets: false,
          reanimated: false,
          'react-compiler': reactCompiler,
        },
      ],
    ],
    overrides: [{ test: isDevelopmentReact, plugins: [keepWarnings] }],
  };
};
