/*
 * Asks a generator for texts and lists them with a copy button, which opens a prompt with the text
 * ready to be copied. One private component handles the request, the busy state and the empty
 * result. Rewrites and Explanation supply the wording and adapt their own client call to a list of
 * texts.
 */
import CopyIcon from '@mui/icons-material/ContentCopy';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import IconButton from '@mui/material/IconButton';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDeed } from '@/screens/admin/frames/record/useDeed';
import {
  generateAiResponse,
  generationFailure,
  NOTHING_GENERATED_TEXT,
  paraphraseQuestion,
} from '@/screens/admin/training/generation/sentenceClient';

interface Props {
  label: string;
  /** Stands above the texts. */
  hint: string;
  /** Said where nothing was found. */
  emptyText: string;
  /**
   * An empty array means that nothing usable was found and brings up emptyText. A rejection is
   * passed on to generationFailure.
   */
  generate(): Promise<string[]>;
}

/** Generated texts to be copied by hand. Nothing is written. */
function Suggestions({ label, hint, emptyText, generate }: Props) {
  const [texts, setTexts] = useState<string[]>([]);
  const { run, busy, statusLine } = useDeed();

  async function ask() {
    // Earlier texts stay on screen during the wait, as they are replaced only after this line.
    const found = await generate().catch(generationFailure);
    // Each text serves as its React key, so duplicates have to go. A Set keeps the order in which
    // they first came.
    setTexts([...new Set(found)]);
    // The returned string is the message for run, left blank when there are texts to show.
    return found.length > 0 ? '' : emptyText;
  }

  return (
    <Box sx={{ marginBlock: 1.5 }}>
      <Button variant="outlined" color="secondary" loading={busy} onClick={() => run(ask)}>
        {label}
      </Button>
      {statusLine}
      {texts.length > 0 && <Typography sx={{ marginTop: 1, fontWeight: 700 }}>{hint}</Typography>}
      {texts.map((text) => (
        <Box
          key={text}
          sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: 1 }}
        >
          <Typography variant="body2">{text}</Typography>
          <IconButton
            title="Copy"
            aria-label={`Copy ${text}`}
            onClick={() => window.prompt('Copy to clipboard: Ctrl+C, Enter', text)}
          >
            <CopyIcon fontSize="small" />
          </IconButton>
        </Box>
      ))}
    </Box>
  );
}

export function Rewrites({ text, hint }: { text: string; hint: string }) {
  const gateway = useGateway();
  // Here length counts entries: a list of one is turned into an empty list and so leads to the
  // advice to modify the text.
  return (
    <Suggestions
      label="Generate Rewrites"
      hint={hint}
      emptyText="Try to modify the text slightly and retry to generate new samples."
      // A single entry is the text itself.
      generate={() => paraphraseQuestion(gateway, text).then((found) => (found.length > 1 ? found : []))}
    />
  );
}

export function Explanation({ text }: { text: string }) {
  const gateway = useGateway();
  // The reply is one string, so length counts characters here. A reply of two or more is wrapped
  // as the only entry, and a shorter one counts as nothing generated.
  return (
    <Suggestions
      label="Generate Explanation"
      hint="You can copy an example and paste it as a new explanation."
      emptyText={NOTHING_GENERATED_TEXT}
      generate={() => generateAiResponse(gateway, text).then((found) => (found.length > 1 ? [found] : []))}
    />
  );
}
