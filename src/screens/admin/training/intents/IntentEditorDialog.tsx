/*
 * Shows one intent in a side dialog, given by record id or by name. useIntentId brings both forms
 * to an id; the title and the cards each call it and then load the record for themselves. The
 * cards are built by intentCards, and the write permission is passed both there and to
 * RecordCards.
 */
import { type ReactNode, useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';
import { useQuery } from '@/core/data/live/useQuery';
import { isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { splitTense } from '@/features/conversation/vocabulary/intentName';
import { useModuleOptions, useProgramOptions } from '@/screens/admin/frames/catalogueOptions';
import { NoRows, StaffLoading } from '@/screens/admin/frames/list/StaffPage';
import { RecordCards } from '@/screens/admin/frames/record/RecordCards';
import { type IntentKey, intentsAt } from '../assigning/giveToIntent';
import { createResultStores } from '../checks/resultStore';
import type { ListSettings } from './IntentLists';
import { intentCards } from './intentCards';

/** A record's id, or a name that may end in a tense. */
type Subject = { id: string } | IntentKey;

/**
 * The results are left out because the dialog makes them itself.
 */
interface Props extends Omit<ListSettings, 'results'> {
  open: boolean;
  onClose(): void;
  intent: Subject;
  /** The choices of its sentiment class. */
  sentiments?: string[];
}

/** Edits one intent; a creator only reads it. What the parser has said is kept from opening to opening. */
export function IntentEditorDialog({ open, onClose, ...props }: Props): ReactNode {
  // The function is passed uncalled, so it runs for the first render only. Held in Cards, the
  // stores would be lost whenever the dialog drops its content.
  const [results] = useState(createResultStores);
  return (
    <SideDialog open={open} onClose={onClose} title={<Title intent={props.intent} />}>
      <Cards {...props} results={results} />
    </SideDialog>
  );
}

function useIntentId(subject: Subject) {
  const gateway = useGateway();
  // A subject with an id passes undefined, since the hook must be called either way. For a name,
  // the fields from splitTense are spread last and so replace those of the subject.
  const found = useQuery(
    'id' in subject ? undefined : intentsAt(gateway, { ...subject, ...splitTense(subject.intent) }),
  );
  // If several records match, the last one is taken; with none the id is undefined.
  return { ...found, id: 'id' in subject ? subject.id : found.data.at(-1)?.id };
}

function Title({ intent }: { intent: Subject }) {
  const gateway = useGateway();
  const { id } = useIntentId(intent);
  // Waits for the id: until a name is resolved there is no document to ask for, and the title ends
  // without a description.
  const { data } = useDocument(id ? gateway.agentIntent(id) : undefined);
  return `Modify Intent Data ${data?.description ?? ''}`;
}

function Cards({ intent, sentiments = [], ...lists }: Pick<Props, 'intent' | 'sentiments'> & ListSettings) {
  const gateway = useGateway();
  const mayWrite = isStaff(useSessionUser());
  const { id, status, retry } = useIntentId(intent);
  const programs = useProgramOptions();
  const modules = useModuleOptions();

  // Tested before the status, because a subject given by id runs no query whose status could
  // count.
  if (id) {
    return (
      <RecordCards
        heading="Intent Response Class"
        reference={gateway.agentIntent(id)}
        access={mayWrite}
        cards={(record) => intentCards({ ...record, id }, { mayWrite, sentiments, programs, modules, lists })}
      />
    );
  }
  if (status === 'failed') return <LoadFailure what="The intent" onRetry={retry} />;
  // Reached without an id, so a lookup that has ended without failing found no record.
  return status === 'loading' ? <StaffLoading /> : <NoRows>There is no such intent.</NoRows>;
}
