/*
 * Shows a colour setting with a swatch and lets a new one be picked in a dialog. The picker and
 * the buttons for the default and the stored colour all go through pick, which puts the choice
 * into the draft. The default is only displayed until then, and decideText checks the draft as a
 * hex colour on saving.
 */
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { inWriting } from '@/core/data/storedValues';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import type { Member, OpenField } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { ValueRow } from '../frame/ValueRow';
import { decideText } from '../texts/decideText';
import { isColor, Swatch } from './Swatch';

/**
 * Loaded through a dynamic import, apart from the code of the card.
 */
const ColorPicker = lazyComponent(() => import('./ColorPicker'), 'ColorPicker');

interface Props {
  /** Stands for a missing field, and is written only when it is chosen. */
  defaultValue?: string;
}

export const ChangeColorSetting = settingEditor<Props, string>(
  ({ defaultValue }): Member<string> => ({
    dialogTitle: 'Change Color',
    show({ value, shownLabel }) {
      const text = inWriting(value) || defaultValue;
      // The stored value comes first, and the default steps in when that is not a colour.
      const color = [inWriting(value), defaultValue].find(isColor);
      return (
        <ValueRow label={shownLabel}>
          {text && (
            <>
              {color && <Swatch color={color} />}
              {text}
            </>
          )}
        </ValueRow>
      );
    },
    open: inWriting,
    input: (field) => <ColorInput field={field} defaultValue={defaultValue} />,
    // Without emptyOption an empty draft is skipped, so saving without a choice does not write the
    // default.
    decide: (opened, draft) => decideText(opened, draft, { hexColorFormat: true }),
  }),
);

function ColorInput({ field, defaultValue }: Props & { field: OpenField<string> }) {
  const { palette } = useTheme();
  const { draft } = field;
  // Choices are kept in capitals, so picking a stored #abc again gives #ABC, which counts as a
  // change.
  const pick = (color: string) => field.change(color.toUpperCase());
  // Gives no button for a text that is missing or not a colour.
  const offer = (color: string | undefined, name: string) =>
    isColor(color) && (
      <Button color="inherit" onClick={() => pick(color)} sx={{ textTransform: 'none' }}>
        <Swatch color={color} />
        {color} ({name})
      </Button>
    );

  return (
    <Stack role="group" aria-label={field.label} sx={{ alignItems: 'center', gap: 1 }}>
      <div>
        {offer(defaultValue, 'Default')}
        {offer(inWriting(field.value), 'Initial')}
      </div>
      <ColorPicker color={[draft, defaultValue].find(isColor) ?? palette.themeAlertGreen} onPick={pick} />
      <Typography sx={{ minHeight: 24, fontWeight: 700 }}>
        {isColor(draft) && <Swatch color={draft} />}
        {draft || defaultValue}
      </Typography>
    </Stack>
  );
}
