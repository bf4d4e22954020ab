import { add, list, where } from '../operations';
import { type Family, refused } from '../Row';

/** A collection leaves this list when the rules begin to name it. */
const COLLECTIONS = ['groups', 'badges', 'agent_responses', 'invitedUsers', 'anythingElse'];

export const UNNAMED: Family = {
  name: 'collections that the rules do not name',
  rows: COLLECTIONS.flatMap((collection) => [
    refused('ulla', `lists ${collection}`, list(collection, where('active', '==', true))),
    refused('ulla', `adds to ${collection}`, add(collection, { userId: 'ulla' })),
  ]),
};
