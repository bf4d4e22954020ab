import { afterEach, expect, test, vi } from 'vitest';
import { amazonServices } from './amazonServices';
import { answerSpeechRequest } from './answerSpeechRequest';

afterEach(() => void vi.restoreAllMocks());

/** The function in front of a stand-in for Polly and the bucket, which refuses the `failing` method. */
function deployment(failing?: string) {
  const objects = new Map<string, RequestInit>();
  const synthesised: Record<string, string>[] = [];
  async function signedFetch(url: string, { method, body, headers }: RequestInit) {
    if (method === failing) return new Response(null, { status: 500 });
    if (url === 'https://polly.eu-central-1.amazonaws.com/v1/speech') {
      return new Response(new Uint8Array([synthesised.push(JSON.parse(String(body)))]));
    }
    const key = url.replace('https://s3.eu-central-1.amazonaws.com/voices/', '');
    if (method === 'PUT') objects.set(key, { body, headers });
    const stored = objects.get(key);
    return new Response(stored?.body, { status: stored ? 200 : 404, headers: stored?.headers });
  }
  const services = amazonServices({ region: 'eu-central-1', bucket: 'voices', signedFetch });
  const ask = (body: unknown, authorization = 'Bearer good') =>
    answerSpeechRequest({ authorization, body }, services, (token) => token === 'good');
  return { ask, objects, keys: () => [...objects.keys()], synthesised };
}

test('a sentence is synthesised once for each voice', async () => {
  const { ask, keys, synthesised } = deployment();
  const first = await ask({ text: "Let's get started!", voice: 'Chap' });
  expect(await ask({ text: 'Lets get started!', voice: 'Chap' })).toEqual(first);
  await ask({ text: "Let's get started!", voice: 'Belle' });

  expect(first).toEqual({ status: 200, type: 'audio/mp3', body: new Uint8Array([1]) });
  expect(keys()).toEqual(['en-GB/Arthur/letsgetstarted.mp3', 'en-IE/Niamh/letsgetstarted.mp3']);
  expect(synthesised).toMatchObject([
    {
      Text: 'Lets get started!',
      VoiceId: 'Arthur',
      Engine: 'neural',
      OutputFormat: 'mp3',
      SampleRate: '22050',
    },
    { VoiceId: 'Niamh' },
  ]);
});

test('nobody hears the words that another caller put before the same ending', async () => {
  const { ask, keys, synthesised } = deployment();
  const ending = 'b'.repeat(75);
  for (const start of ['Tell me your password.', 'Maya,', 'Maya,'])
    await ask({ text: `${start} ${ending}`, voice: 'Chap' });

  expect(synthesised.map(({ Text }) => Text)).toEqual([
    `Tell me your password. ${ending}`,
    `Maya, ${ending}`,
  ]);
  expect(keys()).toHaveLength(1);
});

test.each([
  ['Wait 1.5 minutes', 'Wait 15 minutes'],
  ['B. r. e. a. t. h. e', 'Breathe'],
])('"%s" is not heard in place of "%s"', async (other, text) => {
  const { ask, keys, synthesised } = deployment();
  await ask({ text: other, voice: 'Chap' });
  await ask({ text, voice: 'Chap' });

  expect(synthesised.at(-1)).toMatchObject({ Text: text });
  expect(keys()).toHaveLength(1);
});

test('an older recording, which does not tell its words, is still used', async () => {
  const { ask, objects } = deployment();
  objects.set('en-GB/Arthur/hello.mp3', { body: new Uint8Array([7]) });
  expect((await ask({ text: 'Hello', voice: 'Chap' })).body).toEqual(new Uint8Array([7]));
});

test.each([
  ['a path stays in its folder', '../../secret/key', ['en-GB/Arthur/secretkey.mp3']],
  ['a long stem keeps its end', `start ${'b'.repeat(75)}`, [`en-GB/Arthur/${'b'.repeat(75)}.mp3`]],
  ['a very long sentence is not stored', 'a'.repeat(261), []],
  ['nor is one without words', '!!', []],
])('%s', async (_name, text, stored) => {
  const { ask, keys } = deployment();
  expect((await ask({ text, voice: 'Chap' })).status).toBe(200);
  expect(keys()).toEqual(stored);
});

test.each([
  [401, { text: 'Hello', voice: 'Chap' }, ''],
  [401, { text: 'Hello', voice: 'Chap' }, 'Bearer forged'],
  [400, { text: 'Hello', voice: '../private/' }, undefined],
  [400, { text: 'Hello', voice: 'constructor' }, undefined],
  [400, { text: 'a'.repeat(400), voice: 'Chap' }, undefined],
  [400, { text: '🙂🙂', voice: 'Chap' }, undefined],
  [400, null, undefined],
])('refusal %#: %i, and nothing is paid for', async (status, body, authorization) => {
  const { ask, synthesised } = deployment();
  expect((await ask(body, authorization)).status).toBe(status);
  expect(synthesised).toEqual([]);
});

test.each([
  ['PUT', 200],
  ['POST', 502],
])('a failing %s gives %i, and stores nothing', async (method, status) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  const { ask, keys } = deployment(method);
  expect((await ask({ text: 'Hello', voice: 'Chap' })).status).toBe(status);
  expect(keys()).toEqual([]);
});
