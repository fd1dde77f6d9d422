module.exports = {
  presets: ['module:@react-native/babel-preset'],
  // d3 re-exports whole modules under a name.
  plugins: ['@babel/plugin-transform-export-namespace-from'],
};
