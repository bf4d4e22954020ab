/*
 * Lets a person edit a proposed prompt, sends it to answerPrompt and shows the reply in a
 * read-only field. The request runs through useSave, which supplies the button's loading state and
 * the status line, but the answer itself is kept only in this component's state.
 */
import PromptIcon from '@mui/icons-material/AutoAwesomeOutlined';
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import TextField from '@mui/material/TextField';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { countsAsFilled } from '@/core/data/storedText';
import { useSave } from '@/core/data/useSave';
import { Panel } from '@/core/widgets/settings/Panel';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { answerPrompt, GENERATION_FAILED_TEXT, NOTHING_GENERATED_TEXT } from './sentenceClient';

/** Sends a free prompt to the generator, and shows the answer for copying. `prompt` is the host's proposal. */
export function PromptSupportPanel({ prompt = '' }: { prompt?: string }) {
  const gateway = useGateway();
  // The typed text is kept with the proposal it was typed over. If "A" was the proposal then and
  // the host now passes "B", the two differ and "B" is shown, with no effect needed to reset the
  // field.
  const [typed, setTyped] = useState({ over: prompt, text: '' });
  const [answer, setAnswer] = useState('');
  const { state, busy, save } = useSave();
  // An emptied field falls back to the proposal, because an empty text is falsy.
  const current = (typed.over === prompt && typed.text) || prompt;

  return (
    <Panel icon={<PromptIcon fontSize="small" />} label="Prompt Support">
      <Stack sx={{ gap: 1.5, padding: 2, paddingTop: 1, alignItems: 'start' }}>
        <TextField
          fullWidth
          multiline
          label="Prompt"
          value={current || 'What is '}
          onChange={({ target }) => setTyped({ over: prompt, text: target.value })}
        />
        <Button
          loading={busy}
          onClick={() => save(async () => setAnswer(await answerPrompt(gateway, current)))}
        >
          Prompt It
        </Button>
        {countsAsFilled(answer) && (
          <TextField
            fullWidth
            multiline
            maxRows={10}
            label="Answer"
            value={answer}
            slotProps={{ htmlInput: { readOnly: true } }}
          />
        )}
        {state.status !== 'waiting' && (
          <SaveStatus
            state={state}
            savedText={answer ? undefined : NOTHING_GENERATED_TEXT}
            failedText={GENERATION_FAILED_TEXT}
          />
        )}
      </Stack>
    </Panel>
  );
}
