// The phone run: the app's own entry under the presets of both systems, with everything native stood in for.
process.env.TZ = 'Asia/Kolkata';

const on = (system, tests) => {
  const preset = require(`jest-expo/${system}/jest-preset`);
  const [scripts, [babel, options]] = Object.entries(preset.transform).find(([, how]) => Array.isArray(how));
  const [notTranspiled, ...alsoNot] = preset.transformIgnorePatterns;
  return {
    rootDir: '<rootDir>/../..',
    preset: `jest-expo/${system}`,
    displayName: system,
    testMatch: tests.map((name) => `<rootDir>/phone/${name}`),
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
};

module.exports = {
  // The first screen of a file waits until the whole app is transpiled.
  testTimeout: 600_000,
  projects: [on('android', ['*.test.ts?(x)']), on('ios', ['newcomer.test.ts', 'windows.test.tsx'])],
};
