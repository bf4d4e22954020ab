import { HttpError } from '../http/HttpError';
import { html, page } from '../http/page';
import { type Reply, redirect } from '../http/Reply';
import type { AuthContext } from './AuthCall';
import { SHORTEST_PASSWORD } from './credentials';
import { accountFor, applyCode, resetPassword } from './mailCalls';

/** What the link in an account mail opens. `newPassword` comes from the page's own form. */
export function actionPage(link: URL, context: AuthContext, newPassword?: string): Reply {
  try {
    return act(link, context, newPassword);
  } catch (error) {
    if (!(error instanceof HttpError)) throw error;
    const reason =
      error.message === 'EMAIL_EXISTS'
        ? 'Another account has taken this address in the meantime.'
        : 'It has expired or has been used already. Ask for a new one in the app.';
    return page('This link no longer works', notice(reason), 400);
  }
}

function act(link: URL, context: AuthContext, newPassword?: string) {
  const oobCode = link.searchParams.get('oobCode') ?? '';
  const action = context.codes.read(oobCode);
  const { requestType, to, continueUrl } = action;

  if (requestType === 'EMAIL_SIGNIN') {
    const app = new URL(continueUrl ?? link.origin);
    for (const [name, value] of link.searchParams) app.searchParams.set(name, value);
    return redirect(app.href);
  }
  if (requestType !== 'PASSWORD_RESET') {
    applyCode({ oobCode }, context);
    return page('Address confirmed', notice(`You can now sign in with ${to}.`, continueUrl));
  }
  accountFor(action, context.accounts);
  if (newPassword === undefined) return passwordForm(to);
  if (newPassword.length < SHORTEST_PASSWORD) {
    return passwordForm(to, `The password needs at least ${SHORTEST_PASSWORD} characters.`);
  }
  resetPassword({ oobCode, newPassword }, context);
  return page('Password changed', notice('You can now sign in with your new password.', continueUrl));
}

function notice(text: string, appUrl = '/') {
  return html`<article><p>${text}</p><a class="button" href="${appUrl}">Open the app</a></article>`;
}

function passwordForm(email: string, problem?: string) {
  return page(
    'Reset your password',
    html`<form method="post">
      <p>Choose a new password for <strong>${email}</strong>.</p>
      <label>New password
        <input name="newPassword" type="password" autocomplete="new-password" required autofocus>
      </label>
      ${problem && html`<p role="alert">${problem}</p>`}
      <button>Save</button>
    </form>`,
  );
}
