const worker = require('metro-transform-worker');

/** In the browser the page's address chooses the phone, so the platform must not become a constant. */
module.exports = {
  ...worker,
  transform: (config, projectRoot, filename, data, options) =>
    worker.transform(config, projectRoot, filename, data, {
      ...options,
      inlinePlatform: options.platform !== 'web' && options.inlinePlatform,
    }),
};
