import { createHmac, timingSafeEqual } from 'node:crypto';
import { DEMO_PROJECT } from '@/core/demoProject';
import type { Account } from './Account';
import type { Accounts } from './openAccounts';
import { refuse } from './refuse';

const TOKEN_SECONDS = 3600;
const RECENT_SIGN_IN_SECONDS = 300;

/** What a refresh token holds. The server keeps nothing about a session. */
interface Session {
  sub: string;
  generation: number;
  auth_time: number;
  firebase: { sign_in_provider: string };
}

interface IdToken extends Session {
  exp: number;
  email?: string;
  email_verified?: boolean;
}

type Purpose = 'id' | 'refresh';

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
const seconds = (time: Date) => Math.floor(time.getTime() / 1000);

/**
 * Issues and checks tokens. They expire by the machine's time, not by the settable clock: a client counts the
 * hour by itself and would not know that it has to refresh after a test has moved the server's time.
 */
export function createSessions(accounts: Accounts, clock: { now(): Date }) {
  const signature = (purpose: Purpose, content: string) =>
    createHmac('sha256', accounts.signingKey).update(`${purpose}.${content}`).digest('base64url');

  function sign(purpose: Purpose, claims: object) {
    const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
    return `${content}.${signature(purpose, content)}`;
  }

  function verified<Claims>(purpose: Purpose, token = ''): Claims | undefined {
    const [header, claims = '', signed = ''] = token.split('.');
    const given = Buffer.from(signed);
    const expected = Buffer.from(signature(purpose, `${header}.${claims}`));
    if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
    return JSON.parse(Buffer.from(claims, 'base64url').toString());
  }

  function idToken(account: Account, session: Session) {
    const issuedAt = seconds(new Date());
    return sign('id', {
      ...session,
      iss: `https://securetoken.google.com/${DEMO_PROJECT.projectId}`,
      aud: DEMO_PROJECT.projectId,
      iat: issuedAt,
      exp: issuedAt + TOKEN_SECONDS,
      user_id: account.uid,
      name: account.displayName,
      ...(account.email && { email: account.email, email_verified: account.emailVerified }),
    });
  }

  function accountOf(session: Session) {
    const account = accounts.withUid(session.sub) ?? refuse('USER_NOT_FOUND');
    return account.generation === session.generation ? account : refuse('TOKEN_EXPIRED');
  }

  const hasExpired = (token: IdToken) => token.exp <= seconds(new Date());

  return {
    start(account: Account, provider: string) {
      const session: Session = {
        sub: account.uid,
        generation: account.generation,
        auth_time: seconds(clock.now()),
        firebase: { sign_in_provider: provider },
      };
      return {
        localId: account.uid,
        email: account.email,
        idToken: idToken(account, session),
        refreshToken: sign('refresh', session),
        expiresIn: String(TOKEN_SECONDS),
      };
    },

    refresh(refreshToken: string) {
      const session = verified<Session>('refresh', refreshToken) ?? refuse('INVALID_REFRESH_TOKEN');
      const token = idToken(accountOf(session), session);
      return {
        access_token: token,
        id_token: token,
        refresh_token: refreshToken,
        expires_in: String(TOKEN_SECONDS),
        token_type: 'Bearer',
        user_id: session.sub,
      };
    },

    /** The account behind a call to the sign-in service. Delicate changes ask for a `recent` sign-in. */
    caller(token: string | undefined, { recent = false } = {}) {
      const claims = verified<IdToken>('id', token) ?? refuse('INVALID_ID_TOKEN');
      if (hasExpired(claims)) refuse('TOKEN_EXPIRED');
      const account = accountOf(claims);
      if (recent && seconds(clock.now()) - claims.auth_time > RECENT_SIGN_IN_SECONDS) {
        refuse('CREDENTIAL_TOO_OLD_LOGIN_AGAIN');
      }
      return account;
    },

    /** For the other services. As at Google, they honour a token until it expires, whatever became of the account. */
    readToken(bearer: string) {
      const claims = verified<IdToken>('id', bearer.replace(/^Bearer /i, ''));
      return claims && !hasExpired(claims) ? claims : undefined;
    },
  };
}

export type Sessions = ReturnType<typeof createSessions>;
