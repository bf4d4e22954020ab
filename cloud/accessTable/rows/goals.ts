import { add, get, list, orderBy, update, where } from '../operations';
import { allowed, type Family, refused } from '../Row';

const newestOfUlla = list('usersFollowUps', where('userId', '==', 'ulla'), orderBy('createdAt', 'desc'));

export const GOALS: Family = {
  name: 'goals',
  documents: { 'usersFollowUps/walk': { userId: 'ulla', message: 'I will walk at noon.' } },
  rows: [
    allowed('ulla', 'lists her newest goals', newestOfUlla),
    refused('vera', "lists Ulla's goals", newestOfUlla),
    refused('vera', "reads one of Ulla's goals", get('usersFollowUps/walk')),
    refused('ulla', "lists everybody's goals", list('usersFollowUps')),
    refused('vera', 'sets Ulla a goal', add('usersFollowUps', { userId: 'ulla' })),
    refused('vera', "takes over Ulla's goal", update('usersFollowUps/walk', { userId: 'vera' })),
  ],
};
