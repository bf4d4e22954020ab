/*
 * Signs a person in by address and password. Input that is too short is answered with a problem at
 * once; otherwise enter runs the steps, which get the account, then its record, and repair that if
 * there is none.
 */
import { AUTH_TEXTS } from '../authTexts';
import { repairRecord } from './createRecord';
import { type Entrance, enter } from './enter';
import { entryProgress } from './entryProgress';
import { readRecord } from './readRecord';
import { signInWithPassword } from './signInWithPassword';

/** The password goes out exactly as it was typed, blanks included. */
export async function signInWithEmail(entrance: Entrance, email: string, password: string): Promise<void> {
  if (password.length < 2) {
    const message = email ? AUTH_TEXTS.ERROR_MSG_ADD_PASSWORD : AUTH_TEXTS.ERROR_MSG_ADD_EMAIL;
    return entryProgress.setState({ problem: { message } });
  }

  const { gateway } = entrance;
  await enter(entrance, {
    activity: 'loading login',
    formShowsProblem: true,
    async steps() {
      const account = await signInWithPassword(gateway, email, password);
      // The typed password goes along so that readRecord can drop a differing generated one.
      const record = await readRecord(gateway, account, password);
      if (!record) await repairRecord(gateway, account);
      return { uid: account.uid, record };
    },
  });
}
