import { DEMO_PROJECT } from '@/core/demoProject';
import { databaseRoot } from '../local/firestore/names';
import type { Write } from '../local/firestore/wire';
import { OUT_OF_STEPS } from '../local/rules/evaluation/Evaluator';
import type { Operation, PathWrite } from './operations';
import { type Actor, PEOPLE_AND_TEAMS } from './people';
import type { Family, Row, Stored } from './Row';

const ROOT = databaseRoot(DEMO_PROJECT.projectId);

/** A database under the rules, on which the table can be played. */
export interface Stage {
  url: string;
  tokenOf(uid: string): string | Promise<string>;
  /** Empties the database and stores these documents, past the rules. */
  reset(documents: Stored): void | Promise<void>;
}

/** Gives "allowed", "refused", "out of steps", or whatever else went wrong. */
export async function play(stage: Stage, family: Family, { actor, operation, given }: Row): Promise<string> {
  await stage.reset({ ...PEOPLE_AND_TEAMS, ...family.documents, ...given });
  return outcomeOf(await send(stage.url, operation, await tokenFor(stage, actor)));
}

function tokenFor(stage: Stage, actor: Actor) {
  return actor === 'visitor' ? undefined : stage.tokenOf(actor);
}

/** By plain calls, not through the client, whose cache and pending writes could answer in the server's place. */
export function send(url: string, operation: Operation, token?: string): Promise<Response> {
  const { call, body } = toCall(operation);
  return fetch(`${url}/v1/${call}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...(token && { authorization: `Bearer ${token}` }) },
    body: JSON.stringify(body),
  });
}

export async function outcomeOf(response: Response): Promise<string> {
  const text = await response.text();
  if (response.ok) return 'allowed';
  // Rules that run out of steps refuse what they would allow, too.
  if (text.includes(OUT_OF_STEPS)) return 'out of steps';
  return text.includes('PERMISSION_DENIED') ? 'refused' : `failed: ${text}`;
}

function toCall(operation: Operation): { call: string; body: object } {
  switch (operation.kind) {
    case 'get':
      return { call: `${ROOT}:batchGet`, body: { documents: [`${ROOT}/${operation.path}`] } };
    case 'list': {
      const parent = [ROOT, ...operation.parent.map(encodeURIComponent)].join('/');
      return { call: `${parent}:runQuery`, body: { structuredQuery: operation.query } };
    }
    case 'commit':
      return { call: `${ROOT}:commit`, body: { writes: operation.writes.map(toWrite) } };
  }
}

function toWrite({ path, fields, ...details }: PathWrite): Write {
  const name = `${ROOT}/${path}`;
  return fields ? { update: { name, fields }, ...details } : { delete: name };
}
