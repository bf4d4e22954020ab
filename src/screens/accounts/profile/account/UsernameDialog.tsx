/*
 * Edits the name in a dialog and hands it to `changeUsername` on saving. No outcome is reported
 * back, unlike with the email and the password: the panel's row shows the name of the session user
 * anyway.
 */
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { cutName, LONGEST_NAME } from '@/core/data/user/names';
import { EditDialog } from '@/core/widgets/dialogs/EditDialog';
import { LengthNote } from '@/core/widgets/fields/LengthNote';
import { RuledTextField } from '@/core/widgets/fields/RuledTextField';
import { changeUsername } from './accountDeeds';

export function UsernameDialog({ onClose }: { onClose(): void }) {
  const gateway = useGateway();
  const user = useSessionUser();
  // The draft starts under the same rule that the field applies to typing, so a longer stored name
  // is already cut when the dialog opens.
  const [username, setUsername] = useState(cutName(user.username));
  return (
    <EditDialog title="Username" onSave={() => changeUsername(gateway, user, username)} onClose={onClose}>
      <RuledTextField
        autoFocus
        label="First Name / Nickname"
        value={username}
        rule={cutName}
        onChange={setUsername}
      />
      <LengthNote text={username} longest={LONGEST_NAME} />
    </EditDialog>
  );
}
