/*
 * Shows the signed-in person's name and lets them change it in a dialog. The two looks differ only
 * in what opens the dialog; the draft in `typed` and the saving are shared. On saving,
 * `nameToStore` decides whether the draft is worth writing, and `changeProfile` then writes the
 * name alone, without a diary statement.
 */
import AccountIcon from '@mui/icons-material/AccountCircle';
import EditIcon from '@mui/icons-material/EditOutlined';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { cutName, NO_NAME } from '@/core/data/user/names';
import { EditDialog } from '@/core/widgets/dialogs/EditDialog';
import { RuledTextField } from '@/core/widgets/fields/RuledTextField';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { SettingsRow } from '@/core/widgets/settings/SettingsRow';
import { changeProfile } from './changeProfile';
import { filterName, nameToStore } from './nameRules';

const TITLE = 'Change Name';
const QUESTION = 'How should I call you?';

/** Shows the person's name, as a card or (`simple`) as one line, and edits it on a tap. */
export function ChangeNameDialog({ simple }: { simple?: boolean }) {
  const gateway = useGateway();
  const user = useSessionUser();
  const [isOpen, setOpen] = useState(false);
  // Undefined until the person types, and the field then shows `name`. The two must stay apart: an
  // untouched placeholder for a missing name is never taken for a typed one.
  const [typed, setTyped] = useState<string>();
  const name = cutName(user.username) || NO_NAME;

  async function store() {
    // Gives nothing for an untouched or empty field, for a name under two characters and for the
    // name already stored. With 'Ada' stored, a typed 'ada' becomes 'Ada' and nothing is written.
    const username = typed && nameToStore(typed, user.username);
    if (username) await changeProfile(gateway, user, { fields: { username } });
    // Reached only when the write succeeded or was not needed. A failed write throws before this
    // line, so the typed text is kept.
    setTyped(undefined);
  }

  // The edit dialog is mounted only while open, so `autoFocus` takes effect at each opening.
  return (
    <>
      {simple ? (
        <Button
          variant="outlined"
          aria-label={`${name}: ${TITLE}`}
          endIcon={<EditIcon sx={{ color: 'mutedText' }} />}
          sx={{ typography: 'h3', color: 'accentText', textTransform: 'none', overflowWrap: 'anywhere' }}
          onClick={() => setOpen(true)}
        >
          {name}
        </Button>
      ) : (
        <SettingsCard title={TITLE} icon={<AccountIcon />}>
          <SettingsRow label={QUESTION} hint={`"${name}"`} value="Change" onClick={() => setOpen(true)} />
        </SettingsCard>
      )}
      {isOpen && (
        <EditDialog title={TITLE} onSave={store} onClose={() => setOpen(false)}>
          <Typography>{QUESTION}</Typography>
          <RuledTextField
            autoFocus
            value={typed ?? name}
            rule={filterName}
            onChange={setTyped}
            slotProps={{ htmlInput: { 'aria-label': QUESTION, autoComplete: 'given-name' } }}
          />
        </EditDialog>
      )}
    </>
  );
}
