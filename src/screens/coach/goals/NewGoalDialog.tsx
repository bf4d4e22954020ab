/*
 * Asks a coach for a new goal and stores it through `setCoachGoal`. The three inputs share one
 * draft, which `bound` ties to them field by field. The draft lives here and not in the inner
 * dialog, so it outlasts closing for as long as the parent keeps this component mounted.
 */
import MenuItem from '@mui/material/MenuItem';
import TextField from '@mui/material/TextField';
import { type ChangeEvent, useState } from 'react';
import { sayingWhy } from '@/core/data/errors/sayingWhy';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Person } from '@/core/data/records/user';
import { EditDialog } from '@/core/widgets/dialogs/EditDialog';
import { GOAL_CONTEXTS, type GoalDraft, setCoachGoal } from './coachGoals';

/**
 * Counted with spaces and without trimming: "Ask for help" has exactly 12 characters and may be
 * saved, "Ask for tea" has 11 and may not.
 */
const SHORTEST_GOAL = 12;

/** Its texts stay for the next opening. */
export function NewGoalDialog({ user, open, onClose }: { user: Person; open: boolean; onClose(): void }) {
  const gateway = useGateway();
  // The first context must be a key of GOAL_CONTEXTS, or the select would have no item for its
  // value.
  const [draft, setDraft] = useState<GoalDraft>({ context: 'priority', text: '', description: '' });

  // Gives an input its value and its change handler. The name is also the key that is replaced, so
  // the other two fields of the draft are kept.
  const bound = (name: keyof GoalDraft) => ({
    value: draft[name],
    onChange: ({ target }: ChangeEvent<HTMLInputElement>) => setDraft({ ...draft, [name]: target.value }),
  });

  // `maySave` looks at the goal's text alone: a context is chosen from the start, and an empty
  // description gets a default question when the goal is stored.
  return (
    <EditDialog
      open={open}
      title="New Sub-Goal and Call To Action"
      maxWidth="sm"
      maySave={draft.text.length >= SHORTEST_GOAL}
      onSave={() => sayingWhy('The goal was not saved.', setCoachGoal(gateway, user, draft))}
      onClose={onClose}
    >
      <TextField
        select
        label="Program Modules:"
        helperText="One goal for each of these: a new one takes the place of the last."
        {...bound('context')}
      >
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
    </EditDialog>
  );
}
