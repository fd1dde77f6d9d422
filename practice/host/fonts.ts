import { phone } from '../web/phone';

/** The files of the free typeface that stands in for the app's, and the characters in each. */
const FILES = {
  latin:
    'U+0000-00FF, U+0131, U+0152-0153, U+02BB-02BC, U+02C6, U+02DA, U+02DC, U+0304, U+0308, U+0329, ' +
    'U+2000-206F, U+20AC, U+2122, U+2191, U+2193, U+2212, U+2215, U+FEFF, U+FFFD',
  'latin-extended':
    'U+0100-02BA, U+02BD-02C5, U+02C7-02CC, U+02CE-02D7, U+02DD-02FF, U+1D00-1DBF, U+1E00-1E9F, ' +
    'U+1EF2-1EFF, U+2020, U+20A0-20AB, U+20AD-20C0, U+2113, U+2C60-2C7F, U+A720-A7FF',
  cyrillic: 'U+0301, U+0400-045F, U+0490-0491, U+04B0-04B1, U+2116',
};

const addFace = (family: string, weight: string, { slant = '', style = 'normal' } = {}) => {
  for (const [file, unicodeRange] of Object.entries(FILES)) {
    const source = `url("fonts/${file}${slant}.woff2")`;
    document.fonts.add(new FontFace(family, source, { style, unicodeRange, weight }));
  }
};

const ALL_WEIGHTS = '300 900';
const ITALIC = '-italic';

/** The host brings the app's typeface, under the names that its phone has for it and no other. */
export const installFonts = (): void => {
  addFace('Host', ALL_WEIGHTS);
  if (phone === 'ios') {
    addFace('Proxima Nova', ALL_WEIGHTS);
    addFace('Proxima Nova', ALL_WEIGHTS, { slant: ITALIC, style: 'italic' });
  } else {
    addFace('proxima_nova_light', '300');
    addFace('proxima_nova_regular', '400');
    addFace('proxima_nova_bold', '700');
    addFace('proxima_nova_italic', '400', { slant: ITALIC });
  }
};
