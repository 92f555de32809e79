const ReactNativeEnvironment = require(require('jest-expo/android/jest-preset').testEnvironment);
const { loadYoga } = require('yoga-layout/load');

/** Hands in what the preset hides or a test can't load: Node's own `fetch` and the phone's layout engine. */
module.exports = class extends ReactNativeEnvironment {
  async setup() {
    await super.setup();
    Object.assign(this.global, { nodeFetch: fetch, Yoga: await loadYoga() });
  }
};
