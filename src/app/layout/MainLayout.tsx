import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useLocation } from 'react-router';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { isUsableRecord } from '@/core/data/session/isUsableRecord';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { chatsOf } from '@/core/data/user/counters';
import { CONNECTING_TEXT } from '@/core/platform/connection/connectionTexts';
import { useConnection } from '@/core/platform/connection/useConnection';
import { setupPush } from '@/core/platform/push/setupPush';
import { detectTimezone } from '@/core/platform/timezone';
import { whenIdle } from '@/core/platform/whenIdle';
import { ROUTES } from '@/core/routes';
import { InfoAlert } from '@/core/widgets/status/InfoAlert';
import { ReloadButton } from '@/core/widgets/status/ReloadButton';
import { EmptyCatalogue } from './EmptyCatalogue';
import { Frame } from './Frame';
import { useSystemBars } from './useSystemBars';
import { WaitingBlock } from './WaitingBlock';

export interface LayoutOptions {
  /** The column at the right edge of wide windows, with the support and brand buttons. */
  sideColumn: boolean;
  reconnectingText: string;
  coloursNavigationBar: boolean;
}

/** Stands around the screens of users and coaches, once it has what they all need. */
export function MainLayout({ options, children }: { options: LayoutOptions; children: ReactNode }) {
  const user = useSessionUser();
  const { leadershipCategories, leadershipQualities, status } = useCatalogue();
  const { state, everConnected } = useConnection();
  const isLost = state === 'lost';
  const { pathname } = useLocation();
  useDeviceSetUp();
  useSystemBars(isLost, options.coloursNavigationBar);

  const hasCatalogue = leadershipCategories.length > 0 && leadershipQualities.length > 0;
  // The profile needs none, and there a person can leave the team whose edition takes too long to load.
  const hasEnough = hasCatalogue || pathname === ROUTES.PROFILE;
  const isReady = hasEnough && isUsableRecord(user);
  const message = everConnected ? options.reconnectingText : CONNECTING_TEXT;
  const waiting = (
    <WaitingBlock connectionMessage={isLost ? message : undefined} offersProfile={!hasEnough} />
  );
  const withoutCatalogue = { loading: waiting, failed: <CatalogueFailure />, ready: <EmptyCatalogue /> };

  return (
    <>
      {isReady ? (
        <Frame sideColumn={options.sideColumn} cover={isLost ? waiting : undefined}>
          {children}
        </Frame>
      ) : hasCatalogue || isLost ? (
        waiting
      ) : (
        withoutCatalogue[status]
      )}
      {isLost && everConnected && <ConnectionAlert text={message} />}
    </>
  );
}

function useDeviceSetUp() {
  const gateway = useGateway();
  const user = useSessionUser();
  // Both steps write to the record, so a new record must not start them again.
  const setUp = useEffectEvent(() => {
    setupPush(gateway, user, chatsOf(user) >= 1);
    detectTimezone(gateway, user);
  });
  // The first question about the time zone is slow, and the first screen need not wait for it.
  useEffect(() => void whenIdle().then(() => setUp()), []);
}

function ConnectionAlert({ text }: { text: string }) {
  const [open, setOpen] = useState(true);
  return <InfoAlert alertText={text} alertOpenEvent={open} closeHandler={() => setOpen(false)} openOnClick />;
}

function CatalogueFailure() {
  return (
    <Box role="alert" sx={(theme) => ({ ...theme.styles.loadingCenterPadding, pt: 12 })}>
      <Typography sx={(theme) => theme.styles.textErrorCenterPadding}>
        Sorry, your programs could not be loaded.
      </Typography>
      <ReloadButton />
    </Box>
  );
}
