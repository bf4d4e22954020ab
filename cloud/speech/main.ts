// The deployed function. Only this file needs the packages of this folder; `npm run build` here checks it.
import { AwsClient } from 'aws4fetch';
import { initializeApp } from 'firebase-admin/app';
import { getAuth } from 'firebase-admin/auth';
import { onRequest } from 'firebase-functions/https';
import { defineSecret, defineString } from 'firebase-functions/params';
import { amazonServices } from './amazonServices.ts';
import { answerSpeechRequest } from './answerSpeechRequest.ts';

const region = defineString('SPEECH_AWS_REGION', { default: 'eu-central-1' });
const bucket = defineString('SPEECH_CACHE_BUCKET');
const keyId = defineSecret('SPEECH_AWS_KEY_ID');
const secretKey = defineSecret('SPEECH_AWS_SECRET_KEY');

const auth = getAuth(initializeApp());
const isValidIdToken = (token: string) => auth.verifyIdToken(token).then(Boolean, () => false);

function services() {
  // A sentence that comes late is of no use, so nothing is tried twice.
  const client = new AwsClient({
    accessKeyId: keyId.value(),
    secretAccessKey: secretKey.value(),
    retries: 0,
  });
  return amazonServices({
    region: region.value(),
    bucket: bucket.value(),
    signedFetch: (url, request) => client.fetch(url, request),
  });
}

// Any origin may ask: what admits a caller is the ID token, which no browser sends by itself.
export const speech = onRequest(
  { region: 'europe-west1', cors: true, secrets: [keyId, secretKey], maxInstances: 10, timeoutSeconds: 20 },
  async ({ headers, body }, response) => {
    const answer = await answerSpeechRequest(
      { authorization: headers.authorization, body },
      services(),
      isValidIdToken,
    );
    response.status(answer.status).type(answer.type).end(answer.body);
  },
);
