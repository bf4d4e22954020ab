/** What goes to the agents, the parser and the questioning function, and what the app reads of their replies. */
import * as v from 'valibot';

export interface AgentMetadata {
  /** The tab that the person writes in; absent for control words. */
  mode?: 'Coach' | 'Mentor' | 'Goals';
  textPromptHistory?: string[];
  /** The core of the text. */
  textPrompt?: string;
  /** The text with its context. */
  extraPrompt?: string;
  /** The class of the question that is being answered. */
  utteranceClass?: string;
}

export interface AgentMessage {
  /** The person's uid: the key of the conversation at the agent. */
  sender: string;
  /** The person's text, or a control message that begins with "/". */
  message: string;
  metadata?: AgentMetadata;
}

export interface NluParseRequest {
  text: string;
}

export interface QuestioningRequest {
  sender: string;
  story: string;
}

/** Services send null as well as nothing for what they do not have. */
const maybe = <S extends v.GenericSchema>(schema: S) =>
  v.optional(
    v.pipe(
      v.nullable(schema),
      v.transform((value) => value ?? undefined),
    ),
  );
const text = maybe(v.string());
/** Valibot would take a list for an object. */
const record = <E extends v.ObjectEntries>(entries: E) =>
  v.pipe(
    v.custom<unknown>((input) => !Array.isArray(input)),
    v.object(entries),
  );

/** The buttons of a rating are titled with numbers. */
const buttonTitle = v.pipe(v.nullish(v.union([v.string(), v.number()]), ''), v.transform(String));

const agentReplyItem = record({
  recipient_id: text,
  text,
  buttons: maybe(v.array(v.object({ title: buttonTitle, payload: v.nullish(v.string(), '') }))),
  attachment: maybe(
    v.object({
      /** Not empty on the item that ends the session. */
      event: maybe(v.unknown()),
      utterance_class: text,
      explanation: text,
      /** What the agent recognised in the person's last text. */
      intent: text,
    }),
  ),
});

export const agentReplySchema = v.array(agentReplyItem);
export type AgentReplyItem = v.InferOutput<typeof agentReplyItem>;

export const questioningReplySchema = record({
  output: maybe(v.object({ questions: maybe(v.array(v.object({ markdown: text, statement: text }))) })),
});
export type QuestioningReply = v.InferOutput<typeof questioningReplySchema>;

const confidence = maybe(v.number());
const intent = v.object({ name: text, confidence });
/** Older parsers say `full_retrieval_intent` for `intent_response_key`, and give a response as `name`. */
const responseKey = { intent_response_key: text, full_retrieval_intent: text, name: text, confidence };
const responseSelection = v.object({
  response: maybe(v.object({ ...responseKey, responses: maybe(v.array(v.object({ text }))) })),
  ranking: maybe(v.array(v.looseObject(responseKey))),
  full_retrieval_intent: text,
});

export const nluParseResultSchema = record({
  text,
  intent: maybe(intent),
  entities: maybe(v.array(v.unknown())),
  intent_ranking: maybe(v.array(intent)),
  // By intent name. Parsers put other things among the selections, such as a list of all intents.
  response_selector: maybe(v.record(v.string(), v.fallback(responseSelection, {}))),
  full_retrieval_intent: text,
});
export type NluParseResult = v.InferOutput<typeof nluParseResultSchema>;
