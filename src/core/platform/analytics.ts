import { firebaseConfig } from '@/core/settings';
import { attempt } from './attempt';
import { isBrowser } from './flavour';

type EventName = 'screen_view' | 'sign_up' | 'goal_completion' | 'returning';
/** The class of a screen, or the life stages given at sign-up. */
type Extra = string | string[];

interface AnalyticsEvent {
  name: string;
  params: Record<string, string>;
}

/** The first that matches counts. `target` marks the people whom the app is made for. */
const PROFILES = [
  { name: 'Executive', words: ['Executive', 'executive', 'Leader'], target: true },
  { name: 'Professional', words: ['Professional', 'professional'], target: true },
  { name: 'Available', words: ['Available', 'seeker'], target: true },
  { name: 'Student', words: ['Student', 'student'], target: false },
  { name: 'Teenager', words: ['Teenager', 'teenager'], target: false },
];

/** What goes out for one thing that happened. */
export function analyticsEvents(name: EventName, value: string, extra: Extra = 'default'): AnalyticsEvent[] {
  switch (name) {
    case 'screen_view': {
      const screenClass = extra === 'default' ? undefined : { firebase_screen_class: String(extra) };
      return [{ name, params: { firebase_screen: value, ...screenClass } }];
    }
    case 'sign_up': {
      const profile = PROFILES.find(({ words }) => words.some((word) => extra.includes(word)));
      const params = { method: value, user_profile: profile?.name ?? 'unknown' };
      return (profile?.target ? ['sign_up_target', name] : [name]).map((name) => ({ name, params }));
    }
    case 'goal_completion':
    case 'returning':
      return [{ name, params: { name: value } }];
    default:
      return [];
  }
}

/** The one entry point for analytics. Never fails, and nobody waits for it. */
export function logAnalyticsEvent(name: EventName, value: string, extra?: Extra): void {
  void attempt('send an analytics event', async () => {
    for (const event of analyticsEvents(name, value, extra)) await send(event);
  });
}

async function send({ name, params }: AnalyticsEvent) {
  if (!isBrowser()) {
    const { FirebaseAnalytics } = await import('@capacitor-firebase/analytics');
    // Phones drop parameters that begin with "firebase_", so a screen goes out by a call of its own.
    const { firebase_screen: screenName, firebase_screen_class: screenClassOverride } = params;
    await (screenName
      ? FirebaseAnalytics.setCurrentScreen({ screenName, screenClassOverride })
      : FirebaseAnalytics.logEvent({ name, params }));
  } else if (firebaseConfig.measurementId) {
    const { sendWebAnalytics } = await import('@/core/data/gateway/webAnalytics');
    await sendWebAnalytics(name, params);
  }
}
