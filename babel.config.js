const options = { reanimated: false, worklets: false };

module.exports = api => {
  api.cache(true);
  return {
    // Loads each import at its first use, in libraries, too. What has to run early, such as a polyfill, is
    // imported without a name, and stays in its place.
    presets: [['babel-preset-expo', { ...options, lazyImports: () => true }]],
    env: {
      test: {
        // The phone's profile: its engine supports async functions, which would otherwise be compiled to slow
        // code.
        presets: [['babel-preset-expo', { ...options, unstable_transformProfile: 'hermes-stable' }]],
        // Jest doesn't support `import()`, as Metro does.
        plugins: ['@babel/plugin-transform-dynamic-import'],
      },
    },
  };
};
