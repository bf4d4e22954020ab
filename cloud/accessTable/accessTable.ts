import type { Family } from './Row';
import { ALERTS } from './rows/alerts';
import { APP_ERRORS } from './rows/appErrors';
import { CATALOGUE } from './rows/catalogue';
import { CHAT } from './rows/chat';
import { GOALS } from './rows/goals';
import { INSIGHTS } from './rows/insights';
import { PERSONAL_RECORDS } from './rows/personalRecords';
import { TEAMS } from './rows/teams';
import { UNNAMED } from './rows/unnamed';
import { USERS } from './rows/users';

/**
 * What firestore.rules allows and refuses. `npm test` plays it on the local cloud, where an allowed query also
 * needs its index; `npm run judge` plays it on Google's emulator too.
 */
export const ACCESS_TABLE: Family[] = [
  USERS,
  TEAMS,
  PERSONAL_RECORDS,
  ALERTS,
  CHAT,
  GOALS,
  INSIGHTS,
  CATALOGUE,
  APP_ERRORS,
  UNNAMED,
];
