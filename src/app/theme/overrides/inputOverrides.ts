/*
 * Styles text fields, selects, checkboxes, switches, sliders and progress bars from one palette.
 * It first works out whether the text is darker than the paper, and from that the fill of the
 * fields and the grounds their border must stand out from. Behaviour comes along as default props:
 * where the caret starts, the direction of the text and how a select's list treats a release.
 */
import { getLuminance, type ThemeOptions } from '@mui/material/styles';
import type { SyntheticEvent } from 'react';
import { noticeableColor } from '@/core/widgets/readableColor';
import type { AppPalette } from '../themePalette';

/** The kit's controls default to the primary colour, which is white here. */
const accented = { defaultProps: { color: 'secondary' } } as const;

/** In a field of several lines browsers put it before a text that is opened for changing. */
function caretAtEnd(field: HTMLElement | null) {
  // React calls a ref with null when the field goes, which `instanceof` turns away along with
  // single-line inputs. A field without the focus is left alone. Start and end are equal, so
  // 'Rest' gets a caret at 4 and no selection. The function has to keep its identity: one made
  // anew on each render would be called again each time and throw the caret to the end during
  // typing.
  if (field instanceof HTMLTextAreaElement && field === document.activeElement)
    field.setSelectionRange(field.value.length, field.value.length);
}

/**
 * Runs in the capture phase on the list's paper, so the release stops before it reaches an item. A
 * click is an event of its own and still gets through.
 */
const stopRelease = (event: SyntheticEvent) => event.stopPropagation();

export function inputOverrides(palette: AppPalette): ThemeOptions['components'] {
  // The negative offset draws the ring inside the control's edge.
  const ringOnFocus = { '&.Mui-focusVisible': { outline: '2px solid var(--focus-ring)', outlineOffset: -2 } };
  // A brand's own colour may be too dark for a dark page.
  const legibleMark = { '&.Mui-checked:not(.Mui-disabled)': { color: palette.accentText } };
  // Asks the colours and not the mode, because a brand can have dark paper in light mode. On
  // #202040 a readable text is lighter than the paper, so the field gets the dark, translucent
  // fill.
  const hasDarkText = getLuminance(palette.text.primary) < getLuminance(palette.backPaper);
  // The border colour starts from `themeGrey` and is fitted to all of these grounds together; the
  // third counts only with dark text.
  const grounds = [palette.backPrimary, palette.backPaper, ...(hasDarkText ? [palette.themeNaviGrey] : [])];

  // `accented` holds nothing but default props, so spreading it never collides with the style
  // overrides beside it. The hover border leaves out disabled, failing and focused fields, which
  // would otherwise lose the border that shows their state. Checked marks leave out disabled ones
  // for the same reason. The medium switch has a thumb of 18 px with a margin of 1 px on each
  // side, so it takes up 20 px.
  return {
    MuiTextField: accented,
    MuiFormControl: accented,
    MuiInputBase: {
      defaultProps: { slotProps: { input: { dir: 'auto', ref: caretAtEnd } } },
      styleOverrides: {
        root: { fontSize: 16 },
        input: { '&::placeholder': { color: palette.mutedText, opacity: 1 } },
      },
    },
    MuiInput: accented,
    MuiOutlinedInput: {
      styleOverrides: {
        root: {
          borderRadius: '15px 15px 0 15px',
          backgroundColor: hasDarkText ? 'rgba(241,240,238,.9)' : 'rgba(0,0,0,.2)',
          '&:hover:not(.Mui-disabled, .Mui-error, .Mui-focused) .MuiOutlinedInput-notchedOutline': {
            borderColor: palette.accentText,
          },
          '&.Mui-focused:not(.Mui-error) .MuiOutlinedInput-notchedOutline': {
            borderColor: palette.text.primary,
          },
        },
        notchedOutline: { borderColor: noticeableColor(palette.themeGrey, ...grounds) },
      },
    },
    MuiFormLabel: {
      styleOverrides: {
        root: { '&.Mui-focused': { color: palette.accentText }, '&.Mui-error': { color: palette.errorText } },
      },
    },
    MuiInputLabel: { styleOverrides: { root: { fontSize: 16 } } },
    MuiFormHelperText: {
      styleOverrides: {
        root: { fontSize: '0.75rem', lineHeight: 1.4, '&.Mui-error': { color: palette.errorText } },
      },
    },
    MuiSelect: {
      // The list may open under a press that lasts, whose release would choose what happens to lie there.
      defaultProps: { MenuProps: { slotProps: { paper: { onMouseUpCapture: stopRelease } } } },
      styleOverrides: { select: { color: palette.accentText }, icon: { color: palette.accentText } },
    },
    MuiFormControlLabel: { styleOverrides: { label: { color: palette.accentText } } },
    MuiCheckbox: { ...accented, styleOverrides: { root: { ...legibleMark, ...ringOnFocus } } },
    MuiRadio: {
      ...accented,
      styleOverrides: { root: { color: palette.accentText, ...legibleMark, ...ringOnFocus } },
    },
    MuiSwitch: {
      ...accented,
      styleOverrides: {
        root: {
          variants: [
            {
              props: { size: 'medium' },
              style: {
                padding: 7,
                '& .MuiSwitch-thumb': { width: 18, height: 18, margin: 1 },
                '& .MuiSwitch-switchBase.Mui-checked': { color: palette.white },
                '& .MuiSwitch-switchBase.Mui-checked:not(.Mui-disabled) + .MuiSwitch-track': { opacity: 1 },
              },
            },
          ],
        },
        switchBase: ringOnFocus,
        track: { borderRadius: 12 },
      },
    },
    MuiSlider: {
      ...accented,
      styleOverrides: {
        rail: { height: 9, borderRadius: 10 },
        track: { height: 9, borderRadius: 10, border: 0, backgroundColor: palette.themeGold, opacity: 0.7 },
        thumb: {
          '&:hover, &.Mui-active, &.Mui-focusVisible': { boxShadow: 'none' },
          '&.Mui-focusVisible': { outline: '2px solid var(--focus-ring)', outlineOffset: 2 },
        },
        mark: { height: '20%', backgroundColor: palette.secondary.main },
      },
    },
    MuiCircularProgress: accented,
    MuiLinearProgress: { ...accented, styleOverrides: { root: { height: 6, borderRadius: 3 } } },
  };
}
