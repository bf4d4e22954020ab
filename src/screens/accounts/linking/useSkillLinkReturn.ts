import { useEffect, useEffectEvent } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import { showNotice } from '@/core/data/notice';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { isBrowser } from '@/core/platform/flavour';
import { ROUTES } from '@/core/routes';
import { readOutAccountLinkingInstructions } from './skillLink';

/** Completes a link when Login with Amazon has sent the person back to the profile. */
export function useSkillLinkReturn(): void {
  const gateway = useGateway();
  const { uid } = useSessionUser();
  const { search } = useLocation();
  const navigate = useNavigate();

  const finish = useEffectEvent(() => navigate(ROUTES.PROFILE, { replace: true }));

  useEffect(() => {
    if (!isBrowser() || !search) return;
    let isShown = true;
    async function complete() {
      if (!(await readOutAccountLinkingInstructions(gateway, uid, search))) return;
      showNotice('Amazon has agreed. You find your skill under "Connect Other Apps".');
      if (isShown) await finish();
    }
    inBackground(gateway, complete(), 'useSkillLinkReturn');
    return () => {
      isShown = false;
    };
  }, [gateway, uid, search]);
}
