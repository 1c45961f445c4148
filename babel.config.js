module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // Metro understands `import()` itself. Jest needs it turned into a `require`.
  plugins: api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [],
});
