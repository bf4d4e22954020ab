import type { DefaultSet } from '@/core/data/records/signupCode';
import type { SessionUser } from '@/core/data/records/user';

/** Who looks at the menus, and from where. */
export interface Viewer {
  user: SessionUser;
  brand: DefaultSet;
  inBrowser: boolean;
  onCoachHost: boolean;
  onLocalhost: boolean;
}
