import { useEffect, useEffectEvent, useState } from 'react';
import { useLocation } from 'react-router';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { isCoach } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { chatsOf } from '@/core/data/user/counters';
import { askPushPermission } from '@/core/platform/push/setupPush';
import { useIsDesktop } from '@/core/platform/screen/useScreen';
import { useScreenView } from '@/core/platform/useScreenView';
import { whenIdle } from '@/core/platform/whenIdle';
import { ROUTES } from '@/core/routes';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { CardColumn } from '@/core/widgets/page/CardColumn';
import { PAGE_ICONS } from '@/core/widgets/page/pageIcons';
import { SideCard } from '@/core/widgets/page/SideCard';
import { DailyChatCard } from '@/features/plan/day/DailyChatCard';
import { HomeHeader } from '@/features/plan/header/HomeHeader';
import { CoachNotice } from './CoachNotice';

// The way into the chat comes first. The rest follows in one piece at the end of the page, where it moves nothing.
const FurtherCards = lazyComponent(() => import('./FurtherCards'), 'FurtherCards');
const CoachStartChooser = lazyComponent(
  () => import('@/features/support/CoachStartChooser'),
  'CoachStartChooser',
);
const UsersPanelNavigation = lazyComponent(
  () => import('@/features/support/UsersPanelNavigation'),
  'UsersPanelNavigation',
);

/** The start screen: the cards of the person's day. A coach at a wide screen first chooses where to go. */
export function HomePage() {
  const coaches = isCoach(useSessionUser());
  const isDesktop = useIsDesktop();
  const asksForUserView = useLocation().pathname.includes(ROUTES.PROGRAM);
  const isDrawn = useIsDrawn();
  useArrival();

  const side = coaches ? (
    <UsersPanelNavigation />
  ) : (
    <SideCard Icon={PAGE_ICONS.Home} title="Home" hint="Your day at a glance" />
  );
  if (coaches && isDesktop && !asksForUserView) {
    return (
      <CardColumn side={side}>
        <CoachStartChooser />
      </CardColumn>
    );
  }
  return (
    <CardColumn side={side} header={<HomeHeader />}>
      {coaches && <CoachNotice />}
      <DailyChatCard />
      {isDrawn && <FurtherCards />}
    </CardColumn>
  );
}

let wasDrawn = false;

/** Even asking for the further cards' code would hold up the first picture. On a return they are there at once. */
function useIsDrawn() {
  const [isDrawn, setDrawn] = useState(wasDrawn);
  useEffect(() => {
    void whenIdle().then(() => {
      wasDrawn = true;
      setDrawn(true);
    });
  }, []);
  return isDrawn;
}

function useArrival() {
  const gateway = useGateway();
  const user = useSessionUser();
  useScreenView('PageHome');
  const arrive = useEffectEvent(() => {
    if (chatsOf(user) < 2) askPushPermission(gateway, user);
  });
  useEffect(() => arrive(), []);
}
