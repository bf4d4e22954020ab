/*
 * Builds the sections that edit a team's brand: its identity, its icon and colors, and its
 * chatbot. Most settings are described as card tables, in which `params` names the fields of the
 * group record and `when` ties a card to the coach's role or to the brand flag, and EditorCards
 * renders them. Cards that spread SHOWS_AT_ONCE pass the changed team to followBrand, which
 * refreshes the running app if the team is a brand. Rarely used cards sit inside Advanced.
 */
import { useTheme } from '@mui/material/styles';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { GroupRecord } from '@/core/data/records/group';
import { isAdmin, isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { placeholderImage, sampleBrandLogo } from '@/core/widgets/media';
import { type CardTable, type EditorCard, EditorCards } from '@/features/editors/EditorCards';
import { optionsOf } from '@/features/editors/options';
import { PictureChoices } from '../PictureChoices';
import type { Team } from '../teams/coachTeams';
import { Help } from '../texts';
import { Advanced } from './Advanced';
import { followBrand, SHOWS_AT_ONCE } from './followBrand';
import { logoChoices } from './teamOptions';

type Cards = CardTable<GroupRecord>;

/**
 * Shared by the two kinds of map card, dark mode and gamification, which are both bound to the
 * same `features` field under different keys.
 */
const YES_OR_NO = [
  { value: true, text: 'Yes' },
  { value: false, text: 'No' },
];

/**
 * Stands in for the brand settings of an ordinary team. Identity shows it to coaches who are not
 * admins, BotSettings to whoever opens it.
 */
const NO_BRAND = <Help>These settings are for white label pages and partner programs.</Help>;

const Tip = ({ children }: { children: string }) => (
  <Help>
    <b>Tip:</b> {children}
  </Help>
);

/**
 * Gives a function that turns a prefix into the upload place of this team. The # of the code is
 * dropped and no separator is added: for #RIVERTEAM the prefix 'teaser_' leads to
 * programs/teaser_RIVERTEAM, and an empty one to programs/RIVERTEAM. The prefixes keep icon, brand
 * logo and teaser image apart.
 */
function useFolder({ id }: Team) {
  const { storageImages } = useGateway();
  return (prefix: '' | 'coaching_brand' | 'teaser_') =>
    storageImages(`programs/${prefix}${id.replace('#', '')}`);
}

/**
 * The flag card is for admins, and the title and info cards need a brand. Storing the flag also
 * writes the team's own code as programCode through updateExtraChange, so that the brand refers to
 * itself.
 */
export function Identity({ team }: { team: Team }) {
  const coach = useSessionUser();
  const folder = useFolder(team);

  // biome-ignore format: one card a line
  const cards: Cards = [
    { editor: 'boolean', title: 'Mark as White Label Page / Partner Program', params: ['partnerProgram'], when: isAdmin(coach),
      labels: ['Check if White Label Page or access code for partner programs.'], updateExtraChange: { programCode: team.id }, ...SHOWS_AT_ONCE },
    { editor: 'text', title: 'App Setting', params: ['programTitle', 'programSubTitle'], when: team.partnerProgram,
      labels: ['Title', '1-Sentence Value Proposition'], max: 60, ...SHOWS_AT_ONCE },
    { editor: 'richText', title: 'App Info', params: ['programDescription'], when: team.partnerProgram,
      labels: ['Description and Context of the App (Rich Text)'], ...SHOWS_AT_ONCE },
  ];
  // biome-ignore format: one card a line
  const advanced: Cards = [
    { editor: 'image', title: 'Optional: Upload App Teaser Image (1200x627px: png, gif, jpg)', params: ['programImage'],
      uploadDatabase: folder('teaser_'), noLabel: !isStaff(coach), ...SHOWS_AT_ONCE },
    { editor: 'text', title: 'Company Information', params: ['programCompany', 'programSupportURL'],
      labels: ['Company name, city, country', 'Support web address'], ...SHOWS_AT_ONCE,
      infoText: ['e.g. Acme Coaching Ltd., Dublin, Ireland', "Please enter your company's support web address, e.g. https://example.com/support"] },
    { editor: 'text', title: 'Auto-Email Sender ', params: ['programEmail'], labels: ['Your Email Address'], infoText: ['e.g. coach@example.com'] },
    { editor: 'text', title: 'App Links', params: ['programURL', 'programInstallURL'], labels: ['Webapp URL', 'Auto App Install URL'], when: isStaff(coach) },
  ];

  // For an ordinary team the cards of a coach who is no admin are all switched off by `when`, so
  // the hint fills the gap. An admin still has the flag card there and needs no hint.
  return (
    <>
      <EditorCards cards={cards} />
      {team.partnerProgram ? (
        <Advanced>
          <EditorCards cards={advanced} />
        </Advanced>
      ) : (
        !isAdmin(coach) && NO_BRAND
      )}
    </>
  );
}

export function IconAndColors({ team }: { team: Team }) {
  const gateway = useGateway();
  const coach = useSessionUser();
  const folder = useFolder(team);
  // What both upload cards have in common. `as const` keeps 'image' a literal type; as a plain
  // string it would not fit the typed cards it is spread into.
  const upload = { editor: 'image', noLabel: true, previewImageSize: true } as const;

  // The file rules are stated in the title, in imgDef and again in the img fields, so a change of
  // size or format has to touch all of them.
  const icon: EditorCard<GroupRecord> = {
    ...upload,
    title: 'Upload New App Favicon (512x512px, transparent, png-format)',
    params: ['programLogo'],
    uploadDatabase: folder(''),
    imgDef: 'Square format, PNG file, max. 250kb, transparent background',
    exampleImage: placeholderImage,
    imgExtensionList: ['.png'],
    imgFormat: 'square',
    imgWidth: 512,
  };
  const logo: EditorCard<GroupRecord> = {
    ...upload,
    title: 'Optional: Upload Brand Image/Logo (512px width, transparent, jpg, png, gif)',
    params: ['programBrand'],
    uploadDatabase: folder('coaching_brand'),
    exampleImage: sampleBrandLogo,
    ...SHOWS_AT_ONCE,
  };

  // A picture chosen from the list does not pass through a card, so onChosen calls followBrand
  // itself. It lays the new logo over `team`, because that prop still holds the record from before
  // the choice.
  return (
    <>
      <Help>Program App Icon used on home screen / browser icon / loading screens</Help>
      <Tip>
        Have the icon designed as a transparent PNG, ideally as pure symbol without text, and ensure that it
        works well on light backgrounds.
      </Tip>
      <Tip>You can add your full brand logo below</Tip>
      <PictureChoices
        label="App icon"
        reference={gateway.group(team.id)}
        current={team.programLogo}
        choices={logoChoices(useCatalogue().leadershipCategories, team, coach)}
        onChosen={(programLogo) => followBrand({ ...team, programLogo })}
      />
      <EditorCards cards={[icon]} />
      <Help>
        The program brand image/logo is different from the icon as it is used in reference with your company
        information.
      </Help>
      <Tip>
        Upload your brand logo here. Ensure that it has some padding towards the edges and that it ideally
        works well on light backgrounds.
      </Tip>
      <EditorCards cards={[logo]} />
      <Advanced>
        <Colors />
      </Advanced>
    </>
  );
}

/**
 * Admins get one text card for four of the color fields, and below it each color has a card of its
 * own. Both edit the same fields, except programColorPrimary, which has just the color card. In
 * the text card, params and labels match by position, so they must be reordered together.
 */
function Colors() {
  const { palette } = useTheme();
  // Each color card adds its field and a defaultValue from the current theme's palette, so the
  // editor has a color to start from where the team has stored none.
  const color = { editor: 'color', noLabel: true, ...SHOWS_AT_ONCE } as const;

  // biome-ignore format: one card a line
  const cards: Cards = [
    { editor: 'text', title: 'Optional: Custom Colors', when: isAdmin(useSessionUser()), ...SHOWS_AT_ONCE,
      params: ['programColorInfo', 'programColorFront', 'programColorButton', 'programColorBack'],
      labels: ['Dominant Info Color (Teal)', 'Light Color for Text Background (Lightgrey)', 'Button Color for White Text (Blue)', 'Dark Background (Darkblue)'] },
    { ...color, title: 'Optional: Button Color', params: ['programColorButton'], defaultValue: palette.themeBlue },
    { ...color, title: 'Optional: Informative Text Color', params: ['programColorInfo'], defaultValue: palette.themeTeal },
    { ...color, title: 'Optional: Light Background Color for Text Body', params: ['programColorFront'], defaultValue: palette.themeLightGrey },
    { ...color, title: 'Optional: Light Background of Content Window', params: ['programColorPrimary'], defaultValue: palette.themeNaviGrey },
    { ...color, title: 'Optional: Dark Background Color of the Navigation', params: ['programColorBack'], defaultValue: palette.themeDarkBlue },
    { editor: 'map', title: 'Optional: Dark-mode', params: ['features'], noLabel: true, selectOptions: YES_OR_NO,
      mapOptions: optionsOf({ darkmode: 'Start with Dark-mode' }), dialogEnd: <Help>New users start with dark-mode</Help> },
  ];

  return (
    <>
      <Help>
        Personalize your app's base colors! Adjust the colors here to create a unique look for your users.
      </Help>
      <Tip>
        Opt for calmer colors for optimal readability. Remember, these colors won't affect the dark-mode
        experience.
      </Tip>
      <EditorCards cards={cards} />
    </>
  );
}

/**
 * This card and the advanced ones below depend on neither team nor coach, so they are built once,
 * outside the component. The limit in `max` is repeated in infoText; keep the two equal.
 */
const AVATAR_NAME: EditorCard<GroupRecord> = {
  editor: 'text',
  title: 'Chatbot Avatar Name',
  params: ['programAvatarName'],
  labels: ['Avatar Name'],
  max: 12,
  infoText: ['(max.12 characters) e.g. Velmo or Coach'],
  ...SHOWS_AT_ONCE,
};

// biome-ignore format: one card a line
const ADVANCED_BOT: Cards = [
  { editor: 'dictList', title: 'Optional: Change Sign-Up Intro', params: ['programIntro'], max: 60, maxItems: 4,
    mapOptions: ['Hello', 'Welcome', 'Private', 'Personalized'] },
  { editor: 'dictList', title: 'Optional: Change Life Stages', params: ['programLifeStages'], max: 20, maxItems: 1,
    mapOptions: optionsOf({ Teenager: 'K-12 / Youngest', Student: 'Student / Older Young', Available: 'Unemployed or Non-Professional',
      Professional: 'Employed or Professional', Executive: 'Leadership role or Executive' }) },
  { editor: 'map', title: 'Optional: Gamification', params: ['features'], selectOptions: YES_OR_NO,
    mapOptions: optionsOf({ gamification: 'Show pop-up reward badges', mentormode: 'Active tips in Coach Mode (Focus mode off)' }) },
];

/**
 * The dialog opens this section to staff for ordinary teams too, so the brand flag is checked here
 * once more.
 */
export function BotSettings({ team }: { team: Team }) {
  if (!team.partnerProgram) return NO_BRAND;

  return (
    <>
      <EditorCards cards={[AVATAR_NAME]} />
      <Advanced>
        <EditorCards cards={ADVANCED_BOT} />
      </Advanced>
    </>
  );
}
