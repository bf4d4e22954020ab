/*
 * Offers the deeds on a whole line: duplicate it, move it to another class, open a search with its
 * text, or add it as an example to an intent. Duplicating and moving share one wrapper, which
 * clears the last result, awaits the write and then reports the outcome. The other two open
 * dialogs and need a template. Once an example is added, its intent and tense are also written to
 * the line.
 */
import Button from '@mui/material/Button';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import { type ReactNode, useState } from 'react';
import { tellRefusal } from '@/core/data/errors/tellRefusal';
import { arrayUnion, update } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { isAdmin } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { SelectField } from '@/screens/admin/frames/browse/SelectField';
import { useDeed } from '@/screens/admin/frames/record/useDeed';
import type { IntentTarget } from '@/screens/admin/training/assigning/giveToIntent';
import { ButtonBar } from '@/screens/admin/training/ButtonBar';
import { classAt, type Line, lineText } from '../Line';
import { addedText, duplicateLine, moveLine } from '../lineWrites';

const AddExampleDialog = lazyDialog(
  () => import('@/screens/admin/training/assigning/AddExampleDialog'),
  'AddExampleDialog',
);
const FindLineDialog = lazyDialog(() => import('../manager/FindLineDialog'), 'FindLineDialog');

/** What staff do with a line as a whole. */
export function LineActions({ line, moveTargets }: { line: Line; moveTargets: string[] }): ReactNode {
  const gateway = useGateway();
  const user = useSessionUser();
  // Shared by the select and the admins' text field, so whichever was changed last decides where
  // the line goes.
  const [target, setTarget] = useState('');
  // One name instead of two flags, so the dialogs cannot both be open.
  const [opened, setOpened] = useState<'find' | 'add'>();
  const [done, setDone] = useState('');
  const { run, statusLine } = useDeed();
  // A line without a category gets a reminder in place of its status.
  const outcome = line.category ? line.status : 'check category to make active';

  // Builds a click handler around a deed. With a category and the status 'active', moving to
  // utter_x ends in "Moving to: utter_x > active".
  const act = (announcement: string, deed: () => Promise<string>) =>
    oncePerTap(() =>
      run(async () => {
        // Cleared before the deed starts, so that after a failure no earlier success is left on
        // show.
        setDone('');
        const message = await deed();
        setDone(`${announcement} > ${outcome}`);
        return message;
      }, announcement),
    );

  async function move() {
    // A blank target is turned down before anything is written. The throw rejects the promise that
    // run is waiting for.
    if (!target.trim()) throw new Error('Please choose a target class');
    await moveLine(gateway, user, line.ref, target.trim());
    return addedText(target.trim());
  }

  // Both fields go into one update, so intent and tense are written together. A refused write is
  // passed to tellRefusal.
  const followUp = ({ intent, tense }: IntentTarget) =>
    update(line.ref, { intents: arrayUnion(intent), tenses: arrayUnion(tense) }).catch(tellRefusal);
  const dialog = (name: typeof opened) => ({ open: opened === name, onClose: () => setOpened(undefined) });

  return (
    <>
      <ButtonBar>
        <Button onClick={act(`Copying to: ${classAt(line.ref)}`, () => duplicateLine(gateway, user, line))}>
          Duplicate
        </Button>
        <Button disabled={!line.template} onClick={() => setOpened('find')}>
          Find utterance
        </Button>
        <Button disabled={!line.template} onClick={() => setOpened('add')}>
          Add intent
        </Button>
      </ButtonBar>
      <ButtonBar>
        <Button onClick={act(`Moving to: ${target}`, move)}>Move to Class:</Button>
        <SelectField label="Target class" options={moveTargets} value={target} onChange={setTarget} />
        {isAdmin(user) && (
          <TextField
            size="small"
            label="utter_class"
            value={target}
            onChange={(event) => setTarget(event.target.value)}
            sx={{ flex: '1 1 120px' }}
          />
        )}
      </ButtonBar>
      {done && <Typography sx={{ color: 'errorText' }}>{done}</Typography>}
      {statusLine}
      <FindLineDialog {...dialog('find')} source={lineText(line)} />
      <AddExampleDialog
        {...dialog('add')}
        source={lineText(line)}
        explanation={line.template?.attachment?.explanation}
        onAdded={followUp}
      />
    </>
  );
}
