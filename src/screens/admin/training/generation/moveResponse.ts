import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { arrayUnion, batch, getAll, query, where } from '@/core/data/gateway/database';

/** The kinds of intent between which a response can move, by the beginning of their names. */
export const MOVE_TARGETS = {
  inform_accomplishment: 'Accomplishment / Positive Long',
  inform_sentiment: 'Positive Short',
  inform_intention: 'Goal / Intention Long',
  inform_activity: 'Activity / Intention Short',
  inform_conclusions: 'Conclusions / Neutral Long',
  inform_indicator: 'Indicator / Neutral Short',
  inform_failurereason: 'Failure / Negative Long',
  inform_challenge: 'Challenge / Negative Short',
  question_conclusions: 'Question',
};

/** An intent's name as its kind and the rest. Nothing for a kind that takes no part in moves. */
export function splitForMove(intent = '') {
  const prefix = Object.keys(MOVE_TARGETS).find((known) => intent.includes(known));
  return prefix === undefined ? undefined : { prefix, topic: intent.replace(prefix, '') };
}

/** Adds a response to every record of an intent, and tells whether there was one. */
export async function giveResponseTo(gateway: FirebaseGateway, intent: string, response: string) {
  const found = await getAll(query(gateway.agentIntentClasses(), where('intent', '==', intent)));
  await batch(gateway, (writes) => {
    for (const { id } of found)
      writes.update(gateway.agentIntent(id), { responses: arrayUnion(response.trim()) });
  });
  return found.length > 0;
}
