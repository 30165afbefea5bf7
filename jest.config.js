// The drivers' phones: the time of China, and Android.
process.env.TZ = 'Asia/Shanghai';

module.exports = {
  preset: '@react-native/jest-preset',
  haste: {defaultPlatform: 'android', platforms: ['android', 'ios', 'native']},
  setupFilesAfterEnv: ['<rootDir>/host/testing/setup.ts'],
  // The preset's components are mocks, and would keep whatever they were ever drawn with.
  clearMocks: true,
  // No test waits in real time, but the first one on a cold cache waits for the compiler.
  testTimeout: 60_000,
  // After all tests, a worker has a gigabyte to give back.
  workerGracefulExitTimeout: 10_000,
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}', '<rootDir>/host/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|@react-navigation|react-native-.*|lossless-json)/)',
  ],
};
