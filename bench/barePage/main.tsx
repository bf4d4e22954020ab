// The least that our stack can be: React, the control kit, sign-in and one document read. The yardstick for the
// app's start, so it shares no code with the app, and has no router, no font and no database on the device.
import { DEMO_PEOPLE } from '@cloud/seed/people';
import Button from '@mui/material/Button';
import CssBaseline from '@mui/material/CssBaseline';
import { createTheme, ThemeProvider } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { initializeApp } from 'firebase/app';
import {
  connectAuthEmulator,
  indexedDBLocalPersistence,
  initializeAuth,
  onAuthStateChanged,
  signInWithEmailAndPassword,
} from 'firebase/auth';
import { connectFirestoreEmulator, doc, getDoc, getFirestore } from 'firebase/firestore';
import { useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { DEMO_PROJECT } from '@/core/demoProject';

const app = initializeApp({ projectId: DEMO_PROJECT.projectId, apiKey: 'demo' });
const auth = initializeAuth(app, { persistence: indexedDBLocalPersistence });
const database = getFirestore(app);
connectAuthEmulator(auth, location.origin, { disableWarnings: true });
connectFirestoreEmulator(database, location.hostname, Number(location.port));

function Greeting() {
  const [name, setName] = useState<string>();
  useEffect(
    () =>
      onAuthStateChanged(auth, async (account) => {
        if (account) setName((await getDoc(doc(database, 'users', account.uid))).get('username'));
      }),
    [],
  );

  const { email, password } = DEMO_PEOPLE.user;
  if (name) return <Typography>Welcome back, {name}</Typography>;
  return <Button onClick={() => signInWithEmailAndPassword(auth, email, password)}>Log In</Button>;
}

const root = document.getElementById('root');
if (!root) throw new Error('The page has no element "root"');
createRoot(root).render(
  <ThemeProvider theme={createTheme()}>
    <CssBaseline />
    <Greeting />
  </ThemeProvider>,
);
