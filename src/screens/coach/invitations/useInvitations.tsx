/*
 * Sends a batch of invitations and turns the results into two pieces of UI that the calling form
 * places itself. Each invitee runs through its own call of invite, all under one save, which
 * supplies the busy flag. Each outcome is appended to one list in state, and both the status line
 * and the address lists are derived from that list on each render.
 */
import Divider from '@mui/material/Divider';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useSave } from '@/core/data/useSave';
import { Help, Strong } from '../texts';
import { type Invitee, invite, type Outcome } from './invite';

/** Sends invitations, and keeps how they went for as long as the form lives: draw `statusLine` and `lists`. */
export function useInvitations() {
  // The newest entry in outcomes is the call that finished last, which need not be the last
  // invitee.
  const gateway = useGateway();
  const coach = useSessionUser();
  const { busy, save } = useSave();
  const [outcomes, setOutcomes] = useState<Outcome[]>([]);
  const [pending, setPending] = useState('');
  const last = outcomes.at(-1);

  // The calls overlap, so the list must grow through the updater form: appending to the outcomes
  // of this render would lose results that arrived in between. onInvited runs once per invited
  // person, not once per batch.
  async function sendOne(invitee: Invitee, onInvited?: () => void) {
    setPending(invitee.email);
    const outcome = await invite(gateway, coach, invitee);
    setOutcomes((before) => [...before, outcome]);
    if (outcome.isInvited) onInvited?.();
  }

  // An outcome without an email adds nothing, because flatMap drops the empty array. The Set
  // removes repeats, so an address that failed twice shows once and stays usable as a React key.
  const addresses = (fits: (outcome: Outcome) => boolean) => [
    ...new Set(outcomes.filter(fits).flatMap(({ email }) => email || [])),
  ];

  return {
    busy,
    // All calls start in the same tick and each sets pending before its first await, so for a, b
    // and c the status line names c until the batch ends.
    send: (invitees: Invitee[], onInvited?: () => void) =>
      save(() => Promise.all(invitees.map((invitee) => sendOne(invitee, onInvited)))),
    statusLine: (
      <Typography
        role="status"
        sx={{
          whiteSpace: 'pre-line',
          color: busy ? 'mutedText' : last?.isProblem ? 'errorText' : 'successText',
        }}
      >
        {busy ? `Setting up account ${pending} ...` : last?.status}
      </Typography>
    ),
    lists: (
      <>
        <Addresses
          title="New accounts!"
          help="New invitations will be sent!"
          color="successText"
          addresses={addresses(({ isInvited }) => isInvited)}
        />
        <Addresses
          title="Failures"
          help="These email addresses had a problem:"
          color="errorText"
          addresses={addresses(({ isProblem }) => isProblem)}
        />
      </>
    ),
  };
}

function Addresses(props: { title: string; help: string; color: string; addresses: string[] }) {
  if (props.addresses.length === 0) return null;

  return (
    <section aria-label={props.title}>
      <Divider sx={{ marginBottom: 1.5 }} />
      <Strong>{props.title}</Strong>
      <Help>{props.help}</Help>
      {props.addresses.map((address) => (
        <Typography key={address} sx={{ color: props.color }}>
          {address}
        </Typography>
      ))}
    </section>
  );
}
