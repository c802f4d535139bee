const options = { reanimated: false, worklets: false };

module.exports = api => {
  api.cache(true);
  return {
    presets: [['babel-preset-expo', options]],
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
