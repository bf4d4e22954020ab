import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { isSignedInAs } from '@/core/data/gateway/isSignedInAs';
import { inBackground } from '@/core/data/inBackground';
import type { Person } from '@/core/data/records/user';
import { addDiaryStatement, type DiaryStatement } from './addDiaryStatement';

/** Tells the diary, and so the bot, what the person chose. Nobody waits for it. A coach's choice is not noted. */
export function noteChoice(gateway: FirebaseGateway, user: Person, statement: DiaryStatement): void {
  if (!isSignedInAs(gateway, user.uid)) return;
  inBackground(
    gateway,
    addDiaryStatement(gateway, user, { category: 'profile', ...statement }),
    'noteChoice',
  );
}
