// The phone run: the app's own entry under the Android preset, with everything native stood in for.
const preset = require('jest-expo/android/jest-preset');

process.env.TZ = 'Asia/Kolkata';

const [scripts, [babel, options]] = Object.entries(preset.transform).find(([, how]) => Array.isArray(how));
const [notTranspiled, ...alsoNot] = preset.transformIgnorePatterns;

module.exports = {
  rootDir: '../..',
  preset: 'jest-expo/android',
  displayName: 'phone',
  testMatch: ['<rootDir>/phone/*.test.ts?(x)'],
  // The first screen of a file waits until the whole app is transpiled.
  testTimeout: 600_000,
  globalSetup: '<rootDir>/phone/jest/startServer.js',
  globalTeardown: '<rootDir>/phone/jest/stopServer.js',
  testEnvironment: '<rootDir>/phone/jest/environment.js',
  resolver: '<rootDir>/phone/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup.js', '<rootDir>/phone/natives.ts'],
  modulePathIgnorePatterns: ['<rootDir>/android', '<rootDir>/dist'],
  moduleNameMapper: {
    '^@react-native-firebase/app/dist/module/internal/nativeModule$':
      '<rootDir>/node_modules/@react-native-firebase/app/dist/module/internal/nativeModule.android.js',
    // The browser's half of that library, which Metro leaves out as well.
    '^@?firebase/': '<rootDir>/node_modules/metro-runtime/src/modules/empty-module.js',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  transform: {
    [scripts]: [
      babel,
      {
        ...options,
        caller: { ...options.caller, supportsReactCompiler: true },
        plugins: [require.resolve('./importAtOnce.js')],
      },
    ],
  },
  transformIgnorePatterns: [
    notTranspiled.replace('(.pnpm|', '(.pnpm|@eabdullazyanov|lottie-react-native|'),
    ...alsoNot,
  ],
};
