import type { SpeechServices } from './speak.ts';

interface Options {
  region: string;
  bucket: string;
  /** A `fetch` that signs its requests with the deployment's credentials. */
  signedFetch(url: string, request: RequestInit): Promise<Response>;
}

/** Amazon Polly, with an S3 bucket as its cache. */
export function amazonServices({ region, bucket, signedFetch }: Options): SpeechServices {
  const addressOf = (key: string) => `https://s3.${region}.amazonaws.com/${bucket}/${key}`;

  async function send(url: string, request: RequestInit) {
    const response = await signedFetch(url, request);
    if (!response.ok) throw new Error(`${request.method} ${url} was answered with ${response.status}`);
    return new Uint8Array(await response.arrayBuffer());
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
      }),
    async load(key) {
      const head = await signedFetch(addressOf(key), { method: 'HEAD' }).catch(() => undefined);
      return head?.status === 404 ? undefined : send(addressOf(key), { method: 'GET' });
    },
    async store(key, audio) {
      await send(addressOf(key), { method: 'PUT', headers: { 'content-type': 'audio/mp3' }, body: audio });
    },
  };
}
