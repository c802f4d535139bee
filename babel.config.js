module.exports = api => {
  api.cache(true);
  return {
    presets: [['babel-preset-expo', { reanimated: false, worklets: false }]],
    // Metro knows `import()`, Jest doesn't.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
