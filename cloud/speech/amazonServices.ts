import type { SpeechServices } from './speak.ts';

const WORDING = 'x-amz-meta-wording';

interface Options {
  region: string;
  bucket: string;
  /** A `fetch` that signs its requests with the deployment's credentials. */
  signedFetch(url: string, request: RequestInit): Promise<Response>;
}

const audioOf = async (response: Response) => new Uint8Array(await response.arrayBuffer());

/** Amazon Polly, with an S3 bucket as its cache. */
export function amazonServices({ region, bucket, signedFetch }: Options): SpeechServices {
  const addressOf = (key: string) => `https://s3.${region}.amazonaws.com/${bucket}/${key}`;

  async function send(url: string, request: RequestInit) {
    const response = await signedFetch(url, request);
    if (!response.ok) throw new Error(`${request.method} ${url} was answered with ${response.status}`);
    return response;
  }

  return {
    synthesize: (text, voiceId) =>
      send(`https://polly.${region}.amazonaws.com/v1/speech`, {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify({
          Engine: 'neural',
          OutputFormat: 'mp3',
          Text: text,
          TextType: 'text',
          VoiceId: voiceId,
          SampleRate: '22050',
        }),
      }).then(audioOf),
    async load(key) {
      const head = await signedFetch(addressOf(key), { method: 'HEAD' }).catch(() => undefined);
      if (head?.status === 404) return undefined;
      const stored = await send(addressOf(key), { method: 'GET' });
      return { audio: await audioOf(stored), wording: stored.headers.get(WORDING) ?? undefined };
    },
    async store(key, { audio, wording }) {
      const headers = { 'content-type': 'audio/mp3', [WORDING]: wording };
      await send(addressOf(key), { method: 'PUT', headers, body: audio });
    },
  };
}
