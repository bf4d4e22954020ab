/*
 * Follows one document and draws its editor cards, with a heading and notes on loading, failure
 * and deletion around them. The live data passes through `useLastSeen`, so cards that were once
 * shown stay on the page when the document goes. They then lose their access, while a note says
 * why. Only a record that was never seen gives way to the failure or to `NO_RECORD`.
 */
import Typography from '@mui/material/Typography';
import { Fragment } from 'react';
import type { DocumentReference } from '@/core/data/gateway/database';
import { useDocument } from '@/core/data/live/useDocument';
import { useLastSeen } from '@/core/data/live/useLastSeen';
import { GoneNote } from '@/core/widgets/status/GoneNote';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { type Binding, EditedRecord } from '@/features/editors/EditedRecord';
import { type CardTable, EditorCards } from '@/features/editors/EditorCards';
import { NoRows, StaffLoading } from '../list/StaffPage';

/**
 * `content` and `dbUpdateLink` are left out because the component fills both in itself, from the
 * followed document and its reference.
 */
export interface RecordCardsProps<T> extends Omit<Binding<T>, 'content' | 'dbUpdateLink'> {
  /**
   * T is inferred from here alone. NoInfer in `cards` makes a card for a foreign field a type
   * error instead of letting it widen T.
   */
  reference: DocumentReference<T>;
  /** Stands before the document id: "Content" gives "Content (a1b2)". */
  heading?: string;
  /** A function gets the document's own fields, as they are now. */
  cards: CardTable<NoInfer<T>> | ((record: NoInfer<T>) => CardTable<NoInfer<T>>);
}

export const NO_RECORD = <NoRows>This record does not exist.</NoRows>;

/** A table of cards over one followed document. What is typed, marked or said among them goes with the document. */
export function RecordCards<T extends object>({
  reference,
  heading,
  cards,
  ...binding
}: RecordCardsProps<T>) {
  const { data, status, retry } = useDocument(reference);
  const record = useLastSeen(data, reference.path);
  // Also true when following fails without data, as when access is withdrawn. If the record was
  // seen before, the page then shows the gone note and not the load failure.
  const isGone = status !== 'loading' && !data;
  // The path as key remounts everything below when another document is shown, so half-typed text
  // cannot end up in the wrong record.
  return (
    <Fragment key={reference.path}>
      {heading && <RecordHeading heading={heading} id={reference.id} />}
      {status === 'loading' && <StaffLoading />}
      {status === 'failed' && !record && <LoadFailure what="The record" onRetry={retry} />}
      {status === 'ready' && !record && NO_RECORD}
      {isGone && record && <GoneNote>This record has been deleted, or is closed to you now.</GoneNote>}
      {record && (
        <EditedRecord
          {...binding}
          content={record}
          dbUpdateLink={reference}
          access={isGone ? false : binding.access}
        >
          <EditorCards cards={typeof cards === 'function' ? cards(record) : cards} />
        </EditedRecord>
      )}
    </Fragment>
  );
}

export function RecordHeading({ heading, id }: { heading: string; id: string }) {
  return (
    <Typography component="h3" color="textSecondary" sx={{ marginBottom: 1 }}>
      {heading} ({id})
    </Typography>
  );
}
