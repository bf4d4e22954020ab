import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Divider from '@mui/material/Divider';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { Link, useLocation } from 'react-router';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSession } from '@/core/data/session/useSession';
import { useSave } from '@/core/data/useSave';
import { ROUTES } from '@/core/routes';
import { animatedLogo } from '@/core/widgets/media';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { AccountFrame } from '../pages/AccountFrame';
import { AccountHeading } from '../pages/AccountHeading';
import { ProblemText } from '../pages/ProblemText';
import { confirmToAlexa, readAssistantRequest } from './assistantRequest';

const UNKNOWN_REQUEST =
  'This request does not come from a skill that we know. Please start again in your Alexa app.';

/** Asks whether the voice assistant that sent the person here may use the account. */
export function AlexaSignInPage() {
  const gateway = useGateway();
  const { user } = useSession();
  const { state, busy, save } = useSave();
  const route = useLocation();
  const request = readAssistantRequest(gateway, location.search || route.search);

  const accept =
    request &&
    user &&
    (() => save(async () => location.assign(await confirmToAlexa(gateway, user.uid, request))));
  const reject = request && (() => location.assign(request.redirectAddress));

  return (
    <AccountFrame
      screenView={['PageSignIn', 'SignInAlexa']}
      heading={<AccountHeading title="Connect with Alexa" logo={animatedLogo} />}
    >
      <Typography variant="subtitle1" component="p">
        By choosing <b>Accept</b>, you agree to give <b>Velmo Alexa skill</b> permission to do the following:
      </Typography>
      <Box component="ul" sx={{ margin: 0, typography: 'subtitle1' }}>
        <li>Access your Velmo account</li>
        <li>Morning mindset or evening reflections</li>
        <li>Choose the module defined in app for AI chats</li>
      </Box>
      <Divider />
      {!request && <ProblemText problem={{ message: UNKNOWN_REQUEST }} />}
      {request && !user && (
        <Button component={Link} to={ROUTES.SIGN_IN} variant="outlined" color="secondary">
          Log in to accept
        </Button>
      )}
      <Stack direction="row" sx={{ justifyContent: 'center', gap: 2 }}>
        <Button disabled={!accept} loading={busy} onClick={accept}>
          ACCEPT
        </Button>
        <Button variant="contained" disabled={!reject} onClick={reject}>
          REJECT
        </Button>
      </Stack>
      <SaveStatus state={state} />
    </AccountFrame>
  );
}
