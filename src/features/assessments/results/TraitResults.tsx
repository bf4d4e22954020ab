/*
 * Lays out the result of one run as a heading and a card for each trait. traitRows turns the
 * stored scores into rows with all texts already chosen, so the cards only draw. A tap on a
 * trait's name passes its info text up to the one alert that the list shares.
 */
import InfoIcon from '@mui/icons-material/InfoOutlined';
import PersonalityIcon from '@mui/icons-material/PsychologyRounded';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import Card from '@mui/material/Card';
import LinearProgress from '@mui/material/LinearProgress';
import Stack from '@mui/material/Stack';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { formatDateTime } from '@/core/platform/dates';
import { useAlert } from '@/core/widgets/status/useAlert';
import { ItemAvatarChip } from '@/core/widgets/tiles/ItemAvatarChip';
import { PercentDoughnut } from '@/core/widgets/tiles/PercentDoughnut';
import type { Result } from '../run/Run';
import type { Questionnaire } from '../run/runRecords';
import { type TraitRow, traitRows } from './traitRows';

/** The result of one run, trait by trait. */
export function TraitResults({ result, questionnaire }: { result: Result; questionnaire: Questionnaire }) {
  const { tell, alert } = useAlert();
  const { palette } = useTheme();
  // May be empty, for example when no question carried points; the list then says that there are
  // no scores.
  const rows = traitRows(result, questionnaire.resultTexts);

  // The heading is the questionnaire's title. Without one it is the name of the first test in the
  // partner scores, and failing that a plain word. The date line is left out as long as the result
  // has no creation time.
  return (
    <Stack spacing={1.5} useFlexGap>
      <Box sx={{ textAlign: 'center' }}>
        <ItemAvatarChip
          title
          textBlock={questionnaire.title || Object.keys(result.scores ?? {})[0] || 'Traits'}
          image={<PersonalityIcon sx={{ color: 'white' }} />}
          backgroundColor={palette.black}
          squareSize={28}
        />
        {result.createdAt && (
          <Typography color="textSecondary">{formatDateTime(result.createdAt, true)}</Typography>
        )}
      </Box>
      {rows.map((row) => (
        <Trait key={row.key} row={row} onInfo={tell} />
      ))}
      {rows.length === 0 && (
        <Typography color="textSecondary" align="center">
          Your answers gave no scores.
        </Typography>
      )}
      {alert}
    </Stack>
  );
}

/**
 * One trait, from top to bottom: its name, the two ends of its scale, a bar between them, and the
 * percentage beside what the score means. The name is a button only if there is an info text to
 * tell.
 */
function Trait({ row, onInfo }: { row: TraitRow; onInfo(text: string): void }) {
  // Rows from partner scores have no verdict, so for them the bold part stays empty and only the
  // description shows. The info text differs too: it is the test's name there, and the trait's
  // description otherwise.
  const { name, info, low, high, score, verdict, description } = row;
  // The bar is held between 0 and 100, so a score of 110 fills it and one of -5 leaves it empty.
  // The doughnut is given the score as it is.
  return (
    <Card component="section" aria-label={name} sx={{ display: 'grid', gap: 1, padding: 2 }}>
      <Typography variant="h6" component="h4">
        {info ? (
          <ButtonBase onClick={() => onInfo(info)} sx={{ gap: 0.75, font: 'inherit', textAlign: 'left' }}>
            {name}
            <InfoIcon fontSize="small" sx={{ color: 'mutedText' }} />
          </ButtonBase>
        ) : (
          name
        )}
      </Typography>
      <Typography
        variant="body2"
        color="textSecondary"
        sx={{ display: 'flex', justifyContent: 'space-between' }}
      >
        <span>{low}</span>
        <span>{high}</span>
      </Typography>
      <LinearProgress
        aria-label={`From ${low} to ${high}`}
        variant="determinate"
        color="secondary"
        value={Math.min(Math.max(score, 0), 100)}
        sx={{ height: 8, borderRadius: 4 }}
      />
      <Box
        sx={{ display: 'grid', gridTemplateColumns: '72px 1fr', alignItems: 'center', gap: 2, marginTop: 1 }}
      >
        <PercentDoughnut percentage={score} />
        <Typography variant="body2">
          <b>{verdict}</b> {description}
        </Typography>
      </Box>
    </Card>
  );
}
