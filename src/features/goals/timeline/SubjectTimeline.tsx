/*
 * Connects the timeline of one subject to the signed-in user's stored assessments. It reads the
 * latest ones, newest first as `Timeline` expects, and passes on only their date, value and
 * comment. A note travels the other way through `saveNote`, with `undo` handed along for a refused
 * write.
 */
import { limit, orderBy, query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { unlessRefused } from '@/core/data/unlessRefused';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { type Subject, saveNote } from '../rating/measurements';
import { Timeline } from './Timeline';

const DAYS_SHOWN = 7;

/** The latest ratings and notes of a module or of the vision. Key it by its subject. */
export function SubjectTimeline({ subject }: { subject: Omit<Subject, 'question'> }) {
  const gateway = useGateway();
  const user = useSessionUser();
  const { data, status, retry } = useQuery(
    query(
      gateway.insightAssessments(user.uid),
      where('key', '==', subject.key),
      orderBy('createdAt', 'desc'),
      limit(DAYS_SHOWN),
    ),
  );
  if (status === 'failed') return <LoadFailure what="The timeline" onRetry={retry} />;
  if (status === 'loading') return <LoadingProgress />;

  // The items carry no message or question, so a day's words here are its comment alone. The
  // subject's key also names the draft, which keeps half-written notes of different subjects
  // apart.
  return (
    <Timeline
      subject={subject.text}
      draftName={subject.key}
      items={data.map(({ date, value, comment }) => ({ date, value, comment }))}
      onNote={(note, undo) =>
        unlessRefused(gateway, saveNote(gateway, user, subject, note), 'saveNote', { undo })
      }
    />
  );
}
