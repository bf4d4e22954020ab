/*
 * Checks the finished theme: which brand colours get into it, and whether texts and field borders
 * stay readable whatever the brand. The contrast tests run each sample brand in both modes, on the
 * palette and overrides alone, without rendering anything. Tests with `toBe` rely on `appTheme`
 * returning the same object for the same usable colours.
 */
import { getContrastRatio, type Palette } from '@mui/material/styles';
import { describe, expect, test } from 'vitest';
import type { DefaultSet } from '@/core/data/records/signupCode';
import { appTheme } from './appTheme';
import { welcomeStyles } from './styles/welcomeStyles';
import { themePalette } from './themePalette';

/**
 * In light mode `primary` becomes the ground of the page, `front` that of the paper and `back`
 * that of the bars. The code needs more than two characters, or `brandColors` drops every colour.
 */
const brand = (button: string, info: string, primary: string, front: string, back: string): DefaultSet => ({
  programCode: '#BRAND',
  programColorButton: button,
  programColorInfo: info,
  programColorPrimary: primary,
  programColorFront: front,
  programColorBack: back,
});
const FOREST = brand('#1B6B4A', '#C9822B', '#F3EFE4', '#FFFDF7', '#17382B');

describe('branding', () => {
  test('fills every slot in light mode', () => {
    expect(appTheme(FOREST, false).palette).toMatchObject({
      secondary: { main: '#1B6B4A', light: '#C9822B' },
      accentText: '#1B6B4A',
      backPrimary: '#F3EFE4',
      backPaper: '#FFFDF7',
      backTertiary: '#17382B',
    });
  });

  test('gives dark mode only its accents', () => {
    // The brand's light grounds, #F3EFE4 and #FFFDF7, must not come through here.
    expect(appTheme(FOREST, true).palette).toMatchObject({
      secondary: { main: '#1B6B4A', light: '#C9822B' },
      backPrimary: '#051313',
      backPaper: '#2f3132',
      themeText: '#F5F5F6',
    });
  });

  test.each(['red', '#abcd', '#12345g', '#11223344', 'rgb(1,2,3)', '#112233;}body{display:none', ''])(
    'ignores the colour "%s"',
    (color) => {
      // Each colour is dropped on its own, so with all five unusable the cache key equals that of
      // the empty set. A value with a ';' would otherwise end its CSS rule and start another.
      expect(appTheme(brand(color, color, color, color, color), false)).toBe(appTheme({}, false));
    },
  );

  test('takes a short colour for its long form', () => {
    const short = brand('#1B6', '#C82', '#FFE', '#FFF', '#132');
    const long = brand('#11BB66', '#CC8822', '#FFFFEE', '#FFFFFF', '#113322');
    // Each digit is doubled before the cache key is made, so '#1B6' and '#11BB66' lead to one
    // theme.
    expect(appTheme(short, false)).toBe(appTheme(long, false));
  });

  test('ignores a set without a proper code', () => {
    expect(appTheme({ ...FOREST, programCode: '#A' }, false)).toBe(appTheme({}, false));
  });
});

/**
 * Roles that may stand on the page as well as on paper, so each has to pass on both.
 */
const CONTENT_TEXTS = [
  'subtitleText',
  'accentText',
  'supportText',
  'mutedText',
  'errorText',
  'successText',
  'warningText',
] as const;

/**
 * Lists 25 pairs: seven texts with a ground of their own, and nine that are tried on both page and
 * paper.
 */
const textsOnGrounds = (palette: Palette): [name: string, text: string, ground: string][] => [
  ['pageText', palette.pageText, palette.backPrimary],
  ['paperText', palette.paperText, palette.backPaper],
  ['barText', palette.barText, palette.backTertiary],
  ['barAccent', palette.barAccent, palette.backTertiary],
  ['white', palette.white, palette.themeAltLoading],
  ['onSecondary', palette.onSecondary, palette.secondary.main],
  ['onSecondaryLight', palette.onSecondaryLight, palette.secondary.light],
  ...[palette.backPrimary, palette.backPaper].flatMap(
    (ground): ReturnType<typeof textsOnGrounds> => [
      ['text.primary', palette.text.primary, ground],
      ['text.secondary', palette.text.secondary, ground],
      ...CONTENT_TEXTS.map((role): [string, string, string] => [role, palette[role], ground]),
    ],
  ),
];

// The brands go to the extremes. Middle grey is the tightest case: on #777777 white reaches only
// about 4.48, just short of 4.5, while black reaches about 4.69.
describe.each([
  ['no brand', {}],
  ['a tasteful brand', FOREST],
  ['a pale brand', brand('#FFF9C4', '#FFFFFF', '#FFFFFF', '#FAFAFA', '#EEEEEE')],
  ['a dark brand', brand('#101010', '#000080', '#121212', '#202040', '#000000')],
  ['a brand of middle greys', brand('#777777', '#777777', '#808080', '#777777', '#777777')],
])('with %s', (_, set) => {
  test.each([false, true])('every text can be read on its ground (dark mode: %s)', (darkMode) => {
    const pairs = textsOnGrounds(appTheme(set, darkMode).palette);
    // 4.5 is the WCAG AA minimum for normal text. Comparing the failing pairs with an empty list
    // makes a failure name all of them at once.
    expect(pairs.filter(([, text, ground]) => getContrastRatio(text, ground) < 4.5)).toEqual([]);
  });

  test.each([false, true])('a field is known by its border (dark mode: %s)', (darkMode) => {
    const { palette, components } = appTheme(set, darkMode);
    const outline = components?.MuiOutlinedInput?.styleOverrides?.notchedOutline as { borderColor: string };
    // WCAG asks for 3 where a control is known by its outline, less than for text.
    for (const ground of [palette.backPrimary, palette.backPaper])
      expect(getContrastRatio(outline.borderColor, ground)).toBeGreaterThanOrEqual(3);
  });
});

// No single colour could do both: #111111 and #FFFFFF differ by about 18.9, so the best compromise
// reaches its square root, about 4.35, on each.
test('page and paper each get their own text colour where a brand makes one dark and one light', () => {
  const { palette } = appTheme(brand('', '', '#111111', '#FFFFFF', ''), false);
  expect(getContrastRatio(palette.pageText, '#111111')).toBeGreaterThanOrEqual(4.5);
  expect(getContrastRatio(palette.paperText, '#FFFFFF')).toBeGreaterThanOrEqual(4.5);
});

// The light hours run from 9 to 17 inclusive; each limit is tested from both sides.
test.each([
  [8, false],
  [9, true],
  [17, true],
  [18, false],
])('at %i o’clock the welcome frames are light: %s', (hour, isLight) => {
  expect(welcomeStyles(themePalette(false, {}), hour).buttonTextDark).toBe(isLight);
});
