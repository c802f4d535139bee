const options = { reanimated: false, worklets: false };

module.exports = api => {
  api.cache(true);
  return {
    // A default import, too, is read when it is first used.
    presets: [['babel-preset-expo', { ...options, lazyImports: true }]],
    env: {
      test: {
        // As for the phone, whose engine knows async functions itself; else they are slow.
        presets: [['babel-preset-expo', { ...options, unstable_transformProfile: 'hermes-stable' }]],
        // Metro knows `import()`, Jest doesn't.
        plugins: ['@babel/plugin-transform-dynamic-import'],
      },
    },
  };
};
