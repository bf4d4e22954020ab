import { addExperience } from './addExperience';
import type { Duty } from './Duty';
import { deliverNotifications } from './deliverNotifications';

export const DUTIES: Record<string, Duty> = {
  addExperience,
  deliverNotifications,
};
