import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import MenuItem from '@mui/material/MenuItem';
import TextField from '@mui/material/TextField';
import { type ChangeEvent, useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Person } from '@/core/data/records/user';
import { NOT_SAVED } from '@/core/data/unlessRefused';
import { useSave } from '@/core/data/useSave';
import { SmallDialog } from '@/core/widgets/dialogs/SmallDialog';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { COLUMN } from '../layout';
import { GOAL_CONTEXTS, type GoalDraft, setCoachGoal } from './coachGoals';

const SHORTEST_GOAL = 12;

/** Its texts stay for the next opening. */
export function NewGoalDialog({ user, open, onClose }: { user: Person; open: boolean; onClose(): void }) {
  const gateway = useGateway();
  const [draft, setDraft] = useState<GoalDraft>({ context: 'priority', text: '', description: '' });
  const { state, busy, save } = useSave();
  // While the dialog fades, a second tap must not save again.
  const maySave = open && draft.text.length >= SHORTEST_GOAL;

  const bound = (name: keyof GoalDraft) => ({
    value: draft[name],
    onChange: ({ target }: ChangeEvent<HTMLInputElement>) => setDraft({ ...draft, [name]: target.value }),
  });

  return (
    <SmallDialog
      open={open}
      onClose={onClose}
      title="New Sub-Goal and Call To Action"
      maxWidth="sm"
      onSubmit={async () => maySave && (await save(() => setCoachGoal(gateway, user, draft))) && onClose()}
      status={<SaveStatus state={state} failedText={NOT_SAVED} />}
      actions={
        <>
          <Button variant="outlined" onClick={onClose}>
            Cancel
          </Button>
          <Button type="submit" variant="contained" loading={busy} disabled={!maySave}>
            Save
          </Button>
        </>
      }
    >
      <Box sx={{ ...COLUMN, gap: 2, paddingTop: 1 }}>
        <TextField select label="Program Modules:" {...bound('context')}>
          {Object.entries(GOAL_CONTEXTS).map(([context, label]) => (
            <MenuItem key={context} value={context}>
              <b>{label}</b>
            </MenuItem>
          ))}
        </TextField>
        <TextField
          multiline
          label="Call To Action or Goal"
          placeholder="Enter call to action text ..."
          helperText={`At least ${SHORTEST_GOAL} characters`}
          {...bound('text')}
        />
        <TextField
          multiline
          label="Description or Context (Optional)"
          placeholder="Provide some extra information ..."
          {...bound('description')}
        />
      </Box>
    </SmallDialog>
  );
}
