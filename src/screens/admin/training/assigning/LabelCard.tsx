import EditIcon from '@mui/icons-material/EditOutlined';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import IconButton from '@mui/material/IconButton';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import type { IntentCandidate, Tense, TrainingExampleRecord } from '@/core/data/records/training';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { splitTense } from '@/features/conversation/vocabulary/intentName';
import { TENSES } from '@/features/conversation/vocabulary/tenses';
import { percent } from '../checks/percent';
import { RadioRow } from '../RadioRow';
import { TextButton } from '../TextButton';
import type { IntentKey, IntentTarget } from './giveToIntent';

interface Props {
  label: TrainingExampleRecord & IntentKey;
  selected: IntentKey;
  /** Missing until the person has chosen one. */
  chosenTense: Tense | undefined;
  onTense(tense: Tense): void;
  onChoose(intent: IntentKey): void;
  onOpen(intent: IntentKey): void;
  /** Missing for somebody who may not write. */
  onAdd?(target: IntentTarget): void;
}

const CRITERIA = [
  ['criteriaIntent', 'Int.'],
  ['criteriaIntentDistanceSecond', 'Dist.'],
  ['criteriaResponse', 'Resp.'],
  ['criteriaResponseDistanceSecond', 'Dist.'],
  ['criteriaIntentResponseOverlap', 'Over.'],
] as const;

const signal = (isGood: boolean | undefined) => ({ color: isGood ? 'successText' : 'errorText' });

/** How the parser has read the text: its intent, and the candidates that came next. */
export function LabelCard({ label, selected, chosenTense, onTense, onChoose, onOpen, onAdd }: Props) {
  const { sentiment, accuracy, setaccuracy, approved, response, confidence } = label;
  const { intent, tense } = splitTense(label.intent);
  const criteria = confidence?.criteria;
  const isSelected = label.intent === selected.intent;

  const line = (place: string, key: IntentKey, figure: ReactNode, tone?: string) => (
    <Box sx={{ display: 'flex', alignItems: 'center', gap: 0.5 }}>
      <TextButton
        tone={tone ?? (key.intent === selected.intent ? 'successText' : 'mutedText')}
        aria-pressed={key.intent === selected.intent}
        onClick={() => onChoose({ sentiment: key.sentiment, intent: key.intent })}
      >
        {place}
        {key.sentiment} / {key.intent}
      </TextButton>
      <Box sx={{ flex: 1, whiteSpace: 'nowrap' }}> : {figure}</Box>
      <IconButton size="small" aria-label={`Open ${key.intent}`} onClick={() => onOpen(key)}>
        <EditIcon fontSize="small" />
      </IconButton>
    </Box>
  );
  const rival = (place: string, candidate: IntentCandidate | string | undefined) =>
    typeof candidate === 'object' &&
    line(
      place,
      { sentiment: candidate.sentiment, intent: candidate.name },
      `${percent(candidate.confidence) ?? 0}%`,
    );

  return (
    <SettingsCard title="The parser's reading" isCompact>
      <Stack sx={{ gap: 0.5, paddingBottom: 1 }}>
        {line(
          '1. ',
          label,
          <Box component="span" sx={signal(approved)}>
            {percent(accuracy) ?? 0}%{setaccuracy ? ` / ${percent(setaccuracy)}%` : ''}
          </Box>,
        )}
        <Typography variant="body2" color="textSecondary">
          Resp: {response || '-'}
        </Typography>
        {criteria && (
          <Typography variant="body2">
            {CRITERIA.map(([flag, name]) => (
              <span key={flag}>
                {name}:{' '}
                <Box component="b" sx={signal(criteria[flag])}>
                  {criteria[flag] ? 'Y' : 'N'}
                </Box>{' '}
              </span>
            ))}
          </Typography>
        )}
        {rival('2. ', confidence?.intent?.[1])}
        {!isSelected && selected.intent && line('3. ', selected, 'n/a %', 'accentText')}
        {rival('', confidence?.intent?.[2])}
        <RadioRow
          label={`Tense: ${tense}`}
          options={TENSES}
          value={chosenTense ?? tense}
          onChange={onTense}
        />
        {isSelected && onAdd && (
          <Box
            sx={{
              display: 'flex',
              flexWrap: 'wrap',
              alignItems: 'center',
              justifyContent: 'space-between',
              gap: 1,
            }}
          >
            <Typography variant="body2">
              {sentiment}/{label.intent}/{chosenTense}
            </Typography>
            <Button
              size="small"
              disabled={criteria && !criteria.criteriaIntentResponseOverlap}
              onClick={oncePerTap(() => onAdd({ sentiment, intent, tense: chosenTense ?? tense }))}
            >
              Add this set
            </Button>
          </Box>
        )}
      </Stack>
    </SettingsCard>
  );
}
