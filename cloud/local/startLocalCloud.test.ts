import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { cpSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { get, type IncomingMessage, type RequestOptions } from 'node:http';
import { networkInterfaces } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { cloudControls } from '@testing/cloudControls';
import { scratchFolder } from '@testing/scratchFolder';
import { describe, expect, onTestFinished, test } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';
import { StartupError } from './StartupError';
import { serveFolder } from './serveFolder';
import { type LocalCloud, type LocalCloudOptions, startLocalCloud } from './startLocalCloud';

const ANA = { uid: 'ana', email: 'ana@example.com', password: 'correct horse' };

async function start(options: Partial<LocalCloudOptions> = {}) {
  const cloud = await startLocalCloud({ port: 0, ...options });
  onTestFinished(cloud.close);
  return cloud;
}

/** Unlike `fetch`, this sends any Host header and leaves the path as it is. */
async function ask({ port }: LocalCloud, options: RequestOptions) {
  const request = get({ host: '127.0.0.1', port, path: '/local/outbox', ...options });
  const [response] = (await once(request, 'response')) as [IncomingMessage];
  return { status: response.statusCode, headers: response.headers, body: await text(response) };
}

describe('who is served', () => {
  test.each([
    [{ host: 'coach.localhost:1' }, 200],
    [{ origin: 'http://northlight.localhost:5173' }, 200],
    [{ origin: 'capacitor://app.localhost' }, 200],
    [{ host: 'evil.example' }, 403],
    [{ host: 'localhost.evil.example' }, 403],
    [{ origin: 'https://evil.example' }, 403],
    [{ origin: 'null' }, 403],
  ])('a request with %o gets %i', async (headers, status) => {
    const answer = await ask(await start(), { headers });
    expect(answer.status).toBe(status);
    expect(answer.headers['access-control-allow-origin']).toBe(
      status === 200 && 'origin' in headers ? headers.origin : undefined,
    );
  });

  test.each([
    ['http://coach.localhost:5173/', 200],
    ['https://evil.example/', 400],
    ['javascript://localhost/%0aalert(1)', 400],
  ])('pages and mails that would lead on to %s get %i', async (address, status) => {
    const { url } = await start();
    const next = encodeURIComponent(address);
    const answers = await Promise.all([
      fetch(
        `${url}/emulator/auth/handler?providerId=google.com&authType=signInViaRedirect&redirectUrl=${next}`,
      ),
      fetch(`${url}/local/amazon?scope=a&state=b&skill_id=c&redirect_uri=${next}`),
      fetch(`${url}/identitytoolkit.googleapis.com/v1/accounts:sendOobCode`, {
        method: 'POST',
        body: JSON.stringify({ requestType: 'PASSWORD_RESET', email: ANA.email, continueUrl: address }),
      }),
    ]);
    expect(answers.map((answer) => answer.status)).toEqual([status, status, status]);
  });

  test('it answers on every loopback address and on no other', async () => {
    const cloud = await start();
    for (const { address, internal } of Object.values(networkInterfaces()).flatMap((all) => all ?? [])) {
      const asking = ask(cloud, { host: address, headers: { host: 'localhost' } });
      if (!internal) await expect(asking).rejects.toThrow();
      else if (['127.0.0.1', '::1'].includes(address)) expect((await asking).status).toBe(200);
    }
  });

  test('a foreign page gets no socket, and sockets of others are left to them', async () => {
    const { port, server } = await start();
    const foreign = new WebSocket(`ws://localhost:${port}/.ws`, { origin: 'https://evil.example' });
    await expect(once(foreign, 'open')).rejects.toThrow('403');

    const others = new WebSocketServer({ noServer: true });
    server.on('upgrade', (...upgrade) => others.handleUpgrade(...upgrade, (socket) => socket.send('reload')));
    expect(String(await once(new WebSocket(`ws://localhost:${port}/hot`), 'message'))).toContain('reload');
  });
});

describe('starting', () => {
  const post = async ({ url }: LocalCloud, path: string, body: string) =>
    (await fetch(`${url}/${path}`, { method: 'POST', body })).json();

  test('an acknowledged account and its session are on disk, and its password is not', async () => {
    const [dataDir, snapshot] = [scratchFolder(), scratchFolder()];
    const accounts = 'identitytoolkit.googleapis.com/v1/accounts';
    const { localId, refreshToken } = await post(
      await start({ dataDir }),
      `${accounts}:signUp`,
      JSON.stringify(ANA),
    );
    expect(localId).toEqual(expect.any(String));
    // The first cloud still runs, so nothing that it might do on closing can help.
    cpSync(join(dataDir, 'accounts.json'), join(snapshot, 'accounts.json'));

    const next = await start({ dataDir: snapshot });
    expect(await post(next, `${accounts}:signInWithPassword`, JSON.stringify(ANA))).toMatchObject({
      localId,
    });
    const refreshed = await post(
      next,
      'securetoken.googleapis.com/v1/token',
      `refresh_token=${refreshToken}`,
    );
    expect(refreshed.user_id).toBe(localId);
    expect(readFileSync(join(snapshot, 'accounts.json'), 'utf8')).not.toContain(ANA.password);
  });

  test('the seed goes only into an empty cloud', async () => {
    const options = {
      dataDir: scratchFolder(),
      seed: (url: string) => ({ documents: { 'pages/one': { url } } }),
    };
    const first = await startLocalCloud({ port: 0, ...options });
    expect(first.documents.get('pages/one')).toEqual({ url: first.url });
    await cloudControls(() => first.url).put({ 'pages/one': { edited: true } });
    await first.close();
    expect((await start(options)).documents.get('pages/one')).toEqual({ edited: true });
  });

  test('stored addresses of its pictures move along to another port', async () => {
    const seed = (url: string) => ({
      documents: {
        'pages/one': { slides: [{ image: `${url}/local/pictures/a.svg` }], link: 'http://localhost:1/' },
      },
    });
    const options = { dataDir: scratchFolder(), seed };
    const first = await startLocalCloud({ port: 0, ...options });
    await first.close();
    await start({ port: first.port }).catch(() => 'Somebody else keeps the old port taken.');

    const second = await start(options);
    expect(second.documents.get('pages/one')).toEqual(seed(second.url).documents['pages/one']);
  });

  test('a port in use is named, and the data folder is free for the next attempt', async () => {
    const [{ port }, dataDir] = [await start(), scratchFolder()];
    const starting = start({ port, dataDir });
    await expect(starting).rejects.toThrow(StartupError);
    await expect(starting).rejects.toThrow(`Port ${port} is in use`);
    await start({ dataDir });
  });

  test('a damaged accounts file is named and kept', async () => {
    const dataDir = scratchFolder();
    const file = join(dataDir, 'accounts.json');
    writeFileSync(file, '{"accounts": [');
    await expect(start({ dataDir })).rejects.toThrow(`${file} is damaged`);
    expect(readFileSync(file, 'utf8')).toBe('{"accounts": [');
    await expect(start({ dataDir: join(file, 'below a file') })).rejects.toThrow(StartupError);
  });
});

describe('the app', () => {
  function startWithApp() {
    const folder = scratchFolder();
    mkdirSync(join(folder, 'app/static'), { recursive: true });
    writeFileSync(join(folder, 'app/index.html'), '<h1>Hello</h1>');
    writeFileSync(join(folder, 'app/static/main-1a2b.js'), 'start();');
    writeFileSync(join(folder, 'app-secret.txt'), 'secret');
    return start({ serveApp: serveFolder(join(folder, 'app')) });
  }

  test('its page is revalidated, and its scripts are compressed and kept', async () => {
    const cloud = await startWithApp();
    const page = await ask(cloud, { path: '/?code=x' });
    expect(page).toMatchObject({ body: '<h1>Hello</h1>', headers: { 'cache-control': 'no-cache' } });
    expect((await ask(cloud, { path: '/', headers: { 'if-none-match': page.headers.etag } })).status).toBe(
      304,
    );

    const script = await fetch(`${cloud.url}/static/main-1a2b.js`);
    expect(await script.text()).toBe('start();');
    expect(Object.fromEntries(script.headers)).toMatchObject({
      'content-type': expect.stringContaining('javascript'),
      'content-encoding': 'gzip',
      'cache-control': expect.stringContaining('immutable'),
    });
  });

  test.each(['/coach/users', '/../app-secret.txt', '/..%2fapp-secret.txt', '/%00', '/%', '/static'])(
    '%s shows the page',
    async (path) => {
      expect(await ask(await startWithApp(), { path })).toMatchObject({
        status: 200,
        body: '<h1>Hello</h1>',
      });
    },
  );

  test.each(['/static/gone-3c4d.js', '/local/pictures/..%2fpeople.ts'])('%s is not found', async (path) => {
    expect((await ask(await startWithApp(), { path })).status).toBe(404);
  });

  test('its inline script is the one that hosting admits', async () => {
    const [, script = ''] = /<script>(.*?)<\/script>/s.exec(readFileSync('index.html', 'utf8')) ?? [];
    const hash = createHash('sha256').update(script).digest('base64');
    const { headers } = await ask(await startWithApp(), { path: '/' });
    expect(headers['content-security-policy']).toContain(`'sha256-${hash}'`);
  });
});
