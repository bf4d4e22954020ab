import MenuItem from '@mui/material/MenuItem';
import Select from '@mui/material/Select';
import Stack from '@mui/material/Stack';
import { alpha, useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import type { IntentRecord } from '@/core/data/records/training';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { shorten } from '@/core/widgets/text/shorten';
import { intentsOfClass } from '@/features/conversation/vocabulary/indicatorIntents';
import { TENSE_LISTS } from '@/features/conversation/vocabulary/tenses';
import { ClassFilterField } from '../ClassFilterField';
import { RadioRow } from '../RadioRow';
import { TextButton } from '../TextButton';
import type { IntentKey } from './giveToIntent';
import { intentTypeOf, TRAINING_INTENT_TYPE_OPTIONS, TRAINING_SENTIMENT_OPTIONS } from './intentTypes';

interface Props {
  /** Its intent is empty until one is chosen. */
  selected: IntentKey;
  /** The intent that the parser gave the text. */
  labelled: string;
  filter: string;
  onFilter(filter: string): void;
  onSentiment(sentiment: string): void;
  onChoose(intent: IntentKey): void;
}

const responseOf = ({ responses, intent }: IntentRecord) => shorten(responses?.[0] ?? intent, 30, 30);
const exampleCount = (record: IntentRecord) =>
  [...TENSE_LISTS, 'examplesAuto' as const].flatMap((list) => record[list] ?? []).length;

/** Finds an intent by its kind, its sentiment class and a part of its name. */
export function IntentChooser({ selected, labelled, filter, onFilter, onSentiment, onChoose }: Props) {
  const { palette } = useTheme();
  const { sentiment } = selected;
  const [type, setType] = useState(intentTypeOf(labelled));
  const { data, status, retry } = useQuery(intentsOfClass(useGateway(), sentiment));
  const filtered = data.filter(({ intent, description }) => description && intent?.includes(filter));
  const offered = filtered.filter(({ intent }) => type === 'all' || intent.includes(type));

  function tintOf(intent: string) {
    if (type === 'all') return undefined;
    if (intent === selected.intent) return alpha(palette.successText, 0.2);
    return intent === labelled ? alpha(palette.accentText, 0.2) : undefined;
  }

  return (
    <SettingsCard title="Filter intent" isCompact>
      <Stack sx={{ gap: 1.5, paddingBlock: 1 }}>
        <ClassFilterField value={filter} onChange={onFilter} />
        <RadioRow
          label="Intent type"
          options={TRAINING_INTENT_TYPE_OPTIONS}
          value={type}
          onChange={setType}
        />
        <RadioRow
          label="Choose Sentiment"
          options={TRAINING_SENTIMENT_OPTIONS.filter(({ types }) => types.includes(type))}
          value={sentiment}
          onChange={onSentiment}
        />
        <Typography>
          Select Intent: {sentiment} <b>{selected.intent}</b>
        </Typography>
        {status === 'loading' && <Typography color="textSecondary">Loading intents list!</Typography>}
        {status === 'failed' && <LoadFailure inline what="The intents" onRetry={retry} />}
        {status === 'ready' && offered.length === 0 && (
          <Typography color="textSecondary">
            No active intent of this class fits the type and the filter.
          </Typography>
        )}
        {offered.length > 0 && (
          <Select
            size="small"
            displayEmpty
            value=""
            renderValue={() => 'Please select'}
            inputProps={{ 'aria-label': 'Select Intent' }}
            onChange={({ target }) =>
              target.value === selected.intent || onChoose({ sentiment, intent: target.value })
            }
          >
            {offered.map((record) => (
              <MenuItem
                key={record.id}
                value={record.intent}
                sx={{ whiteSpace: 'normal', backgroundColor: tintOf(record.intent) }}
              >
                {record.description} - Response: '{responseOf(record)}'
              </MenuItem>
            ))}
          </Select>
        )}
        {filter && (
          <Stack>
            {filtered.map((record) => (
              <TextButton
                key={record.id}
                tone={record.intent === selected.intent ? 'successText' : 'mutedText'}
                aria-pressed={record.intent === selected.intent}
                onClick={() => onChoose({ sentiment, intent: record.intent })}
              >
                ({exampleCount(record)}) {record.description} - {responseOf(record)}
              </TextButton>
            ))}
          </Stack>
        )}
      </Stack>
    </SettingsCard>
  );
}
