/*
 * Lets a person choose a colour by dragging, by clicking one of four theme presets or by typing
 * hex digits. The three ways end in the same onPick, and the component keeps no chosen colour
 * itself: it shows the color prop, apart from a draft that the hex field holds during typing.
 */
import Box from '@mui/material/Box';
import IconButton from '@mui/material/IconButton';
import InputBase from '@mui/material/InputBase';
import Stack from '@mui/material/Stack';
import { useTheme } from '@mui/material/styles';
import { useState } from 'react';
import { HexColorPicker } from 'react-colorful';
import { useRuledText } from '@/core/widgets/fields/useRuledText';
import { isHexColor } from '@/core/widgets/readableColor';
import { Swatch } from './Swatch';

interface Props {
  color: string;
  /** A finished pick, not each step of a drag. */
  onPick(color: string): void;
}

export function ColorPicker({ color, onPick }: Props) {
  const { themeAlertGreen, themeAlertRed, themeAlertOrange, themeAlertBlue } = useTheme().palette;
  return (
    <Stack sx={{ width: 260, gap: 1, '& .react-colorful': { width: 'auto' } }}>
      <HexColorPicker color={color} onChangeEnd={onPick} />
      <Box sx={{ display: 'flex', alignItems: 'center' }}>
        {[themeAlertGreen, themeAlertRed, themeAlertOrange, themeAlertBlue].map((preset) => (
          <IconButton
            key={preset}
            aria-label={preset}
            onClick={() => onPick(preset)}
            sx={{ paddingInline: 0.25 }}
          >
            <Swatch color={preset} />
          </IconButton>
        ))}
        <HexField color={color} onPick={onPick} />
      </Box>
    </Stack>
  );
}

/**
 * Strips what is not a hex digit and cuts the rest, so a pasted "12 34 56 78" becomes "#123456".
 */
const hexDigits = (typed: string) => `#${typed.replace(/[^\da-f]/gi, '').slice(0, 6)}`;

/** Picks a colour as soon as its digits are whole. */
function HexField({ color, onPick }: Props) {
  // Undefined when nobody is typing, so the field then follows color.
  const [typed, setTyped] = useState<string>();
  const { onBlur, ...field } = useRuledText({
    value: typed ?? color,
    rule: hexDigits,
    onChange(text) {
      setTyped(text);
      // A text that is not yet a colour stays a draft and is not reported.
      if (isHexColor(text)) onPick(text);
    },
  });
  return (
    <InputBase
      {...field}
      onBlur={() => {
        // Without this, an unfinished draft would go on hiding the current color.
        setTyped(undefined);
        onBlur();
      }}
      inputProps={{ 'aria-label': 'Hex color', spellCheck: false }}
      sx={{
        width: 104,
        marginLeft: 'auto',
        paddingInline: 1,
        border: 1,
        borderColor: 'mutedText',
        borderRadius: 1,
      }}
    />
  );
}
