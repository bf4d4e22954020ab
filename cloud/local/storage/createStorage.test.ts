import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { scratchFolder } from '@testing/scratchFolder';
import { testCloud } from '@testing/testCloud';
import { expect, onTestFinished, test } from 'vitest';
import { signInNewAccount } from '../../accessTable/startLocalStage';
import { startLocalCloud } from '../startLocalCloud';
import { openFiles } from './openFiles';
import { postUpload } from './postUpload';

const cloud = testCloud();
// With the line breaks and dashes that mark the parts of an upload.
const BYTES = new Uint8Array([137, 13, 10, 13, 10, 45, 45, 0, 255, 13, 10]);
const PICTURE = new Blob([BYTES], { type: 'image/png' });

async function uploaded() {
  const { gateway } = await cloud.person('ulla');
  return { gateway, address: await gateway.storageImages('users/ulla').upload('my icon #1.png', PICTURE) };
}

test('an uploaded picture opens for everybody who has its address, until a fixture clears it', async () => {
  const { address } = await uploaded();
  const response = await fetch(address);
  expect(new Uint8Array(await response.arrayBuffer())).toEqual(BYTES);
  expect(Object.fromEntries(response.headers)).toMatchObject({
    'content-type': 'image/png',
    'cache-control': 'public, max-age=4838400',
    'x-content-type-options': 'nosniff',
    'content-security-policy': 'sandbox',
  });

  await cloud.fixture({ clear: true });
  expect((await fetch(address)).status).toBe(403);
});

test('an upload that is sent again finds its file, and another file under that name is refused', async () => {
  const { gateway, address } = await uploaded();
  const send = (file: Blob) => gateway.storageImages('users/ulla').upload('my icon #1.png', file);
  expect(await send(PICTURE)).toBe(address);
  await expect(send(new Blob(['other'], { type: 'image/png' }))).rejects.toMatchObject({
    code: 'storage/unauthorized',
  });
});

test('the client hears of a refusal, and all that is not served gets a 4xx', async () => {
  const { gateway, address } = await uploaded();
  await expect(gateway.storageImages('users/vera').upload('a.png', PICTURE)).rejects.toMatchObject({
    code: 'storage/unauthorized',
  });

  const folder = `${cloud.url()}/v0/b/bucket/o`;
  const headers = { 'x-goog-upload-protocol': 'multipart', 'content-type': 'multipart/related; boundary=b' };
  const responses = {
    wrongToken: fetch(`${address}0`),
    metadataByToken: fetch(address.replace('alt=media&', '')),
    deletion: fetch(address, { method: 'DELETE' }),
    list: fetch(folder),
    badEncoding: fetch(`${folder}/%E0`),
    badBody: fetch(`${folder}?name=a`, { method: 'POST', headers, body: 'nonsense' }),
    badSignIn: postUpload(cloud.url(), 'a', PICTURE, 'forged'),
    tooLarge: postUpload(cloud.url(), 'a', new Blob([new Uint8Array(6_000_000)])),
  };
  const statuses = await Promise.all(
    Object.entries(responses).map(async ([name, sent]) => [name, (await sent).status]),
  );
  expect(Object.fromEntries(statuses)).toEqual({
    wrongToken: 403,
    metadataByToken: 403,
    deletion: 405,
    list: 400,
    badEncoding: 400,
    badBody: 400,
    badSignIn: 401,
    tooLarge: 413,
  });
});

test('a file is whole on disk when it is put, and its name is no path there', () => {
  const folder = scratchFolder();
  const dataDir = join(folder, 'data');
  const metadata = {
    bucket: '..',
    name: '../../out\nside',
    size: '11',
    contentType: 'image/png',
    timeCreated: '',
    downloadTokens: 't',
  };
  openFiles(dataDir).put({ metadata, bytes: Buffer.from(BYTES) });

  expect(openFiles(dataDir).get(metadata.bucket, metadata.name)).toEqual({
    metadata,
    bytes: Buffer.from(BYTES),
  });
  expect(readdirSync(folder, { recursive: true })).toEqual([
    'data',
    'data/files',
    expect.stringMatching(/^data\/files\/\w{64}$/),
  ]);
  openFiles(dataDir).clear();
  expect(openFiles(dataDir).get(metadata.bucket, metadata.name)).toBeUndefined();
});

test('a picture is still there after a restart', async () => {
  const dataDir = scratchFolder();
  const first = await startLocalCloud({ port: 0, dataDir });
  const name = 'velmoai/images/users/ulla/a.png';
  const answer = await postUpload(first.url, name, PICTURE, await signInNewAccount(first.url, 'ulla'));
  const { downloadTokens } = await answer.json();
  await first.close();

  const second = await startLocalCloud({ port: 0, dataDir });
  onTestFinished(second.close);
  const response = await fetch(
    `${second.url}/v0/b/bucket/o/${encodeURIComponent(name)}?alt=media&token=${downloadTokens}`,
  );
  expect(new Uint8Array(await response.arrayBuffer())).toEqual(BYTES);
});
