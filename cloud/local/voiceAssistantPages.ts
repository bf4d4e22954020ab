import { randomBytes } from 'node:crypto';
import { issuedCodePath } from '@cloud/backend/accounts/linkSkill';
import * as v from 'valibot';
import { DEMO_PROJECT } from '@/core/demoProject';
import { ROUTES } from '@/core/routes';
import type { Documents } from './firestore/Documents';
import { checked, readForm } from './http/body';
import { isLocalPage } from './http/loopback';
import { html, page } from './http/page';
import { redirect } from './http/Reply';
import type { Routes } from './http/router';

const { clientId, consentPath, assistantPath } = DEMO_PROJECT.alexa;

const LinkRequest = v.object({
  scope: v.string(),
  state: v.string(),
  skill_id: v.string(),
  redirect_uri: v.pipe(v.string(), v.check(isLocalPage, 'The app must run on this machine.')),
});
const requestAt = (url: URL) => checked(LinkRequest, Object.fromEntries(url.searchParams));

/** Stand-ins for Amazon's side of a link: the consent page, and the Alexa app in which a skill is enabled. */
export function voiceAssistantPages(documents: Documents): Routes {
  return {
    [`GET ${consentPath}`]: ({ url }) => consentPage(requestAt(url).skill_id),

    async [`POST ${consentPath}`]({ url, request }) {
      const { scope, state, skill_id, redirect_uri } = requestAt(url);
      const back = new URL(redirect_uri);
      if ((await readForm(request)).has('allow')) {
        const code = randomBytes(16).toString('hex');
        documents.commit([{ path: issuedCodePath(code), set: { skillId: skill_id } }]);
        back.search = String(new URLSearchParams({ code, scope, state }));
      }
      return redirect(back.href);
    },

    [`GET ${assistantPath}`]: ({ url }) => assistantPage(url),
  };
}

const consentPage = (skillId: string) =>
  page(
    'Login with Amazon',
    html`<form method="post">
      <p>Velmo would like to link your account with the skill <b>${skillId}</b>.</p>
      <button name="allow">Allow</button><button name="cancel">Cancel</button>
      <p><small>A local stand-in: nothing is sent to Amazon.</small></p>
    </form>`,
  );

function assistantPage(url: URL) {
  const request = new URLSearchParams({
    client_id: clientId,
    response_type: 'code',
    scope: 'profile:user_id',
    redirect_uri: url.origin + assistantPath,
    state: randomBytes(8).toString('hex'),
  });
  return page(
    'Alexa app',
    html`<article>
      <p>${url.searchParams.has('code') ? 'Velmo has sent a code for your account.' : 'The Velmo skill needs your account.'}</p>
      <a class="button" href="/?${String(request)}#${ROUTES.SIGN_IN}">Enable skill</a>
      <p><small>A local stand-in: nothing is sent to Amazon.</small></p>
    </article>`,
  );
}
