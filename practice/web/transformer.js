const worker = require('metro-transform-worker');

/**
 * In the browser the page's address chooses the phone, so the platform must not become a constant;
 * and components are marked, so that an edit replaces them without losing their state.
 */
const browserOptions = { inlinePlatform: false, hot: true };

module.exports = {
  ...worker,
  transform: (config, projectRoot, filename, data, options) =>
    worker.transform(config, projectRoot, filename, data, {
      ...options,
      ...(options.platform === 'web' && browserOptions),
    }),
};
