const DIGITS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';

const decodeBase64 = (text: string): string => {
  let decoded = '';
  let value = 0;
  let bits = 0;
  for (const sign of text.replace(/=+$/, '')) {
    const digit = DIGITS.indexOf(sign);
    if (digit < 0) {
      throw new Error('Not base64');
    }
    value = ((value << 6) | digit) & 0xffff;
    bits += 6;
    if (bits >= 8) {
      bits -= 8;
      decoded += String.fromCharCode((value >> bits) & 0xff);
    }
  }
  return decoded;
};

// What reads HTML takes it from the engine as it loads. React Native promises none.
if (!('atob' in globalThis)) {
  Object.assign(globalThis, { atob: decodeBase64 });
}
