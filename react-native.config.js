// The library of the app-events service ends an app that names no account with it: only a build that does holds it.
const withoutIt = { platforms: { android: null, ios: null } };
const hasAccount = process.env.EXPO_PUBLIC_APP_EVENTS_ID && process.env.EXPO_PUBLIC_APP_EVENTS_TOKEN;

module.exports = {
  dependencies: hasAccount ? {} : { 'react-native-fbsdk-next': withoutIt },
};
