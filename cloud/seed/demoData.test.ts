import { readdirSync } from 'node:fs';
import { describe, expect, it } from 'vitest';
import type { FutureSelfRecord, ModuleRecord, ProgramRecord } from '@/core/data/records/catalogue';
import type { ContentRecord } from '@/core/data/records/content';
import type { GroupRecord } from '@/core/data/records/group';
import type { OnboardingPageRecord } from '@/core/data/records/onboardingPage';
import type { QuestionnaireRecord } from '@/core/data/records/questionnaire';
import type { SignupCodeRecord } from '@/core/data/records/signupCode';
import type { UserRecord } from '@/core/data/records/user';
import { MODULES, PROGRAMS } from './catalogue/catalogue';
import { CROWD } from './crowd/crowd';
import { demoData } from './demoData';

const { accounts = [], documents: all = {} } = demoData('http://localhost:1234');
// Drafts are unfinished on purpose.
const documents = Object.fromEntries(Object.entries(all).filter(([path]) => !path.includes('/demo-draft')));

function collection<T>(name: string): (T & { documentId: string })[] {
  return Object.entries(documents)
    .filter(([path]) => path.startsWith(`${name}/`) && path.split('/').length === 2)
    .map(([path, fields]) => ({ ...(fields as T), documentId: path.slice(name.length + 1) }));
}

/** Every text in the data with the name of its field, at any depth. */
function texts(value: unknown, field = ''): { field: string; text: string }[] {
  if (typeof value === 'string') return [{ field, text: value }];
  if (Array.isArray(value)) return value.flatMap((item) => texts(item, field));
  return Object.entries(value ?? {}).flatMap(([name, inner]) => texts(inner, name));
}

/** A line of the bot names its authors, where other records hold their uids. */
const besideLines = Object.entries(documents).flatMap(([path, fields]) =>
  path.includes('/utterances/') ? [] : [fields],
);

const textsIn = (fields: RegExp, among: unknown = documents) =>
  texts(among).flatMap(({ field, text }) => (fields.test(field) ? [text] : []));

const programs = collection<ProgramRecord>('leadership_categories');
const modules = collection<ModuleRecord>('leadership_qualities');
const codes = collection<SignupCodeRecord>('signupCodes').map((code) => code.documentId);
const traitCodes = collection<QuestionnaireRecord>('questionnaires').flatMap(({ custom = {} }) =>
  Object.values(custom).map(({ code }) => code),
);
const users = collection<UserRecord>('users');

describe('the demo data', () => {
  it.each([
    {
      kind: 'programs',
      used: [
        ...textsIn(/^(currentCategory|motherCategory|categories|leadership_category)$/),
        ...modules.map((module) => module.category),
      ],
      known: ['default', ...programs.map((program) => program.value)],
    },
    {
      kind: 'modules',
      used: textsIn(/LeadershipQuality\d?$|^(sisterQualities|motherQuality|initialLevelQuality|valueID)$/),
      known: modules.flatMap(({ value }) => [value, value.split('.')[0]]),
    },
    {
      kind: 'codes',
      used: textsIn(/^(code|programCode|groups|ownedGroups|programs?|adminPrograms|programMinPrograms)$/),
      known: ['', 'default', 'default_all', '$$EXTEND', ...codes, ...traitCodes],
    },
    {
      kind: 'people',
      used: [...textsIn(/^(owner|author)$/, besideLines), ...users.map((user) => user.documentId)],
      known: [...accounts, ...CROWD].map(({ uid }) => uid),
    },
  ])('refers only to $kind that exist', ({ used, known }) => {
    expect(used).not.toEqual([]);
    expect(used.filter((value) => !known.includes(value))).toEqual([]);
  });

  it('gives every picture by its complete address, and keeps none that it does not show', () => {
    const shown = new Set(textsIn(/./).filter((text) => text.endsWith('.svg')));
    const files = readdirSync(new URL('pictures', import.meta.url));
    expect(shown).toEqual(new Set(files.map((file) => `http://localhost:1234/local/pictures/${file}`)));
  });

  it('has three approved tips and a quote for each module', () => {
    const contents = collection<ContentRecord>('contents');
    const lacking = modules.filter(({ value }) => {
      const own = contents.filter((content) =>
        content.leadership_quality?.includes(value.split('.')[0] ?? ''),
      );
      return (
        own.filter((tip) => tip.validated).length < 3 || !own.some(({ category }) => category === 'quotes')
      );
    });
    expect(lacking.map(({ value }) => value)).toEqual([]);
  });

  it('loses no program or module to another with the same value', () => {
    expect([programs.length, modules.length]).toEqual([PROGRAMS.length, MODULES.length]);
  });

  it.each(programs)('offers at least four modules in $value, among them its start module', (program) => {
    const offered = modules.filter(({ category, categories = [] }) =>
      [category, ...categories].includes(program.value),
    );
    expect(offered.length).toBeGreaterThanOrEqual(4);
    expect(offered.map(({ value }) => value.split('.')[0])).toContain(program.initialLevelQuality);
  });

  it('has a choice of future selves behind every first answer of the onboarding', () => {
    const selves = collection<FutureSelfRecord>('leadership_programs');
    const answers = collection<OnboardingPageRecord>('onboardingContent')
      .flatMap((page) => page.buttons ?? [])
      .filter((button) => button.feature === 'BUTTONSTATE');
    expect(answers).not.toEqual([]);
    for (const { value = '' } of answers) {
      expect(selves.filter((self) => self.group?.includes(value)).length, value).toBeGreaterThan(1);
    }
  });

  it('ties each team to its coaches on both sides, as the access rules need it', () => {
    for (const team of collection<GroupRecord>('groups')) {
      const coaches = users.filter((user) => user.ownedGroups?.includes(team.documentId));
      expect(coaches.map((coach) => coach.documentId)).toEqual(team.owner);
    }
  });
});
