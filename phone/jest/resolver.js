const resolve = require(require('jest-expo/android/jest-preset').resolver);

// The worklets library runs in a test only without its `.native` files.
module.exports = (request, options) => {
  const isWorklets = `${options.basedir} ${request}`.includes('react-native-worklets');
  const extensions = options.extensions?.filter((each) => !isWorklets || !each.includes('native'));
  return resolve(request, { ...options, extensions });
};
