import { useLayoutEffect, useState } from 'react';
import { HashRouter } from 'react-router';
import { useBrand, useBrandPending } from '@/core/data/brand/useBrand';
import { useSession } from '@/core/data/session/useSession';
import { isBrowser } from '@/core/platform/flavour';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { ItemGoalsSlot } from '@/features/content/view/ItemGoalsSlot';
import { AccountSession } from '@/screens/accounts/AccountSession';
import { Notice } from './Notice';
import { AppRouter } from './routing/AppRouter';
import { DocumentHead } from './start/DocumentHead';
import { AppThemeProvider } from './theme/AppThemeProvider';

/** Local storage: there while the person who is signed in wants dark mode, so that the next start is dark at once. */
const DARK_MODE_KEY = 'darkMode';

const ItemGoals = lazyComponent(() => import('@/features/goals/list/ItemGoals'), 'ItemGoals');

export function BrandRoot() {
  const brand = useBrand();
  const [darkMode, setDarkMode] = useState(() => localStorage.getItem(DARK_MODE_KEY) !== null);
  // A branded host never shows the unbranded app first. A link on the phone may come at any time, and must not wait.
  const awaitsBrand = useBrandPending() && isBrowser() && !brand.programCode;
  const [hasStarted, setHasStarted] = useState(false);
  if (!hasStarted && !awaitsBrand) setHasStarted(true);

  return (
    <AppThemeProvider defaultSet={brand} darkMode={darkMode}>
      <HashRouter>
        <DocumentHead />
        {hasStarted ? (
          <AccountSession>
            <DarkModeWatch onChange={setDarkMode} />
            <ItemGoalsSlot value={ItemGoals}>
              <AppRouter />
            </ItemGoalsSlot>
            <Notice />
          </AccountSession>
        ) : (
          <LoadingProgress type="LoadingPageAnimated" loadingText="AI coaching powered by Velmo" />
        )}
      </HashRouter>
    </AppThemeProvider>
  );
}

/** The theme stands above the session, whose loading page needs it too; this carries the person's choice up. */
function DarkModeWatch({ onChange }: { onChange(darkMode: boolean): void }) {
  const darkMode = Boolean(useSession().user?.features?.darkmode);
  useLayoutEffect(() => {
    onChange(darkMode);
    if (darkMode) localStorage.setItem(DARK_MODE_KEY, 'true');
    else localStorage.removeItem(DARK_MODE_KEY);
  }, [darkMode, onChange]);
  return null;
}
