module.exports = {
  preset: '@react-native/jest-preset',
  roots: ['<rootDir>/app', '<rootDir>/packages', '<rootDir>/practice'],
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  setupFiles: ['<rootDir>/practice/testing/setup.js'],
  transform: { '^.+\\.(js|mjs|ts|tsx)$': 'babel-jest' },
  transformIgnorePatterns: [],
  moduleFileExtensions: ['ts', 'tsx', 'js', 'mjs', 'jsx', 'json'],
  // On an empty cache whole packages compile during the first tests.
  testTimeout: 30000,
};
