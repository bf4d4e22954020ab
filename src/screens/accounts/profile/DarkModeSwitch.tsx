/*
 * Shows one switch for the dark mode and writes its position to the user's record. The switch
 * keeps no state of its own: it is drawn from the session user, so it moves once that user carries
 * the new value.
 */
import Switch from '@mui/material/Switch';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { unlessRefused } from '@/core/data/unlessRefused';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { SettingsRow } from '@/core/widgets/settings/SettingsRow';
import { changeProfile } from '@/features/profile/changeProfile';

/** The theme follows the record, and the layout colours the phone's bars after the theme. */
export function DarkModeSwitch() {
  const gateway = useGateway();
  const user = useSessionUser();
  const setDark = (isDark: boolean) =>
    unlessRefused(
      gateway,
      changeProfile(gateway, user, { fields: { 'features.darkmode': isDark } }),
      'DarkModeSwitch',
    );

  // Only a strict `true` counts as on, so a record without `features` or without the flag shows
  // the switch off.
  return (
    <SettingsCard>
      <SettingsRow label="Dark Mode:" hint="Change the app to dark or light color mode.">
        <Switch checked={user.features?.darkmode === true} onChange={(_, isDark) => setDark(isDark)} />
      </SettingsRow>
    </SettingsCard>
  );
}
