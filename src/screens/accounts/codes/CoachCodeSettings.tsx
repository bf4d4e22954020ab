import AddIcon from '@mui/icons-material/AddCircleOutlineOutlined';
import CheckIcon from '@mui/icons-material/CheckCircle';
import RemoveIcon from '@mui/icons-material/RemoveCircleOutlineOutlined';
import VisibilityIcon from '@mui/icons-material/Visibility';
import Box from '@mui/material/Box';
import IconButton from '@mui/material/IconButton';
import Switch from '@mui/material/Switch';
import Typography from '@mui/material/Typography';
import { type ReactNode, useState } from 'react';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import { isTeamMember } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { sharesChats } from '@/core/data/user/sharesChats';
import { foundedTeamsOf, isInTeam } from '@/core/data/user/teamsOf';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { SettingsRow } from '@/core/widgets/settings/SettingsRow';
import { CoachCodeDialog } from './CoachCodeDialog';
import { PUBLIC_PROGRAMS_CODE } from './removeTeam';
import { shareChats } from './shareChats';

/** The card on which a person adds a code, sees the teams, shares the chats with them, and leaves. */
export function CoachCodeSettings() {
  const user = useSessionUser();
  const [dialog, setDialog] = useState<{ leaving?: string }>();
  const leave = (code: string) => setDialog({ leaving: code });
  const isMember = isTeamMember(user);
  const lacksPublicPrograms = !user.programs?.includes(PUBLIC_EDITION) && !user.hidePublicContent;

  return (
    <SettingsCard>
      <SettingsRow
        label="Add Code:"
        value={user.code || <AddIcon sx={{ display: 'block' }} />}
        onClick={() => setDialog({})}
      />
      {isInTeam(user) && <Teams onLeave={leave} />}
      {isMember && !isInTeam(user) && (
        <RemovalRow name="Remove the coach-code" onClick={() => leave(PUBLIC_PROGRAMS_CODE)}>
          Remove the coach-code and activate the standard programs.
        </RemovalRow>
      )}
      {!isMember && lacksPublicPrograms && (
        <RemovalRow name="Activate the public programs" onClick={() => leave(PUBLIC_PROGRAMS_CODE)}>
          Activate access to the public programs of Velmo.
        </RemovalRow>
      )}
      {dialog && <CoachCodeDialog leaving={dialog.leaving} onClose={() => setDialog(undefined)} />}
    </SettingsCard>
  );
}

function Teams({ onLeave }: { onLeave(code: string): void }) {
  const gateway = useGateway();
  const user = useSessionUser();

  return (
    <>
      <Typography color="textSecondary" sx={{ marginBlock: 1 }}>
        You are assigned to following teams in which a coach has access to your profile and personal Coaching
        Plan!
      </Typography>
      {foundedTeamsOf(user).map((code) => (
        <RemovalRow key={code} name={`Leave the team ${code}`} onClick={() => onLeave(code)}>
          <CheckIcon sx={{ color: 'successText' }} />
          {sharesChats(user) && (
            <VisibilityIcon titleAccess="Can read your chats" sx={{ color: 'errorText' }} />
          )}
          <b>{code}</b>
        </RemovalRow>
      ))}
      <SettingsRow
        label="Share AI Chats:"
        hint={
          <>
            You can provide full chat transparency to your coach or team leader.
            {!sharesChats(user) && <b> Your teams can't read your chats.</b>}
          </>
        }
      >
        <Switch
          checked={sharesChats(user)}
          onChange={(_, isShared) =>
            inBackground(gateway, shareChats(gateway, user.uid, isShared), 'shareChats')
          }
        />
      </SettingsRow>
    </>
  );
}

function RemovalRow({ name, onClick, children }: { name: string; onClick(): void; children: ReactNode }) {
  return (
    <Box
      data-settings-row
      sx={{ display: 'flex', alignItems: 'center', gap: 1, minHeight: 48, typography: 'body1' }}
    >
      {children}
      <IconButton
        edge="end"
        aria-label={name}
        sx={{ marginLeft: 'auto', color: 'errorText' }}
        onClick={onClick}
      >
        <RemoveIcon />
      </IconButton>
    </Box>
  );
}
