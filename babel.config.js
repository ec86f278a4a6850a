const isDevelopmentReact = (file) => /\/cjs\/(react|scheduler)[^/]*\.development\.js$/.test(file);

/** React's development version is empty in a build for production, which the one for browser tests is. */
const keepWarnings = ({ types }) => ({
  visitor: {
    MemberExpression: (path) =>
      path.matchesPattern('process.env.NODE_ENV') && path.replaceWith(types.stringLiteral('development')),
  },
});

/** Metro loads any module when something in it is first used; in tests these lists do, and load only what is opened. */
const isScreenList = (file) => /\/(register\.ts|\w+Stack(Screens)?\.tsx)$/.test(file);

module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === 'web');

  // Animations on a phone run on a second engine that is sent their source; a browser has one engine and needs no copy.
  const worklets = { plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: isBrowser }]] };

  // Fails the build where the compiler would silently leave a component without memoisation.
  const reactCompiler = { panicThreshold: 'all_errors' };

  const expo = { worklets: false, reanimated: false, 'react-compiler': reactCompiler };

  // Presets run from the last to the first, and this one wants to see what the other has done.
  return {
    presets: [() => worklets, ['babel-preset-expo', expo]],
    overrides: [
      { test: isDevelopmentReact, plugins: [keepWarnings] },
      { test: isScreenList, presets: [['babel-preset-expo', { ...expo, lazyImports: () => true }]] },
    ],
  };
};
