import type { AccountLinkItemRecord } from '@/core/data/records/accountLinkItem';
import { picture } from './picture';

export const ACCOUNT_LINK_ITEMS: AccountLinkItemRecord[] = [
  {
    active: true,
    store: 'accountLinking',
    category: 'enduser',
    production: false,
    price: 0,
    groupId: 'alexaSkills',
    id: 'demo-daily-coach-skill',
    description: 'Your daily chats, hands free.',
    button: 'Link with Alexa',
    imageUrl: picture('voice-assistant'),
  },
];
