/*
 * Shows a browser user a picture button for each way to install that the brand, the device and the
 * available stores allow. The offered badge keys are looked up in a table that holds picture,
 * alternative text and action: store and edition badges open an address, prompt badges run the
 * install offer. Nothing is drawn outside a browser, once the app is installed, or when no badge
 * is offered.
 */
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import { useBrand } from '@/core/data/brand/useBrand';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { isStandalonePwa } from '@/core/platform/device';
import { isBrowser } from '@/core/platform/flavour';
import { type InstallBadge, installBadges } from '@/core/platform/install/installBadges';
import { useInstallOffer } from '@/core/platform/install/installOffer';
import { openExternal } from '@/core/platform/openExternal';
import { useIsMobile } from '@/core/platform/screen/isMobile';
import { useIsDesktop } from '@/core/platform/screen/useScreen';
import { settings } from '@/core/settings';
import { AppAndroidPlaystore, AppiOSAppstore, AppPWADesktop, AppVelmoDesktop } from './media';

/** Invites a browser user to install the app. */
export function InstallAppPanel() {
  const brand = useBrand();
  const install = useInstallOffer();
  const isDesktop = useIsDesktop();
  // The record hears of the device only at a sign-in, and an installed app takes over the browser's.
  const isInstalled = useSessionUser().mobileDeviceInfo?.platform === 'PWA' || isStandalonePwa();
  // Without an install offer, canPrompt is false.
  const device = { isPhone: useIsMobile(), canPrompt: install !== undefined };
  const offered = installBadges(brand, device, settings.stores);
  // Stays below the hooks, which React needs called in the same order on each render.
  if (!isBrowser() || isInstalled || offered.length === 0) return null;

  // The outer call only fixes the address while drawing; the function it returns opens it on the
  // click.
  const opens = (address?: string) => () => openExternal(address);
  // Record demands an entry for each InstallBadge, so a new kind fails to compile until it is
  // added here.
  const badges: Record<InstallBadge, { picture: string; name: string; press?: () => void }> = {
    appStore: { picture: AppiOSAppstore, name: 'Install Apple iOS', press: opens(settings.links.appStore) },
    playStore: {
      picture: AppAndroidPlaystore,
      name: 'Install Google Android',
      press: opens(settings.links.playStore),
    },
    mobilePrompt: { picture: AppPWADesktop, name: 'Install Mobile App', press: install },
    desktopPrompt: { picture: AppVelmoDesktop, name: 'Install Web App', press: install },
    editionAddress: {
      picture: AppPWADesktop,
      name: 'Install Mobile App',
      press: opens(brand.programInstallURL),
    },
  };

  return (
    <Box sx={{ display: 'flex', width: '100%', p: isDesktop ? '20px' : 0 }}>
      {offered.map((badge) => (
        <ButtonBase
          key={badge}
          onClick={badges[badge].press}
          sx={{ flex: 1, minWidth: 0, py: 1, borderRadius: 3 }}
        >
          <Box
            component="img"
            src={badges[badge].picture}
            alt={badges[badge].name}
            sx={{ maxWidth: '90%', maxHeight: 70 }}
          />
        </ButtonBase>
      ))}
    </Box>
  );
}
