import { afterAll, expect, test } from 'vitest';
import { postUpload } from '../local/storage/postUpload';
import { UPLOADS } from './files';
import { PEOPLE_AND_TEAMS } from './people';
import { startLocalStage } from './startLocalStage';

const stage = await startLocalStage();
afterAll(stage.close);
await stage.reset(PEOPLE_AND_TEAMS);

for (const [row, { expected, actor, path, size, contentType, isTaken }] of UPLOADS.entries()) {
  test(`${expected}: ${actor} uploads ${size} bytes of ${contentType} as ${path}${isTaken ? ' again' : ''}`, async () => {
    const token = actor === 'visitor' ? undefined : await stage.tokenOf(actor);
    const file = new Blob([new Uint8Array(size)], { type: contentType });
    // The rows share one cloud, so each takes a name of its own.
    const upload = () => postUpload(stage.url, `velmoai/images/${path}${row}`, file, token);
    if (isTaken) expect((await upload()).status).toBe(200);
    expect((await upload()).status).toBe(expected === 'allowed' ? 200 : 403);
  });
}
