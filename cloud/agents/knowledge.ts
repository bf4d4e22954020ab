/** What the agents and the chat's duties read from the database. */
import type { Found, Plain, Reader } from '@cloud/core/Reader';
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import { leadingModule } from '@/core/data/catalogue/resolveQualityPath';
import type { ModuleRecord, ProgramRecord } from '@/core/data/records/catalogue';
import type { ContentRecord } from '@/core/data/records/content';
import type { MessageRecord } from '@/core/data/records/message';
import type { IntentRecord, UtteranceRecord } from '@/core/data/records/training';
import type { UserRecord } from '@/core/data/records/user';
import { asText } from '@/core/data/storedText';
import { EMPTY_TEXT } from '@/features/conversation/vocabulary/lineDefaults';
import { isMeantFor } from './isMeantFor';
import { createParser, type Parser } from './parser/createParser';
import type { Tip } from './tipsAbout';

export type Message = Found<MessageRecord>;

const dataOf = <T>(found: Found<T>[]) => found.map(({ data }) => data);

let learned: { from: string; parser: Parser } | undefined;

/** Learning takes far longer than reading, so the parser is kept until an intent changes. */
export function loadParser(reader: Reader): Parser {
  const intents = dataOf(reader.query<IntentRecord>('agent_responses'));
  const from = JSON.stringify(intents);
  if (learned?.from !== from) learned = { from, parser: createParser(intents) };
  return learned.parser;
}

/** Authors can switch on a line that has no text yet. It is never spoken. */
export const loadLines = (reader: Reader) =>
  dataOf(
    reader.query<UtteranceRecord>('utterances', { group: true, where: [['status', '==', 'active']] }),
  ).filter(({ template }) => !['', EMPTY_TEXT].includes(asText(template?.text).trim()));

/** Whether a filter list of a tip lets one of these values through. */
const admits = (filter: string[] | undefined, ...values: (string | undefined)[]) =>
  !filter?.length || filter.some((entry) => entry === 'default' || values.includes(entry));

/** The approved tips that this person may see. */
export function loadTips(reader: Reader, user: Plain<UserRecord>, lifeStage: string | undefined): Tip[] {
  const { programs = [], hidePublicContent, contentUnliked = [] } = user;
  return reader
    .query<ContentRecord>('contents', { where: [['validated', '==', true]] })
    .map(({ id, data }) => ({ ...data, contentId: id }))
    .filter((tip) => tip.active && tip.category === 'tips' && admits(tip.requirements, lifeStage))
    .filter((tip) => programs.includes(tip.program ?? '') || (tip.public && !hidePublicContent))
    .filter((tip) => !contentUnliked.includes(tip.contentId));
}

/** The lines, tips and modules that belong to no single edition, for a service that does not know who asks. */
export function loadPublicTexts(reader: Reader) {
  const modules = dataOf(reader.query<ModuleRecord>('leadership_qualities')).filter(
    (module) => module.active && module.public,
  );
  const moduleKeys = modules.map(({ value }) => stripValueVariant(value));
  const programs = dataOf(reader.query<ProgramRecord>('leadership_categories'))
    .filter((program) => program.active && program.public)
    .map(({ value }) => value);
  const lines = loadLines(reader).filter((line) =>
    [undefined, ...programs].some((program) => isMeantFor(line, { program, moduleKeys }, true)),
  );
  return { lines, tips: loadTips(reader, {}, undefined), modules };
}

/** The module that leads the person's plan, and the keys under which its lines and tips are filed: its own and its mother's. */
export function loadModule(reader: Reader, user: Plain<UserRecord>) {
  const modules = dataOf(reader.query<ModuleRecord>('leadership_qualities'))
    .filter(({ active }) => active)
    .map((module) => ({ ...module, valueID: stripValueVariant(module.value) }));
  const record = leadingModule(user, modules);
  const key = record?.valueID ?? stripValueVariant(user.currentLeadershipQuality);
  return { record, keys: [key, record?.motherQuality].flatMap((value) => value || []) };
}

/** The newest messages of a person, or of one of their dialogues, oldest first. */
export function loadMessages(reader: Reader, of: { userId: string; dialogueId?: string }, limit?: number) {
  const where = Object.entries(of).map(([field, value]): [string, '==', string] => [field, '==', value]);
  return reader.query<MessageRecord>('messages', { where, orderBy: ['createdAt', 'desc'], limit }).reverse();
}

export const sentencesOf = ({ data }: Message) => [data.text ?? []].flat().map((text) => text.trim());
export const classesOf = ({ data }: Message) => [data.utteranceClass ?? []].flat();
export const isChatReply = ({ data }: Message) => data.isCoach && data.messageFilter === 'bot';
