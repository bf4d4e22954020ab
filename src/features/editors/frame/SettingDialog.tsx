/*
 * Runs one opening of a setting's dialog, from the stored fields to their writes. The member opens
 * each field as a draft, and its inputs revise that draft through `change`. On submit, `walk` gets
 * a verdict for each field, sets aside the writes that `overtaken` holds, and stores the others
 * together. The dialog then closes if nothing was refused, held or failed. Otherwise the stored
 * fields start afresh from their new values, and the rest keep their drafts for the next save.
 */
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import {
  createContext,
  Fragment,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { messageOf } from '@/core/data/errors/messageOf';
import { showNotice } from '@/core/data/notice';
import { isSame, valueAt } from '@/core/data/storedValues';
import { useSave } from '@/core/data/useSave';
import { CancelButton } from '@/core/widgets/dialogs/CancelButton';
import { SmallDialog } from '@/core/widgets/dialogs/SmallDialog';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import type { Field, Member, OpenField } from './Member';
import { fieldStore, type Target } from './storeField';
import { useOvertaken } from './useOvertaken';
import { SKIP } from './Verdict';

/** Hears when the dialog of a card opens and closes. */
export const OpeningContext = createContext<(isOpen: boolean) => void>(() => {});

interface Props<Draft> {
  card: Target & { dialogEnd?: ReactNode };
  member: Member<Draft>;
  fields: Field[];
  onClose(): void;
}

/** Exists for one opening, and so do its drafts and its message. */
export function SettingDialog<Draft>({ card, member, fields: stored, onClose }: Props<Draft>) {
  const [message, setMessage] = useState('');
  // The initializer runs once, so later changes of the `fields` prop do not reset what the user
  // has typed.
  const [fields, setFields] = useState(() => stored.map(openField));
  const overtaken = useOvertaken(card);
  const { state, busy, save } = useSave();
  // A ref and not state, because `walk` must read the present value after its await. The effect
  // sets it to true, since Strict Mode runs the cleanup once and then the effect again.
  const isOpen = useRef(false);
  // An effect event calls the latest listener without being a dependency, so the effect reports
  // one opening and one closing.
  const tellTable = useEffectEvent(useContext(OpeningContext));
  useEffect(() => {
    isOpen.current = true;
    tellTable(true);
    return () => {
      isOpen.current = false;
      tellTable(false);
    };
  }, []);

  // Works on the newest state, so changes to several fields in a row, or a change after an await,
  // do not overwrite each other.
  function revise(name: string, next: (field: OpenField<Draft>) => Partial<OpenField<Draft>>) {
    setFields((all) => all.map((field) => (field.name === name ? { ...field, ...next(field) } : field)));
  }

  function openField(field: Field): OpenField<Draft> {
    return {
      ...field,
      draft: member.open(field.value, field.name),
      say: setMessage,
      change(draft, message = '') {
        revise(field.name, (before) => ({ draft: draft instanceof Function ? draft(before.draft) : draft }));
        setMessage(message);
      },
    };
  }

  // Compares with a freshly opened draft, so an edit that was undone counts as untouched. `open`
  // must therefore give equal drafts for equal values.
  const isUntouched = ({ name, value, draft }: OpenField<Draft>) => isSame(draft, member.open(value, name));

  function decide(field: OpenField<Draft>) {
    const { name, value, draft } = field;
    // Some members write an untouched draft too, such as a first value. That must not replace what somebody has set since.
    const isSetSince = !isSame(valueAt(card.content, name), value) && isUntouched(field);
    // An edited draft still goes to the member when the value was set since; `overtaken.hold` in
    // `walk` then deals with the conflict.
    return isSetSince ? SKIP : member.decide(value, draft, name);
  }

  // A refused draft counts as work too, but an untouched one does not, even if the member would
  // write it.
  const holdsWork = () => fields.some((field) => !isUntouched(field) && decide(field).kind !== 'skip');

  /** A refused field stops no other. All writes start at once: without a connection the first would never end. */
  async function walk() {
    const store = fieldStore(card);
    const verdicts = fields.map((field) => ({ name: field.name, opened: field.value, ...decide(field) }));
    const refusal = verdicts.find((verdict) => verdict.kind === 'refuse');
    const wanted = verdicts.filter((verdict) => verdict.kind === 'write');
    const held = overtaken.hold(wanted);
    const writes = wanted.filter((write) => !held.includes(write));
    setMessage(refusal?.message ?? '');

    // `allSettled` waits for every write, so one failure does not hide which others were stored.
    const outcomes = await Promise.allSettled(writes.map(store));
    const failure = outcomes.find((outcome) => outcome.status === 'rejected');
    // The dialog was closed during the writes and can no longer show its status, so a failure goes
    // to a notice.
    if (!isOpen.current) return failure && showNotice(messageOf(failure.reason));
    if (!failure && !refusal && held.length === 0) return onClose();

    // The dialog stays, and the next Save must compare with what this one has stored.
    for (const [index, outcome] of outcomes.entries()) {
      // Outcomes come in the order of `writes`, so the index pairs them. A rejected field is left
      // as it is, and the next save tries it again.
      const write = writes[index];
      if (!write || outcome.status === 'rejected') continue;
      const { name, value } = write;
      revise(name, () => ({ value, draft: member.open(value, name) }));
      overtaken.learn(outcome.value);
    }
    // Thrown only after the loop, so that the successful writes are recorded before `save` gets
    // the error.
    if (failure) throw failure.reason;
  }

  const dialog = { fields, message, busy, close: onClose };
  // `onSubmit` checks this as well as the button, because `actions` may bring submit buttons of
  // its own.
  const maySave = member.maySave?.(dialog) ?? !message;
  const buttons = {
    cancel: <CancelButton busy={busy} onClick={onClose} />,
    save: (
      <Button type="submit" variant="contained" loading={busy} disabled={!maySave}>
        Save
      </Button>
    ),
  };

  return (
    <SmallDialog
      open
      maxWidth="sm"
      busy={busy}
      title={member.dialogTitle ?? 'Change Setting'}
      holdsWork={holdsWork}
      onClose={onClose}
      onSubmit={() => maySave && save(walk)}
      status={
        <>
          {overtaken.notice(stored, (field) =>
            (member.showWhole ?? member.show)({ ...field, shownLabel: field.label }),
          )}
          <Typography role="alert" sx={{ color: 'errorText' }}>
            {message}
          </Typography>
          <SaveStatus state={state} />
        </>
      }
      actions={
        member.actions?.(buttons, dialog) ?? (
          <>
            {buttons.cancel}
            {buttons.save}
          </>
        )
      }
    >
      <Stack sx={{ gap: 2, paddingTop: 1 }}>
        {member.dialogStart}
        {fields.map((field) => (
          <Fragment key={field.name}>{member.input(field, dialog)}</Fragment>
        ))}
        {card.dialogEnd}
      </Stack>
    </SmallDialog>
  );
}
