import { ROUTES } from '@/core/routes';
import { attemptOnPhone } from '../attempt';
import { isBrowser } from '../flavour';
import { addDialogEntries, dialogDepth, isStepForward, noteStepBack } from './dialogEntries';
import { closeTopDialog } from './openDialogs';

const HOME = `#${ROUTES.HOME}`;
/** Session storage: the page on which the last "back" landed. */
const LATEST_PAGE = 'latestPage';
/** Gone through once. To come back to one would start it anew, so for a signed-in person its entry turns into home. */
const WAY_IN = [ROUTES.WELCOMECHAT, ROUTES.SIGN_UP, ROUTES.ONBOARDING, ROUTES.ONBOARDQUICK];

/** A page's own history entry and those of its dialogs count as one visit. */
const currentVisit = () => `${window.location.hash} ${window.history.state?.key}`;
const currentPage = () => window.location.hash || 'start';
const isAtHome = () => window.location.hash.includes(HOME);
const isOnWelcome = () => window.location.hash.includes('welcome');
const isOnWayIn = () => WAY_IN.some((route) => window.location.hash.split('?')[0] === `#${route}`);

let shownVisit: string | undefined;

/**
 * Takes over the back button: it closes the uppermost dialog, else it leads a signed-in person towards
 * home and never out of the app.
 * Call this before the router starts, which must hear of a step back second.
 */
export function followBackButton(isSignedIn: () => boolean): void {
  window.addEventListener('popstate', () => onHistoryPop(isSignedIn()));
  void attemptOnPhone('take over the back button', async () => {
    const { App } = await import('@capacitor/app');
    await App.addListener('backButton', ({ canGoBack }) => {
      if (closeTopDialog()) return;
      if (isSignedIn()) goHome();
      // Listening switches off what the phone would do by itself.
      else if (canGoBack) window.history.back();
      else void App.minimizeApp();
    });
  });
}

/** The browser says nothing when the router moves on, so the router has to. */
export function noteNavigation(): void {
  if (shownVisit === currentVisit()) return;
  shownVisit = currentVisit();
  sessionStorage.removeItem(LATEST_PAGE);
}

function goHome() {
  if (!isOnWelcome()) window.location.hash = HOME;
}

function onHistoryPop(isSignedIn: boolean) {
  if (window.history.state === null) {
    // A new address was entered. Marked, its entry can be told from a new one when "back" returns to it.
    window.history.replaceState({}, '');
    return;
  }
  const stayed = shownVisit === currentVisit();
  shownVisit = currentVisit();
  if (stayed && isStepForward()) return;

  const closedDialog = closeTopDialog();
  noteStepBack(closedDialog);
  if (closedDialog) {
    // A dialog that stays open, say to ask about unsaved text, needs a new entry.
    setTimeout(addDialogEntries);
    return;
  }
  if (isSignedIn && !stayed && isOnWayIn()) turnIntoHome();
  const keepInApp = isSignedIn && isBrowser();
  const isSecondTime = sessionStorage.getItem(LATEST_PAGE) === currentPage();
  if (keepInApp && (!stayed || isSecondTime || isAtHome())) holdOn(isSecondTime);
  else if (stayed) stepOverClosedDialogs();
}

function stepOverClosedDialogs() {
  window.history.go(-dialogDepth() - 1);
}

/** Doubles the page's entry, so that the next "back" lands here again. That one turns the page into home. */
function holdOn(isSecondTime: boolean) {
  if (isSecondTime && !isOnWelcome()) turnIntoHome();
  window.history.pushState({ ...window.history.state, dialogDepth: 0 }, '');
  sessionStorage.setItem(LATEST_PAGE, isAtHome() ? '' : currentPage());
}

function turnIntoHome() {
  window.history.replaceState({}, '', HOME);
  shownVisit = currentVisit();
}
