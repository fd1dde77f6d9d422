// Starts live reload in development, then loads the host; `require` keeps this order, where
// imports would be hoisted.
if (__DEV__) {
  require('./liveReload').startLiveReload();
}
require('../host');
