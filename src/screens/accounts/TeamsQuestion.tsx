import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { Fragment } from 'react';
import { useStore } from 'zustand';
import { deleteField, update } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';
import { useSession } from '@/core/data/session/useSession';
import { asText } from '@/core/data/storedText';
import { codesOfOthers } from '@/core/data/user/codesOfOthers';
import { foundedTeamsOf } from '@/core/data/user/teamsOf';
import { useSave } from '@/core/data/useSave';
import { SmallDialog } from '@/core/widgets/dialogs/SmallDialog';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { disown } from './codes/disown';
import { teamsQuestionPutOff } from './codes/shareChats';

/**
 * Asked once, where somebody else may have used the account before its owner. Who puts it off is asked again at the next
 * start. Who leaves is asked on if a coach has put her into another team meanwhile.
 */
export function TeamsQuestion() {
  const gateway = useGateway();
  const { user } = useSession();
  const { state, busy, save } = useSave();
  const isPutOff = useStore(teamsQuestionPutOff);
  const codes = user?.teamsUnconfirmed ? codesOfOthers(user) : [];
  if (!user || codes.length === 0 || isPutOff) return null;

  const teams = foundedTeamsOf(user);
  const brands = codes.filter((code) => !teams.includes(code));
  return (
    <SmallDialog
      open
      title="Your Teams and Brands"
      busy={busy}
      onClose={() => teamsQuestionPutOff.setState(true, true)}
      status={<SaveStatus state={state} />}
      actions={
        <>
          <Button
            variant="outlined"
            color="error"
            disabled={busy}
            onClick={() => save(() => disown(gateway, user.uid, codes))}
          >
            Leave
          </Button>
          <Button
            variant="contained"
            disabled={busy}
            onClick={() => save(() => update(gateway.user(user.uid), { teamsUnconfirmed: deleteField() }))}
          >
            Stay
          </Button>
        </>
      }
    >
      <Stack sx={{ gap: 1.5 }}>
        <Names of={teams} intro="These teams can see your profile and goals:" />
        {teams.length > 0 && user.coachAccess && (
          <Typography>If you stay, they can also read your AI chats.</Typography>
        )}
        <Names of={brands} intro="These brands choose what you are offered:" />
        <Typography>Do you want to stay? If you leave, you may lose their programs.</Typography>
      </Stack>
    </SmallDialog>
  );
}

function Names({ intro, of: codes }: { intro: string; of: string[] }) {
  if (codes.length === 0) return null;
  return (
    <Typography sx={{ overflowWrap: 'anywhere' }}>
      {intro}{' '}
      {codes.map((code, index) => (
        <Fragment key={code}>
          {index > 0 && ', '}
          <Name code={code} />
        </Fragment>
      ))}
    </Typography>
  );
}

function Name({ code }: { code: string }) {
  const gateway = useGateway();
  const title = asText(useDocument(gateway.group(code)).data?.title);
  return <b>{title ? `${title} (${code})` : code}</b>;
}
