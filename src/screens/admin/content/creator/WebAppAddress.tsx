/*
 * Shows a creator the web address of their brand, or lets them ask for one. While the brand has no
 * address, a domain is picked, joined to the name made from the program code, and sent as a
 * support dialogue through useSave. The state of that save then steers the rest: it locks the
 * choice, takes the button away and changes the colour of the panel. Nothing here writes the
 * address itself.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import { alpha } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useBrand } from '@/core/data/brand/useBrand';
import { sayingWhy } from '@/core/data/errors/sayingWhy';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { isAddress } from '@/core/data/storedText';
import { useSave } from '@/core/data/useSave';
import { settings } from '@/core/settings';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { ChoiceSelect } from '@/features/editors/choices/ChoiceSelect';
import { createSupportDialogue } from '@/features/support/conversations/supportConversation';
import { Framed } from './Framed';
import { hasOwnBrand } from './ownCatalogue';

/**
 * The domain is both the stored value and the label, so the picked value can go into the question
 * as it is.
 */
const DOMAINS = settings.webAppDomains.map((domain) => ({ value: domain, label: domain }));

/** A brand's own address, or the request for one. Staff read it in the support inbox, and set the address by hand. */
export function WebAppAddress() {
  const gateway = useGateway();
  const user = useSessionUser();
  const { programURL } = useBrand();
  const [domain, setDomain] = useState<unknown>(DOMAINS[0]?.value);
  const { state, busy, save } = useSave();
  const isSent = state.status === 'saved';
  // '#NORTHLIGHT' becomes 'northlight'. Without an own brand it stays undefined: a sample name is
  // shown and the request button is not drawn, so no question goes out with 'undefined' in its
  // address.
  const name = hasOwnBrand(user) ? user.programCode?.toLowerCase().replace('#', '') : undefined;

  // Handed to save as a function, so that the dialogue is created on the press and not while
  // drawing. It reads the name and domain of the latest render.
  const request = () =>
    sayingWhy(
      'The request was not sent.',
      createSupportDialogue(gateway, user, {
        groupId: 'default',
        topic: 'Request exclusive domain',
        question: `Please activate https://${name}.${domain} as our AI coaching domain.`,
      }),
    );

  // An existing address wins over a request that was just sent: green once there is one, orange
  // after sending, grey before.
  const tone = isAddress(programURL) ? 'themeAlertGreen' : isSent ? 'themeAlertOrange' : 'themeGrey';
  return (
    <Framed
      sx={{
        display: 'grid',
        justifyItems: 'start',
        gap: 1,
        overflowWrap: 'anywhere',
        // The tone is a palette key, looked up here in the theme and thinned to 18 percent, so the
        // text on it stays readable.
        backgroundColor: ({ palette }) => alpha(palette[tone], 0.18),
      }}
    >
      {isAddress(programURL) ? (
        <Typography>
          Your exclusive Web-App address: <b>{programURL}</b>
        </Typography>
      ) : (
        <>
          <Typography>Get your exclusive Web-App address:</Typography>
          <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 0.5 }}>
            <Typography>
              https://<b>{name ?? 'yourcoachcode'}.</b>
            </Typography>
            <div>
              <ChoiceSelect
                name="Domain"
                choices={DOMAINS}
                value={domain}
                disabled={isSent}
                onChange={setDomain}
              />
            </div>
          </Box>
          {!name && <Typography sx={{ fontWeight: 700 }}>Please add your brand first.</Typography>}
          {name && !isSent && (
            <Button loading={busy} onClick={() => save(request)}>
              Request Domain
            </Button>
          )}
          <SaveStatus state={state} savedText="Request is sent! Please wait 24h for the activation." />
        </>
      )}
    </Framed>
  );
}
