// Jest runs only what needs React Native's Android build; everything else is Vitest's.
module.exports = {
  preset: 'jest-expo/android',
  roots: ['<rootDir>/src'],
  testMatch: ['**/*.android.test.{ts,tsx}'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@react-native-async-storage/async-storage$': '@react-native-async-storage/async-storage/jest/async-storage-mock',
  },
  setupFiles: ['<rootDir>/src/platform/testing/nativeModules.ts'],
  // A file's first test may compile the whole route tree.
  testTimeout: 180_000,
};
