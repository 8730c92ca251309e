/** Stands for everything in a module that browsers don't get, and says so when somebody uses it. */
function leftOut() {
  throw new Error('scripts/bundling/findReplacement.js leaves this out of the app for browsers');
}

module.exports = new Proxy({}, { get: (_, name) => (name === '__esModule' ? true : leftOut) });
