import Box from '@mui/material/Box';
import IconButton from '@mui/material/IconButton';
import Stack from '@mui/material/Stack';
import { useTheme } from '@mui/material/styles';
import { HexColorInput, HexColorPicker } from 'react-colorful';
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
      <Box
        sx={{
          display: 'flex',
          alignItems: 'center',
          '& input': {
            width: 92,
            marginLeft: 'auto',
            padding: 1,
            border: 1,
            borderColor: 'divider',
            borderRadius: 1,
            background: 'none',
            color: 'inherit',
          },
        }}
      >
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
        <HexColorInput prefixed aria-label="Hex color" color={color} onChange={onPick} />
      </Box>
    </Stack>
  );
}
