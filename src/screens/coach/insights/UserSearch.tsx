/*
 * Finds a person by what staff type, an email address or a uid, and hands the uid to the parent
 * through `onFound`. An @ in the text decides which of the two it is taken for, both in the lookup
 * and in what follows a miss. The search runs inside `useSave`, whose `busy` shows on the button.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import TextField from '@mui/material/TextField';
import { type SyntheticEvent, useState } from 'react';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { get, getAll, limit, query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { isDocumentId } from '@/core/data/isDocumentId';
import { useSave } from '@/core/data/useSave';
import { useAlert } from '@/core/widgets/status/useAlert';
import { ROW } from '../layout';

/** The uid of the person with this address or uid. */
export async function findUser(gateway: FirebaseGateway, typed: string): Promise<string | undefined> {
  const text = typed.trim();
  if (text.includes('@'))
    return (await getAll(query(gateway.users(), where('email', '==', text), limit(1))))[0]?.id;
  // The text must pass `isDocumentId` before it becomes part of a document path, and it counts as
  // a uid only if a record is found there.
  return isDocumentId(text) && (await get(gateway.user(text))) ? text : undefined;
}

/** For staff. An unknown address leaves the panel as it is; an unknown uid is reported as nobody. */
export function UserSearch({ onFound }: { onFound(uid: string | undefined): void }) {
  const gateway = useGateway();
  const [text, setText] = useState('');
  const { busy, save: run } = useSave();
  const { tell, alert } = useAlert();

  async function search() {
    const uid = await findUser(gateway, text);
    if (!uid && text.trim()) tell('No user found.');
    if (uid || !text.includes('@')) onFound(uid);
  }

  function submit(event: SyntheticEvent) {
    event.preventDefault();
    // The catch sits inside `run`, so a failed search gets its own message and `run` sees a
    // promise that resolves.
    void run(() => search().catch(() => tell('The search failed. Please try again.')));
  }

  return (
    <Box component="form" role="search" onSubmit={submit} sx={ROW}>
      <TextField
        size="small"
        name="userId"
        label="Search by UserId"
        placeholder="UserId"
        value={text}
        onChange={({ target }) => setText(target.value)}
      />
      <Button type="submit" loading={busy}>
        Search
      </Button>
      {alert}
    </Box>
  );
}
