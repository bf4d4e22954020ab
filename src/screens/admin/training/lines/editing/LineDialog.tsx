/*
 * Frames the editing of a single line in a side dialog and shows below its status what may be done
 * with it. The dialog reads the live document, turns it into a line and hands it, with the
 * editions, to the render functions for title and content. EditedRecord carries the right to
 * change the line down to the cards, and LineStanding picks it up again through the binding.
 * Releasing the line and resetting its counter are separate deeds with their own buttons.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { type ReactNode, useMemo } from 'react';
import { update } from '@/core/data/gateway/database';
import { useDocument } from '@/core/data/live/useDocument';
import { isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { Loaded } from '@/core/widgets/status/Loaded';
import { EditedRecord, useBinding } from '@/features/editors/EditedRecord';
import { StaffLoading } from '@/screens/admin/frames/list/StaffPage';
import { authorMark } from '@/screens/admin/frames/record/authorName';
import { DeedButton } from '@/screens/admin/frames/record/DeedButton';
import { NO_RECORD } from '@/screens/admin/frames/record/RecordCards';
import { Note } from '@/screens/admin/training/intents/Note';
import { isFreeSlot, type Line, type LineRef, readLine } from '../Line';
import { releaseLine } from '../lineWrites';
import { scorePercent } from '../score';
import { type Editions, useEditions } from '../useEditions';

export interface LineDialogProps {
  open: boolean;
  onClose(): void;
  lineRef: LineRef;
}

interface Props extends LineDialogProps {
  /**
   * Called with undefined as long as there is no line to show, so a title must cope with that.
   */
  title(line: Line | undefined): ReactNode;
  children(line: Line, editions: Editions): ReactNode;
}

/**
 * The frame of both dialogs on a line. It follows the line's own document, and binds the cards inside to it: with the
 * editor's name and the time, and read-only on a foreign line. What is chosen or said inside goes with that line.
 */
export function LineDialog({ open, onClose, lineRef, title, children }: Props) {
  const user = useSessionUser();
  const editions = useEditions();
  // Loaded is given this document until it is ready, and the editions from then on, so both are
  // waited for in turn.
  const stored = useDocument(lineRef);
  // Memoised so that the line stays the same object until its data or reference changes.
  // Components that compare lines by identity depend on this.
  const line = useMemo(() => stored.data && readLine(stored.data, lineRef), [stored.data, lineRef]);

  return (
    <SideDialog open={open} onClose={onClose} title={title(line)}>
      <Loaded
        key={lineRef.path}
        live={stored.status === 'ready' ? editions : stored}
        what="The line"
        loading={<StaffLoading />}
      >
        {line ? (
          <EditedRecord
            content={line}
            dbUpdateLink={lineRef}
            subject="template.text"
            access={editions.mayChange(line)}
            updateExtraChange={authorMark(user)}
          >
            {children(line, editions)}
          </EditedRecord>
        ) : (
          NO_RECORD
        )}
      </Loaded>
    </SideDialog>
  );
}

const RELEASE = {
  question: 'Really remove the line?',
  warning: 'Its text and all its settings are lost for good.',
};

/** Under the status: why a line cannot be changed, or else the way to release it, and its score. */
export function LineStanding({ line, releaseLabel }: { line: Line; releaseLabel?: string }) {
  // The cases are tried in order: a free slot shows its note whatever the access, and a line
  // without access explains why. The release button needs a label, the status 'inactive' and no
  // positive votes, so a vote of 0 or a missing one allows it while a vote of 3 hides it. The
  // score row depends on voteCount alone, and a count of 0 still shows.
  const user = useSessionUser();
  // Binds no field of its own and is called just for the access, so this has to be rendered inside
  // EditedRecord.
  const { access } = useBinding({});
  // Can be undefined, in which case the votes are shown without a percentage.
  const percent = scorePercent(line);
  return (
    <>
      {isFreeSlot(line) ? (
        <Note>This line has been released. Its place is free for a new one.</Note>
      ) : access ? (
        releaseLabel &&
        line.status === 'inactive' &&
        !line.vote && (
          <Box sx={{ textAlign: 'right' }}>
            <DeedButton color="error" asks={RELEASE} deed={() => releaseLine(line)}>
              {releaseLabel}
            </DeedButton>
          </Box>
        )
      ) : (
        <Note tone="errorText">
          You cannot modify or deactivate this question, as you do not exclusively own it with your programs
          and modules.
        </Note>
      )}
      {line.voteCount !== undefined && (
        <Box
          sx={{
            display: 'flex',
            flexWrap: 'wrap',
            alignItems: 'center',
            justifyContent: 'space-between',
            gap: 1,
            margin: 1,
          }}
        >
          <Typography title="Positive votes vs total occasions:">
            Scores: {line.vote ?? 0} / Occasions {line.voteCount}&nbsp;
            {percent !== undefined && <b>{percent}%</b>}
          </Typography>
          {isStaff(user) && (
            <DeedButton deed={() => update(line.ref, { vote: 0, voteCount: 0 })}>Reset Counter</DeedButton>
          )}
        </Box>
      )}
    </>
  );
}
