import Box from '@mui/material/Box';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { cssUrl } from '@/core/data/storedText';
import { satisfied1, satisfied2, satisfied3, satisfied4, satisfied5 } from '@/core/widgets/media';
import { type Bands, Face } from '../Face';
import type { Moods } from './journalDays';

const PICTURES = [satisfied1, satisfied2, satisfied3, satisfied4, satisfied5];
const BANDS: Bands = [
  [5, 5, 'themeAlertGreen'],
  [4, 4, 'mutedText'],
  [3, 3, 'mutedText'],
  [2, 2, 'themeAlertOrange'],
  [1, 1, 'themeAlertRed'],
];

/** The diary does without moods while their record is missing or can't be read. */
export const useWeeklyMoods = (week: string) =>
  useDocument(useGateway().insightsArchive(useSessionUser().uid, week)).data;

/** A background for the mood in which the day ended, or else began. */
export function moodPicture({ morning, evening }: Moods): string {
  const face = cssUrl(PICTURES[(evening || morning || 0) - 1] ?? satisfied3);
  // Behind the face lies its own forehead, so enlarged that it is just a colour.
  return `${face} center bottom / 76px no-repeat, ${face} 50% 15% / 1500% 4000%`;
}

const FACE_SIZE = 26;
/** As high without moods, which come later than the diary: nothing may move away from under a finger. */
const bars = {
  gridColumn: '1 / -1',
  display: 'grid',
  gridTemplateColumns: '1fr 1fr',
  gap: '2px',
  minHeight: FACE_SIZE,
};

/** Two bars that grow from the middle: the morning to the left, the evening to the right. */
export function MoodBars({ moods: { morning = 0, evening = 0 } }: { moods: Moods }) {
  return (
    <Box sx={bars}>
      <MoodBar name="Morning" level={morning} color="moodMorningBar" direction="row-reverse" />
      <MoodBar name="Evening" level={evening} color="secondary.main" direction="row" />
    </Box>
  );
}

function MoodBar({
  name,
  level,
  color,
  direction,
}: {
  name: string;
  level: number;
  color: string;
  direction: 'row' | 'row-reverse';
}) {
  if (level < 1) return <span />;
  return (
    <Box
      role="img"
      aria-label={`${name}: ${level} of 5`}
      sx={{ display: 'flex', flexDirection: direction, alignItems: 'center', gap: 1 }}
    >
      <Box
        sx={{ display: 'flex', flexDirection: direction, flex: 1, height: 6, backgroundColor: 'hairline' }}
      >
        <Box sx={{ backgroundColor: color }} style={{ width: `${level * 20}%` }} />
      </Box>
      <Face value={level} bands={BANDS} size={FACE_SIZE} />
    </Box>
  );
}
