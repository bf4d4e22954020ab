import { type Constraint, get, list, named, or, orderBy, set, where } from '../operations';
import { allowed, type Family, refused } from '../Row';

const COLLECTIONS = [
  'leadership_categories',
  'leadership_qualities',
  'leadership_programs',
  'contents',
  'utterDescriptions',
  'newsArticles',
  'shopArticles',
  'onboardingContent',
];

const active = (collection: string, ...constraints: Constraint[]) =>
  list(collection, where('active', '==', true), ...constraints);
const modules = (...constraints: Constraint[]) => active('leadership_qualities', ...constraints);
const tips = (filter: Constraint) =>
  active('contents', where('category', '==', 'tips'), where('intentTags.goal', '==', true), filter);
const pages = (category: string, ...constraints: Constraint[]) =>
  active('onboardingContent', where('category', '==', category), ...constraints);

const EVERY_COLLECTION = COLLECTIONS.flatMap((collection) => {
  const path = `${collection}/one`;
  return [
    allowed('ulla', `lists the active ${collection}`, active(collection)),
    allowed('ulla', `reads an active one of ${collection}`, get(path), { [path]: { active: true } }),
    refused('ulla', `reads an inactive one of ${collection}`, get(path), { [path]: { active: false } }),
    refused('ulla', `lists all ${collection}`, list(collection)),
    refused('visitor', `lists the active ${collection}`, active(collection)),
    refused('karl', `writes to ${collection}`, set(path, { active: true })),
  ];
});

// A filter on `active` does not help here, which is why screens read named contents one by one.
const byIds = (...ids: string[]) => active('contents', named(...ids.map((id) => `contents/${id}`)));
const ON_AND_OFF = { 'contents/on': { active: true }, 'contents/off': { active: false } };
const BY_IDS = [
  allowed('ulla', 'lists an active content by id', byIds('on'), ON_AND_OFF),
  refused('ulla', 'lists contents by ids, one of them withdrawn', byIds('on', 'off'), ON_AND_OFF),
  refused('ulla', 'lists contents by ids, one of them gone', byIds('on', 'gone'), ON_AND_OFF),
];

// As the screens ask them, so that these rows also fail when an index is missing.
const QUERIES = [
  allowed('ulla', 'lists modules in order', modules(orderBy('category'), orderBy('text'))),
  allowed(
    'ulla',
    'lists the modules that are for her',
    modules(
      or(where('public', '==', true), where('program', '==', '#EDITION'), where('value', '==', 'focus')),
    ),
  ),
  allowed(
    'ulla',
    "lists what other editions have filed in her edition's programs",
    modules(or(where('category', '==', 'EDITION_lead')), where('program', '!=', '#EDITION')),
  ),
  allowed(
    'ulla',
    'lists future selves for students',
    active('leadership_programs', where('requirements', 'array-contains-any', ['student', 'default'])),
  ),
  allowed('ulla', 'lists public future selves', active('leadership_programs', where('public', '==', true))),
  allowed(
    'ulla',
    'lists tips by module',
    tips(where('leadership_quality', 'array-contains-any', ['focus', 'coaching'])),
  ),
  allowed('ulla', 'lists tips by program', tips(where('program', 'in', ['default', '#EDITION']))),
  allowed('ulla', 'lists public tips', tips(where('public', '==', true))),
  allowed(
    'ulla',
    'lists what she can link',
    active(
      'shopArticles',
      where('store', '==', 'accountLinking'),
      where('production', '==', false),
      where('category', '==', 'enduser'),
      orderBy('price'),
    ),
  ),
  allowed('ulla', 'lists the onboarding pages', pages('onboardQuick', orderBy('page'))),
  allowed('ulla', 'lists goal suggestions', pages('goalSuggestions')),
  allowed(
    'ulla',
    'lists tutorials',
    pages(
      'tutorial',
      where('programs', 'array-contains-any', ['default', '#EDITION']),
      orderBy('engagementCounter'),
    ),
  ),
  allowed('visitor', 'lists the welcome pages', pages('welcomePages', orderBy('page'))),
  refused(
    'visitor',
    'lists inactive welcome pages too',
    list('onboardingContent', where('category', '==', 'welcomePages')),
  ),
  refused('visitor', 'lists the onboarding pages', pages('onboardQuick', orderBy('page'))),
];

const SIGNUP_CODES = [
  allowed('visitor', 'reads a sign-up code by its id', get('signupCodes/#KARLSTEAM')),
  allowed('visitor', 'tries a sign-up code that does not exist', get('signupCodes/#UNKNOWN')),
  refused('visitor', 'lists the sign-up codes', list('signupCodes')),
  refused('admin', 'lists the sign-up codes', list('signupCodes')),
  refused('admin', 'writes a sign-up code', set('signupCodes/#NEW', { code: '#NEW' })),
];

export const CATALOGUE: Family = {
  name: 'catalogue',
  documents: { 'signupCodes/#KARLSTEAM': { code: '#KARLSTEAM' } },
  rows: [...EVERY_COLLECTION, ...BY_IDS, ...QUERIES, ...SIGNUP_CODES],
};
