import { addExperience } from './addExperience';
import { concludeDialogue } from './chat/concludeDialogue';
import { followDialogue } from './chat/followDialogue';
import type { Duty } from './Duty';
import { deliverNotifications } from './deliverNotifications';

export const DUTIES: Record<string, Duty> = {
  addExperience,
  concludeDialogue,
  deliverNotifications,
  followDialogue,
};
