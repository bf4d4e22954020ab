/*
 * Shows the welcome pages as swipeable cards, with one place in useStepper behind both the swipes
 * and the buttons of the bar. The bar is built here but placed by WelcomeHeader, which shows it
 * only when there is a page. Next on the last page leads to the onboarding, the same route that
 * StepperFrame gets as its end.
 */
import Stack from '@mui/material/Stack';
import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { firstName } from '@/core/data/user/names';
import { setupDevice } from '@/core/platform/device';
import { useIsMobile } from '@/core/platform/screen/isMobile';
import { ROUTES } from '@/core/routes';
import { PagedView } from '@/features/tutorials/pages/PagedView';
import { PageLine } from '@/features/tutorials/pages/PageLine';
import { PageLink } from '@/features/tutorials/pages/PageLink';
import { PagePicture } from '@/features/tutorials/pages/PagePicture';
import { StepperBar } from '@/features/tutorials/pages/StepperBar';
import { StepperFrame } from '../stepper/StepperFrame';
import { usePages } from '../stepper/usePages';
import { useStepper } from '../stepper/useStepper';
import { WelcomeHeader } from './WelcomeHeader';

/** The welcome pages as cards to swipe through, for somebody who is signed in already. */
export function WelcomePage() {
  const navigate = useNavigate();
  const gateway = useGateway();
  const { uid, username } = useSessionUser();
  // On mobile the bar is fixed and takes up no room in the flow, so each page gets 12vh of padding
  // below; without it the bar would cover the last lines of a long page.
  const roomForBar = useIsMobile() ? '12vh' : 0;
  const name = firstName(username);
  const pages = usePages('welcomePages');
  const { step, isLast, goTo } = useStepper(pages.data.length);
  // Whatever setupDevice returns becomes the cleanup of the effect, so it has to be a function or
  // nothing. The effect runs again when another person or gateway comes in.
  useEffect(() => setupDevice(gateway, uid), [gateway, uid]);

  // With 4 pages, steps 0 to 2 go one further, and at step 3 `isLast` holds and the route changes
  // instead, so the step does not run past the last page.
  const next = () => (isLast ? navigate(ROUTES.ONBOARDING) : goTo(step + 1));

  // The first page passes no back handler, since step - 1 would be -1 and this way in has no
  // earlier screen to return to.
  const bar = (
    <StepperBar
      steps={pages.data.length}
      step={step}
      onBack={step > 0 ? () => goTo(step - 1) : undefined}
      forward={{ label: 'Next', onClick: next, strong: true }}
    />
  );

  return (
    <StepperFrame
      pages={pages}
      step={step}
      name={name}
      backdrop="rootWelcome"
      end={ROUTES.ONBOARDING}
      header={(page) => (
        <WelcomeHeader page={page} name={name}>
          {bar}
        </WelcomeHeader>
      )}
    >
      <PagedView pages={pages.data} step={step} onSwipe={goTo}>
        {(page) => (
          <Stack
            sx={{
              alignItems: 'center',
              gap: 2,
              paddingTop: 1,
              paddingBottom: roomForBar,
              textAlign: 'center',
            }}
          >
            <PageLine text={page.h3} name={name} variant="h5" component="h2" />
            <PageLine text={page.h4} name={name} />
            <PagePicture page={page} />
            <PageLine text={page.h5} name={name} />
            <PageLine text={page.h6} name={name} color="textSecondary" />
            <PageLink page={page} name={name} />
          </Stack>
        )}
      </PagedView>
    </StepperFrame>
  );
}
