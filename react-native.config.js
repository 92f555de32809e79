// The library of the app-events service ends an app that names no account with it: only a build that does holds it.
const withoutIt = { platforms: { android: null } };

module.exports = {
  dependencies: process.env.EXPO_PUBLIC_APP_EVENTS ? {} : { 'react-native-fbsdk-next': withoutIt },
};
