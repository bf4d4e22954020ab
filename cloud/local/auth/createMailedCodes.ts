import { randomBytes } from 'node:crypto';
import type { Mail } from '@cloud/backend/Backend';
import type { Account } from './Account';
import { refuse } from './refuse';

const VALID_MILLISECONDS = 60 * 60 * 1000;

export const ACTION_PATH = '/emulator/action';

const MAILS = {
  PASSWORD_RESET: {
    mode: 'resetPassword',
    subject: 'Reset your password for Velmo',
    text: 'Follow this link to choose a new password.',
    label: 'Reset password',
  },
  VERIFY_EMAIL: {
    mode: 'verifyEmail',
    subject: 'Verify your e-mail address for Velmo',
    text: 'Follow this link to verify your e-mail address.',
    label: 'Verify address',
  },
  VERIFY_AND_CHANGE_EMAIL: {
    mode: 'verifyAndChangeEmail',
    subject: 'Confirm your new e-mail address for Velmo',
    text: 'Follow this link to sign in with this address from now on.',
    label: 'Confirm address',
  },
  EMAIL_SIGNIN: {
    mode: 'signIn',
    subject: 'Sign in to Velmo',
    text: 'Follow this link to sign in.',
    label: 'Sign in',
  },
};

export type RequestType = keyof typeof MAILS;
export const REQUEST_TYPES = Object.keys(MAILS) as RequestType[];

/** What the holder of a code may do. */
export interface Action {
  requestType: RequestType;
  /** Where the mail went. */
  to: string;
  /** The account as it was then. A link to sign in has none. */
  account?: Account;
  continueUrl?: string;
}

/** The one-time codes in the links of account mails. Like the outbox, they last as long as the process. */
export function createMailedCodes(clock: { now(): Date }, sendMail: (mail: Mail) => void) {
  const actions = new Map<string, Action & { expiresAt: number }>();

  /** The link with a new code. */
  function issue(action: Action, origin: string, validFor = VALID_MILLISECONDS) {
    const oobCode = randomBytes(24).toString('base64url');
    actions.set(oobCode, { ...action, expiresAt: clock.now().getTime() + validFor });
    const { mode } = MAILS[action.requestType];
    return `${origin}${ACTION_PATH}?${new URLSearchParams({ mode, oobCode, apiKey: 'demo', lang: 'en' })}`;
  }

  return {
    issue,

    send(action: Action, origin: string) {
      const { subject, text, label } = MAILS[action.requestType];
      sendMail({
        to: action.to,
        subject,
        text: `Hello,\n\n${text} It works once, within the next hour.\n\nIf you did not ask for it, ignore this mail.`,
        links: [{ label, url: issue(action, origin) }],
      });
    },

    read(code = '', allowed = REQUEST_TYPES): Action {
      const action = actions.get(code);
      if (!action || !allowed.includes(action.requestType)) refuse('INVALID_OOB_CODE');
      return action.expiresAt > clock.now().getTime() ? action : refuse('EXPIRED_OOB_CODE');
    },

    spend: (code = '') => actions.delete(code),
    clear: () => actions.clear(),
  };
}

export type MailedCodes = ReturnType<typeof createMailedCodes>;
