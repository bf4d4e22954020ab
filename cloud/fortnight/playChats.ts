import type { ReplyItem } from '@cloud/agents/conversation/Conversation';
import { createAgent } from '@cloud/agents/createAgent';
import { startLocalCloud } from '@cloud/local/startLocalCloud';
import { demoData } from '@cloud/seed/demoData';
import { storeChat } from '@cloud/seed/past/storeChat';
import { DEMO_PEOPLE, type DemoPerson } from '@cloud/seed/people';
import { cloudControls } from '@testing/cloudControls';
import dayjs from 'dayjs';
import type { SessionKind } from '@/core/data/records/dialogue';
import type { UserRecord } from '@/core/data/records/user';
import { ratingLabel } from '@/screens/chat/transcript/ratings';

const HOURS = { priming: 7, reflection: 20 };
const MOST_TURNS = 25;

/** What the coach said, whose last sentence is the question, and the answer to it. */
export interface Turn {
  reply: ReplyItem[];
  answer?: string;
}

export interface PlayedChat {
  /** From 0. */
  day: number;
  kind: SessionKind;
  turns: Turn[];
}

/** Lets a demo person chat with the agents and the duties, as from `today` on, through the records that the app writes. */
export async function startPlaying(person: DemoPerson, today: Date) {
  const cloud = await startLocalCloud({ port: 0, seed: (url) => demoData(url, today) });
  const { documents } = cloud;
  const { setClock } = cloudControls(() => cloud.url);
  const { uid } = DEMO_PEOPLE[person];
  let time = today;
  const clock = { now: () => time };
  const agents = {
    priming: createAgent('priming', documents, clock),
    reflection: createAgent('reflection', documents, clock),
  };
  const store = {
    write: (path: string, update: object) => documents.commit([{ path, update }]),
    setTime(to: Date) {
      time = to;
    },
  };

  async function chat(
    day: number,
    kind: SessionKind,
    mood: number,
    answerTo: (question: ReplyItem) => string,
  ): Promise<PlayedChat> {
    time = dayjs(today).startOf('day').add(day, 'day').add(HOURS[kind], 'hour').toDate();
    await setClock(time);
    const { currentCategory, currentLeadershipQuality } = documents.get<UserRecord>(`users/${uid}`) ?? {};
    const dialogueId = `${kind}-${day}`;
    const played = storeChat(store, {
      userId: uid,
      dialogueId,
      kind,
      startedAt: time,
      currentCategory,
      currentLeadershipQuality,
    });
    store.write(`users/${uid}`, { currentDialogue: dialogueId });

    const turns: Turn[] = [];
    let message = `/request_${kind}_session`;
    for (let count = 0; count < MOST_TURNS; count++) {
      const reply = agents[kind].answer({ sender: uid, message });
      played.say({
        isCoach: true,
        text: reply.map(({ text }) => `${text} `),
        utteranceClass: reply.flatMap(({ attachment }) => attachment.utterance_class ?? []),
      });
      const turn: Turn = { reply };
      turns.push(turn);
      const question = reply.at(-1);
      if (!question || question.attachment.event) break;

      turn.answer = count === 0 ? ratingLabel('mood', mood) : answerTo(question);
      message = count === 0 ? `/inform_measurement{"energy_slot":${mood}}` : (turn.answer ?? '');
      if (count === 0) played.rate(mood);
      played.say({ isCoach: false, text: [turn.answer ?? ''] });
      store.write(`insightsEngagement/${dialogueId}-${count}`, {
        userId: uid,
        points: 1,
        type: 'chat',
        leadership_category: currentCategory,
        leadership_quality: [currentLeadershipQuality],
      });
    }
    await setClock(time);
    played.end();
    agents[kind].answer({ sender: uid, message: '/request_reset' });
    return { day, kind, turns };
  }

  return { uid, documents, chat, close: cloud.close };
}
