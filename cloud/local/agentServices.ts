import { setTimeout as delay } from 'node:timers/promises';
import { createAgent, RESET } from '@cloud/agents/createAgent';
import { loadLines, loadParser, loadPublicTexts } from '@cloud/agents/knowledge';
import { loadScene } from '@cloud/agents/loadScene';
import { parseResult } from '@cloud/agents/parser/parseResult';
import { questionsAbout } from '@cloud/agents/questionsAbout';
import { explain } from '@cloud/agents/writer/explain';
import { generateSentences } from '@cloud/agents/writer/generateSentences';
import type { Reader } from '@cloud/core/Reader';
import * as v from 'valibot';
import { checked, readJson } from './http/body';
import { HttpError } from './http/HttpError';
import { json } from './http/Reply';
import type { Handler, Routes } from './http/router';

const ScriptedAnswers = v.optional(
  v.array(
    v.strictObject({
      reply: v.optional(v.unknown()),
      status: v.optional(v.pipe(v.number(), v.integer(), v.minValue(200), v.maxValue(599))),
      delayMs: v.optional(v.number()),
    }),
  ),
);
const Script = v.strictObject({
  priming: ScriptedAnswers,
  reflection: ScriptedAnswers,
  parser: ScriptedAnswers,
  questioning: ScriptedAnswers,
  sentences: ScriptedAnswers,
  airesponse: ScriptedAnswers,
});

/** The next answers of each service. One with neither `reply` nor `status` is the service's own, delayed. */
export type AgentScript = v.InferOutput<typeof Script>;

export interface AgentRequest<Body = unknown> {
  /** A service of the script, or the name of another function. */
  agent: string;
  body: Body;
}

const Sender = v.pipe(v.string(), v.nonEmpty(), v.excludes('/'));
const AgentBody = v.object({
  sender: Sender,
  message: v.string(),
  metadata: v.optional(
    v.object({
      mode: v.optional(v.picklist(['Coach', 'Mentor', 'Goals'])),
      extraPrompt: v.optional(v.string()),
    }),
  ),
});
const ParserBody = v.object({ text: v.string() });
/** The uid of no account. */
const NOBODY = '-';
const QuestioningBody = v.object({ sender: v.optional(Sender), story: v.string() });
const SentencesBody = v.object({
  input: v.string(),
  rewrite_num: v.number(),
  phrase: v.optional(v.string()),
});
const ExplanationBody = v.object({ input: v.string() });

interface Sent {
  /** Of whose ID token came along. */
  uid: string | undefined;
  /** Of the stored answer that an agent is told. */
  messageId: string;
}

/** A reply gives away the sender's name, module and last resolution, and a uid is no secret. */
function sentBy<Body extends { sender?: string }>(uid: string | undefined, body: Body): Body {
  if (body.sender && body.sender !== uid) throw new HttpError(403, "The sender's ID token is needed.");
  return body;
}

const KEPT_REQUESTS = 1000;

/** The agents, the parser and the functions that ask and write, with the controls that script and watch them. */
export function agentServices(
  reader: Reader,
  clock: { now(): Date },
  uidOf: (bearer: string) => string | undefined,
) {
  const agents = {
    priming: createAgent('priming', reader, clock),
    reflection: createAgent('reflection', reader, clock),
  };
  let script: AgentScript = {};
  let requests: AgentRequest[] = [];

  function record(agent: string, body: unknown) {
    requests = [...requests.slice(1 - KEPT_REQUESTS), { agent, body }];
  }

  const service =
    (name: keyof AgentScript, answer: (body: unknown, sent: Sent) => unknown): Handler =>
    async ({ request }) => {
      const body = await readJson(request);
      record(name, body);
      const isReset = v.is(v.object({ message: v.literal(RESET) }), body);
      const { reply, status, delayMs } = (isReset ? undefined : script[name]?.shift()) ?? {};
      if (delayMs) await delay(delayMs, undefined, { ref: false });
      if (reply !== undefined || status) return json(reply ?? {}, status);
      const { authorization = '', 'message-id': messageId = '' } = request.headers;
      return json(answer(body, { uid: uidOf(authorization), messageId: String(messageId) }));
    };

  const priming = service('priming', (body, { uid, messageId }) =>
    agents.priming.answer(sentBy(uid, checked(AgentBody, body)), messageId),
  );
  const reflection = service('reflection', (body, { uid, messageId }) =>
    agents.reflection.answer(sentBy(uid, checked(AgentBody, body)), messageId),
  );
  const parser = service('parser', (body) => {
    const { text } = checked(ParserBody, body);
    return parseResult(text, loadParser(reader)(text));
  });
  const onDomain = (domain: string): Routes => ({
    [`POST /agents/${domain}/priming/webhooks/rest/webhook`]: priming,
    [`POST /agents/${domain}/reflection/webhooks/rest/webhook`]: reflection,
    [`POST /agents/${domain}/parser/model/parse`]: parser,
  });

  const routes: Routes = {
    ...onDomain('main'),
    ...onDomain('fallback'),
    'POST /functions/user_message_questioningai': service('questioning', (body, { uid }) => {
      const { sender, story } = sentBy(uid, checked(QuestioningBody, body));
      return questionsAbout(story, loadScene(reader, undefined, sender ?? NOBODY, clock.now()).scene);
    }),
    'POST /functions/generate_sentences': service('sentences', (body) =>
      generateSentences(checked(SentencesBody, body), {
        parse: loadParser(reader),
        lines: loadLines(reader),
      }),
    ),
    'POST /functions/generate_airesponse': service('airesponse', (body) =>
      explain(checked(ExplanationBody, body).input, loadPublicTexts(reader)),
    ),
    'POST /local/agents': async ({ request }) => {
      script = checked(Script, await readJson(request));
      return json({});
    },
    'GET /local/agents': () => json(requests),
  };

  function clear() {
    script = {};
    requests = [];
    for (const agent of Object.values(agents)) agent.forget();
  }

  return { routes, record, clear };
}
