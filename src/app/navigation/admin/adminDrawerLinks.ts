import { ROUTES } from '@/core/routes';

/** The lists of the admin drawer. */
export const ADMIN_DRAWER_LINKS = [
  [
    { label: 'Home', route: ROUTES.HOME },
    { label: 'Profile', route: ROUTES.PROFILE },
    { label: 'Tasks', route: ROUTES.ADMIN_TASKS },
  ],
  [
    { label: 'Users', route: ROUTES.ADMIN_USERS },
    { label: 'Dialogues', route: ROUTES.ADMIN_DIALOGUES },
    { label: 'Feedbacks', route: ROUTES.ADMIN_FEEDBACKS },
    { label: 'Content', route: ROUTES.ADMIN_CONTENTS },
    { label: 'News', route: ROUTES.ADMIN_NEWS },
    { label: 'Content Flags', route: ROUTES.ADMIN_FLAGS },
    { label: 'Utterances', route: ROUTES.ADMIN_UTTERANCES },
    { label: 'Intents', route: ROUTES.ADMIN_INTENTS },
    { label: 'Intent Stats', route: ROUTES.ADMIN_INTENTSTATS },
    { label: 'Training Data', route: ROUTES.ADMIN_TRAINING },
    { label: 'Badges', route: ROUTES.ADMIN_BADGES },
    { label: 'Help Tutorials', route: ROUTES.ADMIN_TUTORIALS },
    { label: 'Leadership Programs', route: ROUTES.ADMIN_LEADERSHIP_PROGRAMS },
    { label: 'Leadership Categories', route: ROUTES.ADMIN_LEADERSHIP_CATEGORIES },
    { label: 'Leadership Qualities', route: ROUTES.ADMIN_LEADERSHIP_QUALITIES },
    { label: 'Questionnaires', route: ROUTES.ADMIN_QUESTIONNAIRES },
  ],
];
