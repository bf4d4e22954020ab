import { DEMO_PROJECT } from '@/core/demoProject';

export function person(label: string, uid: string, name: string) {
  return { label, uid, email: `${name}@example.com`, password: `${name}-demo` };
}

/** The accounts of the demo. Their passwords are printed at the start and open nothing but the local cloud. */
export const DEMO_PEOPLE = {
  user: person('User', 'demo-user', 'maya'),
  newUser: person('New user', 'demo-new-user', 'noah'),
  firstDay: person('User before her first chat', 'demo-first-day', 'ines'),
  sixChats: person('User after six chats', 'demo-six-chats', 'sam'),
  coachee: person('Coachee', 'demo-coachee', 'jonas'),
  coach: person('Coach', 'demo-coach', 'clara'),
  coachAdmin: person('Coach admin', 'demo-coach-admin', 'amir'),
  creator: person('Creator', 'demo-creator', 'freya'),
  staff: person('Staff', 'demo-staff', 'tess'),
  service: person('Service account', DEMO_PROJECT.supportAccountUid, 'service'),
};

export type DemoPerson = keyof typeof DEMO_PEOPLE;
