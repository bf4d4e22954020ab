/*
 * Switches a yes-or-no setting, either straight from its card or through a dialog with a draft.
 * The card's toggle writes at once through saveNow, while the dialog changes the draft and leaves
 * the write to decide. Both pass setUpdate on as isMerge, so the two ways write alike.
 */
import OffIcon from '@mui/icons-material/ToggleOff';
import OnIcon from '@mui/icons-material/ToggleOn';
import Box from '@mui/material/Box';
import FormControlLabel from '@mui/material/FormControlLabel';
import IconButton from '@mui/material/IconButton';
import Switch from '@mui/material/Switch';
import Typography from '@mui/material/Typography';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import type { CardField, Member } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { SKIP, write } from '../frame/Verdict';

interface Props {
  /** Writes the field alone, and creates its record when that is missing. */
  setUpdate?: boolean;
}

export const BooleanSettingEditor = settingEditor<Props, unknown>(
  ({ setUpdate: isMerge }): Member<unknown> => ({
    // Anything but true turns into true, a missing value included; true turns into false. Without
    // saveNow the button is disabled.
    show: (field) => (
      <Toggle {...field} onToggle={() => field.saveNow?.(write(field.value !== true, { isMerge }))} />
    ),
    // The switch needs a definite state, so a missing value opens as false.
    open: (value) => value ?? false,
    input: ({ label, draft, change }) => (
      <FormControlLabel
        label={`${label} => `}
        labelPlacement="start"
        control={<Switch checked={draft === true} onChange={(_, checked) => change(checked)} />}
        sx={{ justifyContent: 'space-between', margin: 0 }}
      />
    ),
    // The draft is compared with the stored value itself. For a missing field the draft false
    // differs from undefined, so false is written rather than skipped.
    decide: (opened, draft) => (draft === opened ? SKIP : write(draft, { isMerge })),
  }),
);

function Toggle({ label, value, infoText, saveNow, onToggle }: CardField & { onToggle(): void }) {
  const Icon = value === true ? OnIcon : OffIcon;
  // Three states are told apart by colour: on, missing, and any other value, which counts as off.
  const color = value === true ? 'successText' : value === undefined ? 'mutedText' : 'errorText';
  return (
    <Box sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
      <IconButton
        role="switch"
        aria-label={label}
        aria-checked={value === true}
        disabled={!saveNow}
        onClick={oncePerTap(onToggle)}
        sx={{ padding: 0.25 }}
      >
        <Icon sx={{ fontSize: 38, color }} />
      </IconButton>
      <Box>
        <Typography variant="body2">{label}</Typography>
        {infoText && (
          <Typography variant="caption" component="p" color="textSecondary">
            {infoText}
          </Typography>
        )}
      </Box>
    </Box>
  );
}
