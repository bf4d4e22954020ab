import { loadParser } from '@cloud/agents/knowledge';
import { ANY_TOPIC, type Reading } from '@cloud/agents/parser/createParser';
import type { WriteDuty } from '../Duty';

export const goalClassOf = ({ topic }: Reading) => `inform_intention_${topic ?? ANY_TOPIC}`;

/** Gives a new goal its class, without which no list shows it. A commitment to a tip comes without one. */
export const classifyGoal: WriteDuty = {
  on: 'write',
  path: 'usersFollowUps/{id}',
  run(backend, { path, before, after }) {
    // A goal that is deleted by now must not come back as a remnant.
    if (before || !after || after.intentClass || !backend.get(path)) return;
    const reading = loadParser(backend)(String(after.intention || after.message || ''));
    backend.update(path, { intentClass: goalClassOf(reading), intentSet: true });
  },
};
