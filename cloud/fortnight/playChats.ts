import { createAgent } from '@cloud/agents/createAgent';
import { OPENING_CLASSES } from '@cloud/agents/questionClasses';
import { startLocalCloud } from '@cloud/local/startLocalCloud';
import { demoData } from '@cloud/seed/demoData';
import { storeChat } from '@cloud/seed/past/storeChat';
import { DEMO_PEOPLE, type DemoPerson } from '@cloud/seed/people';
import { cloudControls } from '@testing/cloudControls';
import dayjs from 'dayjs';
import type { SessionKind } from '@/core/data/records/dialogue';
import type { UserRecord } from '@/core/data/records/user';
import { ratingLabel } from '@/features/conversation/ratingLabels';

const HOURS = { priming: 7, reflection: 20 };
const MOST_EXCHANGES = 25;

interface Exchange {
  /** Of the coach. The last one is a question, or the goodbye. */
  sentences: string[];
  /** Of that last one. */
  utteranceClass: string;
  answer?: string;
}

export interface PlayedChat {
  /** From 0. */
  day: number;
  kind: SessionKind;
  exchanges: Exchange[];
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
    answerTo: (utteranceClass: string) => string,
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

    const exchanges: Exchange[] = [];
    let message = `/request_${kind}_session`;
    while (exchanges.length < MOST_EXCHANGES) {
      const reply = agents[kind].answer({ sender: uid, message });
      const classes = reply.flatMap(({ attachment }) => attachment.utterance_class ?? []);
      const exchange: Exchange = {
        sentences: reply.map(({ text }) => text),
        utteranceClass: classes.at(-1) ?? '',
      };
      played.say({
        isCoach: true,
        text: exchange.sentences.map((text) => `${text} `),
        utteranceClass: classes,
      });
      exchanges.push(exchange);
      if (reply.at(-1)?.attachment.event) break;

      const isOpening = OPENING_CLASSES.includes(exchange.utteranceClass);
      if (isOpening) played.rate(mood);
      exchange.answer = isOpening ? ratingLabel('mood', mood) : answerTo(exchange.utteranceClass);
      message = isOpening ? `/inform_measurement{"energy_slot":${mood}}` : exchange.answer;
      played.say({ isCoach: false, text: [exchange.answer] });
      store.write(`insightsEngagement/${dialogueId}-${exchanges.length}`, {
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
    return { day, kind, exchanges };
  }

  return { uid, documents, chat, close: cloud.close };
}
