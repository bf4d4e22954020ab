/*
 * Draws a chip for each persona and hands the tapped one to `onChoose`. It keeps no choice of its
 * own, so the filled chip moves only when the caller passes a new `voiceId`.
 */
import Box from '@mui/material/Box';
import Chip from '@mui/material/Chip';
import { DEFAULT_PERSONA, PERSONAS, type Persona } from '@/features/conversation/speech/personas';

const grid = { display: 'grid', gridTemplateColumns: { xs: 'repeat(3, 1fr)', sm: 'repeat(6, 1fr)' }, gap: 1 };

/** Stands between two settings rows. */
export function VoiceChooser({ voiceId, onChoose }: { voiceId?: string; onChoose(voice: Persona): void }) {
  // An unset `voiceId`, or one that is not in `PERSONAS`, falls back to the default.
  const chosen = PERSONAS.find((voice) => voice === voiceId) ?? DEFAULT_PERSONA;
  return (
    <Box data-settings-row role="group" aria-label="Voice" sx={{ ...grid, paddingBottom: 1.5 }}>
      {PERSONAS.map((voice) => (
        <Chip
          key={voice}
          label={voice}
          color="secondary"
          variant={voice === chosen ? 'filled' : 'outlined'}
          aria-pressed={voice === chosen}
          onClick={() => onChoose(voice)}
        />
      ))}
    </Box>
  );
}
