import { randomBytes } from 'node:crypto';
import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import * as v from 'valibot';
import { messageOf } from '@/core/data/errors/messageOf';
import { makeFolder } from '../disk/makeFolder';
import { StartupError } from '../StartupError';
import { Account, type Identity } from './Account';

const Saved = v.object({ signingKey: v.pipe(v.string(), v.nonEmpty()), accounts: v.array(Account) });
type Saved = v.InferOutput<typeof Saved>;

const blank = (): Saved => ({ signingKey: randomBytes(32).toString('base64url'), accounts: [] });

/** The accounts and the key that signs their tokens. A change is on disk by the time its call returns. */
export function openAccounts(dataDir?: string) {
  const file = dataDir && join(dataDir, 'accounts.json');
  const { signingKey, accounts } = file ? load(file) : blank();
  let byUid = new Map<string, Account>(accounts.map((account) => [account.uid, account]));
  const all = () => [...byUid.values()];

  function replaceAll(next: Account[]) {
    const nextByUid = new Map(next.map((account) => [account.uid, account]));
    if (file) write(file, { signingKey, accounts: [...nextByUid.values()] });
    byUid = nextByUid;
  }

  return {
    signingKey,
    all,
    replaceAll,
    withUid: (uid: string) => byUid.get(uid),
    withEmail: (email: string) => all().find((account) => account.email === email),
    withIdentity: ({ providerId, rawId }: Identity) =>
      all().find(({ identities }) =>
        identities.some((own) => own.providerId === providerId && own.rawId === rawId),
      ),
    save(account: Account) {
      replaceAll([...all(), account]);
      return account;
    },
    remove: (uid: string) => replaceAll(all().filter((account) => account.uid !== uid)),
  };
}

export type Accounts = ReturnType<typeof openAccounts>;

function load(file: string): Saved {
  const saved = v.safeParse(v.pipe(v.string(), v.parseJson(), Saved), readOrCreate(file));
  if (saved.success) return saved.output;
  throw new StartupError(
    `The accounts file ${file} is damaged. It was left as it is: repair it, or move its folder away to start afresh.`,
  );
}

function readOrCreate(file: string) {
  try {
    makeFolder(dirname(file));
    if (!existsSync(file)) write(file, blank());
    return readFileSync(file, 'utf8');
  } catch (error) {
    throw new StartupError(
      `The data folder ${dirname(file)} can't be used (${messageOf(error)}). Choose another with DATA_DIR.`,
    );
  }
}

/** By way of a second file, so that a crash leaves the old state or the new one, never half of it. */
function write(file: string, saved: Saved) {
  writeFileSync(`${file}.next`, JSON.stringify(saved, null, 2), { mode: 0o600, flush: true });
  renameSync(`${file}.next`, file);
}
