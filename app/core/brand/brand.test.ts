/*
 * Checks that the platform alone picks the edition, with its name, flags and pages, while the
 * brand key set by the host only answers `isBrand`. The key is module state, so it is put back
 * after each test.
 */
import { Platform } from 'react-native';
import { appUsesFeature, TAX_CERTIFICATION } from './featureFlags';
import {
  FENNICK,
  getAppName,
  HOLDMERE,
  isAppName,
  isBrand,
  ORVELLA,
  PLENFORD,
  setBrand,
} from './brandIdentity';
import { GENERAL_CONDITIONS, getBrandURL, getZalbrookURLs } from './brandLinks';

afterEach(() => {
  jest.restoreAllMocks();
  setBrand(ORVELLA);
});

test('the edition follows the phone, whatever brand the host names', () => {
  setBrand('Fennick');
  expect(isBrand(FENNICK)).toBe(true);
  expect(getAppName()).toBe('Plenford');
  expect(isAppName(PLENFORD)).toBe(true);
  expect(appUsesFeature(TAX_CERTIFICATION)).toBe(true);
  expect(getBrandURL(GENERAL_CONDITIONS)).toBe('');
  expect(getZalbrookURLs()).toBeDefined();

  // Nothing is reloaded: the edition is looked up on each call, so the same functions answer
  // differently from here on.
  jest.replaceProperty(Platform, 'OS', 'android');
  expect(isBrand(FENNICK)).toBe(true);
  expect(isAppName(HOLDMERE)).toBe(true);
  expect(appUsesFeature(TAX_CERTIFICATION)).toBe(false);
  expect(getBrandURL(GENERAL_CONDITIONS)).not.toBe('');
  expect(getZalbrookURLs()).toBeUndefined();
});

test('a host that names no brand matches none', () => {
  expect(isBrand(ORVELLA)).toBe(true);
  setBrand(undefined);
  expect(isBrand(ORVELLA)).toBe(false);
});
