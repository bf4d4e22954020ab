/*
 * Home placeholder that offers app installation instead of a link home.
 */
import { InstallAppPanel } from '@/core/widgets/InstallAppPanel';
import { PlainPage } from './PlainPage';

export function PlainHomePage() {
  return (
    <PlainPage name="Home">
      <InstallAppPanel />
    </PlainPage>
  );
}
