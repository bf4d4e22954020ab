/*
 * Starts and stops an analysis of a set of lines and renders what came of it. The ref holds the
 * run under way, so a second press sees it at once, without waiting for a render. The state holds
 * only the latest message, which `statusLine` shows or hides by its subject.
 */
import Typography from '@mui/material/Typography';
import { useRef, useState } from 'react';
import { messageOf } from '@/core/data/errors/messageOf';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import type { Line } from './Line';
import { reanalyseQuestions } from './reanalyseQuestions';

const NOTHING_DUE = 'Nothing was due: a line is analysed again six hours after its last change.';

/**
 * One run at a time. While it lasts, `toggle` asks it to stop. `subject` names the line or list that it is for: a run
 * under way shows everywhere, its outcome only there.
 */
export function useReanalysis() {
  const gateway = useGateway();
  const run = useRef<{ isStopped: boolean }>(undefined);
  const [said, say] = useState<{ text: string; hasFailed?: boolean; subject?: string }>({ text: '' });

  async function toggle(subject: string, lines: Line[], asIntent = false) {
    if (run.current) {
      // Only raises the flag. The run ends in its own time, and its final message then replaces
      // this one.
      run.current.isStopped = true;
      return say({ text: 'Stopping ...' });
    }
    const started = { isStopped: false };
    run.current = started;
    say({ text: 'Analysing ... Press again to stop.' });
    try {
      const count = await reanalyseQuestions(gateway, lines, {
        asIntent,
        // Reads the object of this very run, so a stop meant for it cannot carry over to the next.
        isStopped: () => started.isStopped,
      });
      say({ text: count > 0 ? `Lines analysed: ${count}` : NOTHING_DUE, subject });
    } catch (error) {
      say({ text: messageOf(error), hasFailed: true, subject });
    }
    // Reached after a failure too, as the catch does not rethrow. Otherwise each later press would
    // only ask a finished run to stop.
    run.current = undefined;
  }

  function statusLine(subject: string) {
    // A message without a subject fits every caller, as progress does. An outcome said for 'a'
    // gives '' when asked for 'b'.
    const text = (said.subject ?? subject) === subject ? said.text : '';
    return text && said.hasFailed ? (
      <SaveStatus state={{ status: 'failed', message: text }} />
    ) : (
      <Typography role="status" color="textSecondary">
        {text}
      </Typography>
    );
  }

  return { toggle, statusLine };
}

export type Reanalysis = ReturnType<typeof useReanalysis>;
