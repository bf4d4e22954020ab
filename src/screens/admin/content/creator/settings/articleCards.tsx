/*
 * Builds the card table for an article's settings, which grows with the article. The text cards
 * come first and are there from the start; the curation and visibility cards follow once
 * activation is open, and the remaining details once the article is filled in. The tables are
 * plain values computed from the form, so another stage shows when they are built again from a
 * changed item. Edits go through the card editors, except that a text kept as a variant is also
 * written back to the proposals.
 */
import { updateInSteps } from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';
import { listSteps } from '@/core/data/listChanges';
import { isStaff } from '@/core/data/session/roles';
import { asText } from '@/core/data/storedText';
import { textsIn } from '@/core/data/storedValues';
import { optionsOf } from '@/features/editors/options';
import {
  INTERACTION_FILTERS_CARD,
  INTERACTIVE_QUESTIONS_CARD,
  PROMOTION_CARD,
  reviewCard,
  SENTIMENT_CARD,
} from '@/screens/admin/content/articles/contentCards';
import { ReadingTime } from '@/screens/admin/content/articles/ReadingTime';
import { TaggerButton } from '@/screens/admin/content/tagging/TaggerButton';
import { CREATOR_LIFE_STAGE_REQUIREMENTS, UNLOCK_XP_LEVELS } from '@/screens/admin/frames/optionLists';
import { lifeStagesCard, VIDEO_CARD, widePictureCard } from '@/screens/admin/frames/record/sharedCards';
import { WITH_LIFE_STAGE_CHIPS } from '@/screens/admin/training/lines/chips/LifeStageChips';
import { heading, help, Warning } from '../headings';
import { AiDataSection, TAGGER_HELP } from './AiDataSection';
import { type Cards, modulesCards, UNMARKED, visibilityCards } from './commonCards';
import { FoldedCards } from './FoldedCards';
import type { Form } from './Form';
import { highlightCards } from './highlightCards';
import { blocksOf, curationSteps } from './whatShows';

/**
 * The keys are what detailCards compares with the item's mediaType to decide which link card
 * appears, so renaming a key here means changing those comparisons and dealing with the values
 * already stored.
 */
const MEDIA_TYPES = optionsOf({
  none: 'none',
  audio: 'Audio Stream URL',
  video: 'Video Stream URL',
  youtube: 'Youtube ID Code',
});

/**
 * Matched by position with the params of the card "Source and Links": source, sourceTitle,
 * sourceUrl, amazonUrl. Reordering one list without the other would put a label on the wrong
 * field.
 */
const SOURCE_LABELS = [
  'Name of source (e.g. HBR)',
  'Title of Book/Article',
  'External URL to author/book (https://...)',
  'Optional: Amazon Book URL (https://...)',
];

/**
 * Shown above the key word picker to users for whom isStaff is false; for the others the entry in
 * the table is just false.
 */
const KEY_WORDS_HELP =
  "The key words help to find and search matching articles. Choose very specific keywords as 'smart goals' or 'pomodoro' that define the article. Words as 'stress' are usually detected by the AI intents.";

/**
 * An article that is active but still has the placeholder subtitle gets activation without
 * details: its text cards, the curation block and the visibility cards, but no media, modules or
 * references.
 */
export function articleCards(form: Form): Cards {
  const { activation, details } = blocksOf(form.item);
  return [
    ...textCards(form),
    ...(activation ? [...curation(form), ...visibilityCards(form, 'Active')] : []),
    ...(details ? detailCards(form) : []),
  ];
}

/**
 * The proposed texts serve as variants in the rich text editor. Saving there also calls
 * keepVariant, so that the proposal in use follows what was typed.
 */
function textCards({ gateway, id, item, proposals: { texts } }: Form): Cards {
  function keepVariant({ text }: { text?: unknown }, variant: number) {
    // With fewer than two texts there is no choice of variants to maintain, so the proposals stay
    // as they are.
    if (texts.length < 2) return;
    // Replaces by position and not by content, since two variants may hold the same text. With
    // texts a, b, c and variant 1, typing x gives a, x, c; an index outside the list changes
    // nothing.
    const changed = texts.map((other, place) => (place === variant ? asText(text) : other));
    const kept = updateInSteps(gateway.contentProposal(id, 'texts'), listSteps('texts', texts, changed));
    // The write is handed over and not awaited, so the editor does not wait for the proposals to
    // be stored.
    inBackground(gateway, kept, 'keepVariant');
  }

  // biome-ignore format: one line a card
  return [
    { editor: 'text', title: 'Title of Article (max. 40 characters, Capitalized Title)', params: ['title'], noLabel: true, titleFormat: true, max: 40 },
    { editor: 'text', title: 'Subtitle of Article (max. 80 characters, capitalized, no punctuation)', params: ['subtitle'], noLabel: true, titleFormat: true, max: 80 },
    { editor: 'richText', title: 'Article Rich Text Editor', params: ['text'], noLabel: true, addWordCount: true, contentVariants: texts, updateVariants: keepVariant },
    <ReadingTime key="time" words={item.textWordCount} />,
  ];
}

function curation({ id, item, proposals, tagging }: Form): Cards {
  // An analyzed article drops the whole block, unless its tagging is reported as started: then the
  // checklist stays, so that the steps can still be followed after the flag has turned true.
  if (item.analyzed === true && !tagging.wasStarted(id)) return [];
  return [
    <TaggerButton key="curation" id={id} item={item} tagging={tagging} label="Start AI Content Curation" />,
    TAGGER_HELP,
    ...curationSteps(proposals).map((step) => <Warning key={step}>☐ {step}</Warning>),
  ];
}

/**
 * Needs a filled-in article, which articleCards checks through blocksOf. The stream link depends
 * on the chosen media type, but the video card also stays while a youtubeId is stored, so that an
 * id left from an earlier choice can still be seen and removed. Conditions written with && leave
 * false in the table, which the Cards type accepts.
 */
function detailCards(form: Form): Cards {
  const { gateway, user, id, item, proposals, places } = form;
  const edition = `Program: ${asText(item.program)}`;

  // biome-ignore format: one line a card
  const interactive: Cards = [
    INTERACTIVE_QUESTIONS_CARD,
    reviewCard('Optional: Review Responses'),
    INTERACTION_FILTERS_CARD,
    { editor: 'select', title: 'Optional: Required XP level to unlock Content', params: ['unlockXP'], noLabel: true, selectOptions: UNLOCK_XP_LEVELS, emptyOption: true, emptyStage: 'Always accessible', ...UNMARKED },
  ];

  // biome-ignore format: one line a card
  return [
    heading(edition, 'media'),
    widePictureCard('Highlight-Image for Article', 'url', gateway.storageImages(`content/${id}`)),
    { editor: 'select', title: 'Optional: External Media File Link', params: ['mediaType'], labels: ['Choose additional media type'], selectOptions: MEDIA_TYPES, ...UNMARKED },
    { editor: 'text', title: 'External URL to mp3/mp4/stream file', params: ['s3Url'], labels: ['Link to media stream or file'], when: item.mediaType === 'audio' || item.mediaType === 'video', ...UNMARKED },
    { ...VIDEO_CARD, labels: ['Only youtubeId code'], when: item.mediaType === 'youtube' || Boolean(item.youtubeId), ...UNMARKED },

    ...highlightCards(form),
    !isStaff(user) && help(KEY_WORDS_HELP),
    { editor: 'multiSelect', title: 'Search Key Words', params: ['tags'], noLabel: true, selectOptions: textsIn(proposals.tags, item.tags), sorting: true, addManually: true },

    heading(edition, 'place'),
    { editor: 'select', title: 'Choose the Program', params: ['leadership_category'], noLabel: true, selectOptions: places.programs },
    ...modulesCards(form, 'Select the related Modules'),

    heading('Visibility Filters'),
    { ...SENTIMENT_CARD, showButtons: true, emptyStage: 'For every sentiment' },
    { ...lifeStagesCard('Required user life-stage'), ...WITH_LIFE_STAGE_CHIPS, noLabel: true, selectOptions: CREATOR_LIFE_STAGE_REQUIREMENTS, emptyStage: 'Every Life-Stage' },

    heading('References'),
    { editor: 'text', title: 'Source and Links', params: ['source', 'sourceTitle', 'sourceUrl', 'amazonUrl'], labels: SOURCE_LABELS },
    PROMOTION_CARD,
    <FoldedCards key="interactive" label="Optional: Interactive Content" cards={interactive} />,
    <AiDataSection key="aiData" form={form} />,
  ];
}
