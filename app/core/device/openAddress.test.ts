/*
 * Runs addresses through `openAddress` against a mocked `Linking.openURL` and compares the exact
 * text that would reach the phone.
 */
import { Linking } from 'react-native';
import { openAddress } from './openAddress';

// An escape already there, as "%25", consists of printable ASCII and so is not escaped a second
// time.
test.each([
  [' https://example.com/a b?c=50%25 ', 'https://example.com/a%20b?c=50%25'],
  ['mailto:help@example.com?subject=Rückfrage', 'mailto:help@example.com?subject=R%C3%BCckfrage'],
  ['tel:+1 800\u00a0555', 'tel:+1800555'],
  ['tel:٠٨٠٠ ٥٥٥', 'tel:0800555'],
  ['https://example.com/😀\ud83d', 'https://example.com/%F0%9F%98%80'],
])('writes "%s" as older iPhones take it', (address, written) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  openAddress(address);
  expect(openURL).toHaveBeenCalledWith(written);
});
