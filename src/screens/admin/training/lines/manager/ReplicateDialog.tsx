/*
 * Copies a class's lines from one module to another that the user picks. The pickers unlock in
 * order: a program reveals the module list, and a module reveals the button. The button runs the
 * copying through `useDeed`, which also supplies the busy state and the status line.
 */
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { SelectField } from '@/screens/admin/frames/browse/SelectField';
import { tabValues } from '@/screens/admin/frames/list/groupRows';
import { authorName } from '@/screens/admin/frames/record/authorName';
import { useDeed } from '@/screens/admin/frames/record/useDeed';
import type { Line } from '../Line';
import { addedText, storeLine } from '../lineWrites';
import type { ModuleScope } from '../ModuleScope';
import { replicas } from './moduleLines';

export type ModulesByProgram = ReadonlyMap<string, ModuleScope['modules']>;

interface Props {
  utteranceClass: string;
  /**
   * The whole row, including lines of other modules; `replicas` picks out those that name
   * `module`.
   */
  lines: Line[];
  /** Only its lines are copied. */
  module: string;
  targets: ModulesByProgram;
  onClose(): void;
}

export function ReplicateDialog({ utteranceClass, lines, module: from, targets, onClose }: Props) {
  const gateway = useGateway();
  const user = useSessionUser();
  // An empty string means "not chosen yet" and keeps the next step hidden. Picking a program
  // resets the module, because the old module may not belong to the new program.
  const [to, setTo] = useState({ program: '', module: '' });
  const [progress, setProgress] = useState('');
  const { run, busy, statusLine } = useDeed();

  async function replicate() {
    // All copies are built before the first write, so a row without a matching line stops below
    // with nothing stored.
    const copies = replicas({ utteranceClass, lines }, from, to, authorName(user));
    if (copies.length === 0) throw new Error(`No line of this row belongs to ${from}.`);
    // One after the other, so that each finds a slot of its own.
    for (const [index, copy] of copies.entries()) {
      // A failed write ends the loop, and the copies stored before it stay. Running it again
      // starts from the first copy.
      await storeLine(gateway, user, copy);
      setProgress(
        `Replicate no. ${index + 1} of: ${lines.length} to ${to.program} > ${to.module} from ${utteranceClass}`,
      );
    }
    return addedText(utteranceClass);
  }

  return (
    <SideDialog open onClose={onClose} title="Replicate Row">
      <Stack sx={{ gap: 2 }}>
        <Typography>
          Replicate row: <b>{utteranceClass}</b> {'into ->'}
        </Typography>
        <SelectField
          label="Program"
          options={tabValues(targets.keys())}
          value={to.program}
          onChange={(program) => setTo({ program, module: '' })}
        />
        {to.program && (
          <SelectField
            label="Module"
            options={targets.get(to.program) ?? []}
            value={to.module}
            onChange={(module) => setTo({ ...to, module })}
          />
        )}
        {to.module && (
          <Button loading={busy} onClick={oncePerTap(() => run(replicate))} sx={{ alignSelf: 'start' }}>
            Replicate:
          </Button>
        )}
        {progress && <Typography sx={{ color: 'errorText' }}>{progress}</Typography>}
      </Stack>
      {statusLine}
    </SideDialog>
  );
}
