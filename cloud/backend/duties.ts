import { averageCheckInTimes } from './accounts/averageCheckInTimes';
import { clearForOwner } from './accounts/clearForOwner';
import { forgetDialogue, forgetPerson } from './accounts/forgetPerson';
import { linkSkill } from './accounts/linkSkill';
import { makeAnonymous } from './accounts/makeAnonymous';
import { rebuildReminders } from './accounts/rebuildReminders';
import { unsubscribeEmail } from './accounts/unsubscribeEmail';
import { addExperience } from './addExperience';
import { announceComments } from './announceComments';
import { advanceBadgesOnCompletion, advanceBadgesOnPoints } from './badges/advanceBadges';
import { concludeDialogue } from './chat/concludeDialogue';
import { followDialogue } from './chat/followDialogue';
import type { Duty } from './Duty';
import { deliverNotifications } from './deliverNotifications';
import { classifyGoal } from './goals/classifyGoal';
import { renewWeeklyMoods } from './goals/renewWeeklyMoods';
import { openPartnerAccount, preparePartnerQuestions, scorePartnerRun } from './partner/partnerService';
import { tagContent } from './tagger/tagContent';
import { keepTeamCode } from './teams/keepTeamCode';
import { sendInvitations } from './teams/sendInvitations';

export const DUTIES: Record<string, Duty> = {
  addExperience,
  advanceBadgesOnPoints,
  advanceBadgesOnCompletion,
  concludeDialogue,
  deliverNotifications,
  rebuildReminders,
  averageCheckInTimes,
  linkSkill,
  clearForOwner,
  makeAnonymous,
  forgetPerson,
  forgetDialogue,
  user_unsubscribe_email: unsubscribeEmail,
  followDialogue,
  openPartnerAccount,
  preparePartnerQuestions,
  scorePartnerRun,
  classifyGoal,
  announceComments,
  renewWeeklyMoods,
  keepTeamCode,
  sendInvitations,
  tagContent,
};
