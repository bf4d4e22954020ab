/*
 * Reads the unsubscribe link from the address, sends it once the page has mounted and shows how
 * that ended. The phase goes from sending to done or refused, and picks the text, its colour and
 * whether the feedback form is there. Without a readable link the page starts as refused and sends
 * nothing. Feedback can be typed while the request runs, but its button waits for done.
 */
import Button from '@mui/material/Button';
import Divider from '@mui/material/Divider';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useEffect, useState } from 'react';
import { Link } from 'react-router';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSave } from '@/core/data/useSave';
import { ROUTES } from '@/core/routes';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { Field } from '../fields/Field';
import { AccountFrame } from '../pages/AccountFrame';
import { AccountHeading } from '../pages/AccountHeading';
import { LONGEST_FEEDBACK, readUnsubscribeLink, sendUnsubscribe, submitFeedback } from './unsubscribe';

/**
 * Counted after trimming, so three spaces still leave the button disabled.
 */
const SHORTEST_FEEDBACK = 3;
const TEXTS = {
  sending: 'Unsubscribing email address ...',
  done: 'Successfully unsubscribed from email notifications: ',
  refused: 'We could not change the notifications, please go to your app profile settings!',
  goodbye: 'Velmo loved working with you, maybe another time? 💕',
  thanks:
    'Thanks for the feedback, we appreciate your time and efforts and it will help us to make the service better.',
};

/** Where the link in a notification mail leads. It needs no sign-in. */
export function UnsubscribeEmailPage() {
  const gateway = useGateway();
  // The initializer reads the address once and keeps the same object. A link read anew in each
  // render would be a new object, and the effect below would send the request again after every
  // render.
  const [link] = useState(() => readUnsubscribeLink(location.href));
  const [{ phase, email }, setOutcome] = useState<{ phase: 'sending' | 'done' | 'refused'; email?: string }>({
    phase: link ? 'sending' : 'refused',
  });

  useEffect(() => {
    if (!link) return;
    // A failure arrives here as undefined and not as a rejection. The test is for undefined alone,
    // because an accepted reply whose email is no string resolves to a fallback text and still
    // counts as done.
    sendUnsubscribe(gateway, link).then((email) =>
      setOutcome({ phase: email === undefined ? 'refused' : 'done', email }),
    );
  }, [gateway, link]);

  return (
    <AccountFrame
      heading={
        <AccountHeading title="Your email notifications" logoText="Orvana" logoLeadsTo={ROUTES.HOME} />
      }
    >
      <Stack sx={{ gap: 2, textAlign: 'center' }}>
        <Typography
          role="status"
          variant="subtitle1"
          component="p"
          color={phase === 'refused' ? 'error' : undefined}
        >
          {TEXTS[phase]}
          <b>{email}</b>
        </Typography>
        <Divider />
        <Typography>Access app settings</Typography>
        <Button component={Link} to={ROUTES.PROFILE} state={{ showNotifications: true }}>
          Profile Settings
        </Button>
        {link && phase !== 'refused' && <Feedback uid={link.uid} maySend={phase === 'done'} />}
      </Stack>
    </AccountFrame>
  );
}

/**
 * Stays mounted from sending to done, so that words typed during the request are kept. A refusal
 * removes the form together with its text. The uid comes from the link, as there may be no session
 * to take it from.
 */
function Feedback({ uid, maySend }: { uid: string; maySend: boolean }) {
  const gateway = useGateway();
  const { state, busy, save } = useSave();
  const [text, setText] = useState('');

  async function send() {
    if (await save(() => submitFeedback(gateway, uid, text))) {
      // `text` is what this press has sent. If the person typed on during the save, the field no
      // longer equals it and the newer words stay. After a failed save this is skipped, so the
      // text is there for another try.
      setText((typed) => (typed === text ? '' : typed));
    }
  }

  return (
    <>
      <Typography aria-live="polite">{state.status === 'saved' ? TEXTS.thanks : TEXTS.goodbye}</Typography>
      <Divider />
      <Field
        multiline
        placeholder="Feedback"
        value={text}
        onChange={setText}
        inputProps={{ maxLength: LONGEST_FEEDBACK, spellCheck: true }}
      />
      <Typography>Please help us to improve and share your feedback</Typography>
      <Button disabled={!maySend || text.trim().length < SHORTEST_FEEDBACK} loading={busy} onClick={send}>
        Send Feedback
      </Button>
      <SaveStatus state={state} failedText="Your feedback could not be sent. Please try again." />
    </>
  );
}
