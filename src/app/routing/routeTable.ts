/*
 * Binds each path to a screen, the layout around it and the guard that decides who gets in.
 * findRoute picks the first entry that matches, AppRouter checks its guard and draws it, and
 * preloadRoute reads the same entry to fetch code early. Apart from the home page, the screens are
 * lazy and their code is fetched when first needed. The table is built once, as the module loads,
 * so choices that depend on the host are settled then.
 */
import { type AccessCondition, isAdmin, isSignedIn, mayCoach, mayTrainBot } from '@/core/data/session/roles';
import { isCoachHost } from '@/core/platform/isCoachHost';
import { ROUTES } from '@/core/routes';
import { HomePage } from '@/screens/home/HomePage';
import { type Screen, screen } from './screens';

/** What stands around a screen, and who gets in. */
export interface Setting {
  /**
   * Absent means that the screen is drawn without a frame. 'user' and 'coach' both lead to
   * MainLayout, with different options.
   */
  layout?: 'user' | 'coach' | 'admin';
  /**
   * Absent means open to everybody, as AppRouter tests a guard only where there is one. On a
   * refusal the sign-in page appears, with an error text only if somebody is signed in.
   */
  guard?: AccessCondition;
}

export interface AppRoute extends Setting {
  path: string;
  /**
   * The component itself and not an element, so that preloadRoute can reach its optional
   * preload().
   */
  Screen: Screen;
}

/**
 * Neither guard nor layout, for pages that people need before they are signed in, such as sign-up
 * or a forgotten password.
 */
const OPEN: Setting = {};
/**
 * Needs a session but draws no menus around the screen; the routine chat and the onboarding pages
 * use it.
 */
const SIGNED_IN: Setting = { guard: isSignedIn };
const USER: Setting = { layout: 'user', guard: isSignedIn };
const COACH: Setting = { layout: 'coach', guard: mayCoach };
const ADMIN: Setting = { layout: 'admin', guard: isAdmin };
/**
 * The same frame as ADMIN behind a different guard. Only the two intent routes use it, so whoever
 * passes this guard alone is still refused on the other admin routes.
 */
const TRAINER: Setting = { layout: 'admin', guard: mayTrainBot };

/**
 * The spread copies layout and guard into the entry, so one setting can serve many routes.
 */
const route = (path: string, setting: Setting, Screen: Screen): AppRoute => ({ path, ...setting, Screen });
const andBelow = (path: string) => `${path}/*`;
/**
 * Called while the table is built, not on each visit. Choosing between two lazy screens fetches
 * the code of neither.
 */
const byHost = (screens: { coachHost: Screen; elsewhere: Screen }) =>
  isCoachHost() ? screens.coachHost : screens.elsewhere;

/**
 * Lazy screens are created at module level, because React takes a component made anew during a
 * render for a different one and drops its state. This one is exported for AppRouter, which draws
 * it where a guard refuses, and for preloadRoute, which fetches it when a guarded route finds no
 * stored user.
 */
export const SignInPage = screen(() => import('@/screens/accounts/signIn/SignInPage'), 'SignInPage');
/**
 * The second argument names the export to draw. Its type is keyof Module, so a misspelt name does
 * not compile.
 */
const ChatScreen = screen(() => import('@/screens/chat/screen/ChatScreen'), 'ChatScreen');
const SignInTeamsPage = screen(() => import('@/screens/accounts/signIn/SignInTeamsPage'), 'SignInTeamsPage');
const UserSignUpPage = screen(() => import('@/screens/accounts/signUp/UserSignUpPage'), 'UserSignUpPage');
/**
 * Serves two routes: the general sign-up path on the coach host, and the coach sign-up path on
 * every host.
 */
const SignUpCoachesPage = screen(
  () => import('@/screens/accounts/signUp/SignUpCoachesPage'),
  'SignUpCoachesPage',
);
/**
 * Both ADMIN and ADMIN_USERS lead here. As they share one component, React does not mount the page
 * anew when the address changes from one to the other.
 */
const UsersAdminPage = screen(() => import('@/screens/admin/users/people/UsersAdminPage'), 'UsersAdminPage');

/** Stands for LANDING, PROGRAM and every path that no route binds as well. Most starts lead here, so it is not lazy. */
export const HOME_ROUTE = route(ROUTES.HOME, USER, HomePage);

// biome-ignore format: one line a route
export const ROUTE_TABLE: AppRoute[] = [
  HOME_ROUTE,
  route(ROUTES.CONTENT, USER, screen(() => import('@/screens/content/ContentPage'), 'ContentPage')),
  route(ROUTES.JOURNAL, USER, screen(() => import('@/screens/goals/JournalPage'), 'JournalPage')),
  route(ROUTES.STATS, USER, screen(() => import('@/screens/insights/StatsPage'), 'StatsPage')),
  route(ROUTES.MESSAGES, USER, screen(() => import('@/screens/content/MessagesPage'), 'MessagesPage')),
  route(ROUTES.SUPPORT, USER, screen(() => import('@/screens/support/SupportPage'), 'SupportPage')),
  route(ROUTES.PROFILE, USER, screen(() => import('@/screens/accounts/profile/ProfilePage'), 'ProfilePage')),

  route(ROUTES.ROUTINE, SIGNED_IN, ChatScreen),
  route(ROUTES.WELCOME, SIGNED_IN, screen(() => import('@/screens/accounts/onboarding/welcome/WelcomePage'), 'WelcomePage')),
  route(ROUTES.ONBOARDING, SIGNED_IN, screen(() => import('@/screens/accounts/onboarding/OnboardingPage'), 'OnboardingPage')),
  route(ROUTES.ONBOARDQUICK, SIGNED_IN, screen(() => import('@/screens/accounts/onboarding/OnboardQuickPage'), 'OnboardQuickPage')),

  route(ROUTES.SIGN_IN, OPEN, byHost({ coachHost: SignInTeamsPage, elsewhere: SignInPage })),
  route(ROUTES.SIGN_UP, OPEN, byHost({ coachHost: SignUpCoachesPage, elsewhere: UserSignUpPage })),
  route(ROUTES.WELCOMECHAT, OPEN, screen(() => import('@/screens/accounts/onboarding/welcome/WelcomeChatPage'), 'WelcomeChatPage')),
  route(ROUTES.PASSWORD_FORGET, OPEN, screen(() => import('@/screens/accounts/signIn/PasswordForgetPage'), 'PasswordForgetPage')),
  route(ROUTES.LINK_UNSUBSCRIBE_EMAIL, OPEN, screen(() => import('@/screens/accounts/unsubscribe/UnsubscribeEmailPage'), 'UnsubscribeEmailPage')),
  route(andBelow(ROUTES.COACH_SIGN_UP), OPEN, SignUpCoachesPage),
  route(andBelow(ROUTES.TEAM_SIGN_UP), OPEN, screen(() => import('@/screens/accounts/signUp/SignUpTeamsPage'), 'SignUpTeamsPage')),
  route(andBelow(ROUTES.CREATOR_SIGN_UP), OPEN, screen(() => import('@/screens/accounts/signUp/CreatorSignUpPage'), 'CreatorSignUpPage')),
  route(andBelow(ROUTES.ALEXA_SIGN_IN), OPEN, screen(() => import('@/screens/accounts/linking/AlexaSignInPage'), 'AlexaSignInPage')),

  route(ROUTES.COACH, COACH, screen(() => import('@/screens/coach/UsersPanelPage'), 'UsersPanelPage')),
  route(ROUTES.COACH_CONTENT, COACH, screen(() => import('@/screens/admin/content/creator/CreatorToolPage'), 'CreatorToolPage')),

  route(ROUTES.ADMIN, ADMIN, UsersAdminPage),
  route(ROUTES.ADMIN_DASHBOARD, ADMIN, screen(() => import('@/screens/admin/users/people/AdminDashboardPage'), 'AdminDashboardPage')),
  route(ROUTES.ADMIN_USERS, ADMIN, UsersAdminPage),
  route(ROUTES.ADMIN_DIALOGUES, ADMIN, screen(() => import('@/screens/admin/users/review/DialoguesReviewPage'), 'DialoguesReviewPage')),
  route(ROUTES.ADMIN_DIALOGUES_DETAILS, ADMIN, screen(() => import('@/screens/admin/users/review/DialogueMessagesPage'), 'DialogueMessagesPage')),
  route(ROUTES.ADMIN_FEEDBACKS, ADMIN, screen(() => import('@/screens/admin/users/review/FeedbacksPage'), 'FeedbacksPage')),
  route(ROUTES.ADMIN_TASKS, ADMIN, screen(() => import('@/screens/admin/users/review/OpenTasksPage'), 'OpenTasksPage')),
  route(ROUTES.ADMIN_FLAGS, ADMIN, screen(() => import('@/screens/admin/users/pages/AppErrorLogPage'), 'AppErrorLogPage')),
  route(ROUTES.ADMIN_CONTENTS, ADMIN, screen(() => import('@/screens/admin/content/articles/AdminContentList'), 'AdminContentList')),
  route(ROUTES.ADMIN_NEWS, ADMIN, screen(() => import('@/screens/admin/users/pages/NewsAdminPage'), 'NewsAdminPage')),
  route(ROUTES.ADMIN_TUTORIALS, ADMIN, screen(() => import('@/screens/admin/users/pages/TutorialsAdminPage'), 'TutorialsAdminPage')),
  route(ROUTES.ADMIN_BADGES, ADMIN, screen(() => import('@/screens/admin/content/badges/BadgesAdminPage'), 'BadgesAdminPage')),
  route(ROUTES.ADMIN_BADGES_DETAILS, ADMIN, screen(() => import('@/screens/admin/content/badges/BadgeDetailPage'), 'BadgeDetailPage')),
  route(ROUTES.ADMIN_LEADERSHIP_PROGRAMS, ADMIN, screen(() => import('@/screens/admin/content/catalogue/ProgramPoolsAdminPage'), 'ProgramPoolsAdminPage')),
  route(ROUTES.ADMIN_LEADERSHIP_CATEGORIES, ADMIN, screen(() => import('@/screens/admin/content/catalogue/CategoriesAdminPage'), 'CategoriesAdminPage')),
  route(ROUTES.ADMIN_LEADERSHIP_QUALITIES, ADMIN, screen(() => import('@/screens/admin/content/catalogue/ModulesAdminPage'), 'ModulesAdminPage')),
  route(ROUTES.ADMIN_QUESTIONNAIRES, ADMIN, screen(() => import('@/screens/admin/content/questionnaires/QuestionnairesAdminPage'), 'QuestionnairesAdminPage')),
  route(ROUTES.ADMIN_UTTERANCES, ADMIN, screen(() => import('@/screens/admin/training/lines/manager/UtteranceAdminScreen'), 'UtteranceAdminScreen')),
  route(ROUTES.ADMIN_TRAINING, ADMIN, screen(() => import('@/screens/admin/training/data/TrainingDataAdminPage'), 'TrainingDataAdminPage')),
  route(ROUTES.ADMIN_INTENTS, TRAINER, screen(() => import('@/screens/admin/training/intents/IntentsAdminPage'), 'IntentsAdminPage')),
  route(ROUTES.ADMIN_INTENTSTATS, TRAINER, screen(() => import('@/screens/admin/training/stats/IntentStatsPage'), 'IntentStatsPage')),
];
