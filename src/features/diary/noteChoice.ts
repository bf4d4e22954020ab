import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { inBackground } from '@/core/data/inBackground';
import type { SessionUser } from '@/core/data/records/user';
import { addDiaryStatement, type DiaryStatement } from './addDiaryStatement';

/** Tells the diary, and so the bot, what the person chose. Nobody waits for it. */
export function noteChoice(gateway: FirebaseGateway, user: SessionUser, statement: DiaryStatement): void {
  inBackground(
    gateway,
    addDiaryStatement(gateway, user, { ...statement, category: 'profile' }),
    'noteChoice',
  );
}
