export interface Reply {
  status: number;
  headers: Record<string, string>;
  body: string | Uint8Array;
}

export function reply(type: string, body: string, status = 200): Reply {
  return { status, body, headers: { 'content-type': `${type}; charset=utf-8`, 'cache-control': 'no-store' } };
}

export const json = (value: unknown, status = 200) =>
  reply('application/json', JSON.stringify(value), status);

export const redirect = (location: string): Reply => ({ status: 303, headers: { location }, body: '' });
