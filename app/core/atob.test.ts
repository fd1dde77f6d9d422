/**
 * Removes the engine's `atob`, loads the replacement in a fresh module registry, and compares both
 * on padded and unpadded texts.
 */
declare const atob: (base64: string) => string;

test('an engine without base64 gets it, and HTML can be read', () => {
  const own = atob;
  Reflect.deleteProperty(globalThis, 'atob');
  jest.isolateModules(() => require('./atob'));
  expect(atob).not.toBe(own);
  for (const text of ['', 'YQ==', 'YWI=', 'w7wr/w', 'XlvDpC16XSskCg==']) {
    expect(atob(text)).toBe(own(text));
  }
  expect(() => atob('a-b_')).toThrow();
});
