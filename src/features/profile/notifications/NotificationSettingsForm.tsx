/*
 * Lets the signed-in person set how often, when and on which day the two chats are announced. Only
 * what has been touched is held, in `edits`; `shownSettings` joins it with the live record and the
 * usual times into `shown`, which the rows draw and change through `edit`. Save turns the edits
 * into fields with `settingsToStore` and writes them through `saveReminders`. The mail switch goes
 * its own way and writes at once.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import OutlinedInput from '@mui/material/OutlinedInput';
import Stack from '@mui/material/Stack';
import Switch from '@mui/material/Switch';
import Typography from '@mui/material/Typography';
import { useEffect, useEffectEvent, useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';
import { showNotice } from '@/core/data/notice';
import { SESSION_KINDS, type SessionKind } from '@/core/data/records/dialogue';
import type { NotificationFrequency } from '@/core/data/records/user';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { type SaveState, useSave } from '@/core/data/useSave';
import { askPushPermission } from '@/core/platform/push/setupPush';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { SettingsRow } from '@/core/widgets/settings/SettingsRow';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { appChoice, emailChoice, hasAnyToken, pushWarnings } from './channelChoices';
import {
  REMINDER_TIME_FIELDS,
  type ReminderSettings,
  settingsToStore,
  shownSettings,
  timeRefusal,
  usualTimes,
  WEEKDAYS,
} from './reminderSettings';
import { SelectRow } from './SelectRow';
import { saveReminders } from './saveReminders';

const FAILED = 'Your changes could not be saved. Please try again.';
/**
 * The `step` of a time input is counted in seconds, here from its `min` onwards.
 */
const FIVE_MINUTES_IN_SECONDS = 300;
const CHAT_TEXTS = {
  priming: {
    time: 'Coaching Chat Reminder:',
    average: 'On average, you check-in for morning mindset at',
    day: 'Mindset Day:',
  },
  reflection: {
    time: 'Reflective Chat Reminder:',
    average: '(From 3 p.m.) On average, you check-in for evening reflection at',
    day: 'Reflection Day:',
  },
};

/**
 * `shown` is complete and only for reading, while `edit` takes just the fields that change.
 */
interface RowsProps {
  shown: ReminderSettings;
  edit(changes: Partial<ReminderSettings>): void;
}

interface Props {
  /** Hears how far a save is, as long as the form is shown. */
  onStatus?(status: SaveState['status']): void;
}

/** How and when the person is reminded of the two chats. What has not been touched follows the live record. */
export function NotificationSettingsForm({ onStatus }: Props) {
  const gateway = useGateway();
  const user = useSessionUser();
  const insight = useDocument(gateway.insight(user.uid));
  const { state, busy, save, reset } = useSave();
  // An effect event calls the latest `onStatus` without being a dependency. A host that passes a
  // new function on each render therefore does not set off the effect again; it hears the first
  // status and then each change.
  const tellHost = useEffectEvent((status: SaveState['status']) => onStatus?.(status));
  useEffect(() => tellHost(state.status), [state.status]);
  const [edits, setEdits] = useState<Partial<ReminderSettings>>({});
  // Undefined until the insight document has arrived. The form is usable before that, only without
  // the averages.
  const usual = insight.status === 'ready' ? usualTimes(insight.data) : undefined;
  const shown = shownSettings(user, edits, usual);
  // Worked out anew on each render, so a refusal goes away with the edit that cures it. Either one
  // blocks Save for the whole form.
  const refusals = {
    priming: timeRefusal(user, edits, 'priming'),
    reflection: timeRefusal(user, edits, 'reflection'),
  };

  function edit(changes: Partial<ReminderSettings>) {
    // Always makes a new object, which `submit` relies on to notice edits made during a save.
    setEdits({ ...edits, ...changes });
    // An edit clears the message of a finished save, but must not disturb the state of one that is
    // still under way.
    if (!busy) reset();
  }

  async function submit() {
    const isSaved = await save(() => saveReminders(gateway, user.uid, settingsToStore(user, edits, usual)));
    // `edits` is the object this save started with. If nothing was touched meanwhile, `latest` is
    // the same object and is emptied, so the fields follow the live record again. If `primingDay`
    // was being saved and a time was changed meanwhile, `latest` is another object and stays
    // whole, with both fields. After a failed save nothing is dropped, so the person can try
    // again.
    if (isSaved) setEdits((latest) => (latest === edits ? {} : latest));
  }

  return (
    <SettingsCard>
      <SettingsRow label="Timezone:" value={user.timezone || 'not available'} />
      <ChannelRows
        shown={shown}
        edit={edit}
        onSwitched={() => setEdits(({ emailNotifications, ...others }) => others)}
      />
      {SESSION_KINDS.map((kind) => (
        <ChatRows
          key={kind}
          kind={kind}
          average={usual?.[kind]}
          refusal={refusals[kind]}
          shown={shown}
          edit={edit}
        />
      ))}
      <Stack sx={{ alignItems: 'flex-end', gap: 1, paddingBottom: 1 }}>
        <SaveStatus state={state} savedText="Changes saved" failedText={FAILED} />
        <Button
          variant="contained"
          loading={busy}
          disabled={Boolean(refusals.priming || refusals.reflection)}
          onClick={submit}
        >
          Save
        </Button>
      </Stack>
    </SettingsCard>
  );
}

function ChannelRows({ shown, edit, onSwitched }: RowsProps & { onSwitched(): void }) {
  const gateway = useGateway();
  const user = useSessionUser();
  // Nothing comes back when there is no frequency to choose, and the row is then left out.
  const email = emailChoice(user, shown);

  function pickAppFrequency(mobileNotifications: NotificationFrequency) {
    // Asked within the tap itself, since browsers may ignore a permission request that does not
    // come from a user's action. The answer is not awaited: the picked frequency becomes an edit
    // either way and is stored only by Save.
    askPushPermission(gateway, user);
    edit({ mobileNotifications });
  }

  function switchMails(isOn: boolean) {
    // Written without waiting for Save, so a failure is shown as a notice and not in the form's
    // save status. Switching on starts at 'casually', whatever the frequency was before.
    saveReminders(gateway, user.uid, { emailNotifications: isOn ? 'casually' : 'never' }).catch(() =>
      showNotice(FAILED),
    );
    // Drops an unsaved email frequency. Otherwise a 'fixed' picked before switching mails off
    // would still be among the edits, and the next Save could carry it over the 'never' just
    // written.
    onSwitched();
  }

  // The switch is missing only for an anonymous signup without a token. It reads the stored record
  // rather than `shown`, and a record without the field counts as switched on.
  return (
    <>
      <SelectRow label="App Notifications:" {...appChoice(user, shown)} onPick={pickAppFrequency} />
      {pushWarnings(user).map((warning) => (
        <Typography key={warning} data-settings-row variant="body2" color="error" sx={{ paddingBottom: 1 }}>
          {warning}
        </Typography>
      ))}
      {(hasAnyToken(user) || !user.anonymousSignup) && (
        <SettingsRow
          label="Allow Email Notifications:"
          hint={hasAnyToken(user) && 'When app notifications not available'}
        >
          <Switch checked={user.emailNotifications !== 'never'} onChange={(_, isOn) => switchMails(isOn)} />
        </SettingsRow>
      )}
      {email && (
        <SelectRow
          label="Email Frequency:"
          {...email}
          onPick={(emailNotifications) => edit({ emailNotifications })}
        />
      )}
    </>
  );
}

/**
 * `average` is missing until the usual times are known, and `refusal` whenever the time is
 * accepted.
 */
interface ChatRowsProps extends RowsProps {
  kind: SessionKind;
  average?: string;
  refusal?: string;
}

function ChatRows({ kind, average, refusal, shown, edit }: ChatRowsProps) {
  const user = useSessionUser();
  const texts = CHAT_TEXTS[kind];
  const timeField = REMINDER_TIME_FIELDS[kind];
  // `as const` keeps the type at 'primingDay' or 'reflectionDay', without which it would be a
  // plain string and could not index `shown`.
  const dayField = `${kind}Day` as const;

  // The alert box is drawn even without a refusal, because screen readers announce text reliably
  // when it appears in a live region that already exists. The day row needs only one channel at
  // 'fixed': with the app at 'casually' and mails at 'fixed' it is shown, with neither at 'fixed'
  // it is not.
  return (
    <>
      <SettingsRow
        label={texts.time}
        hint={
          <>
            {average && `${texts.average} ${average}`}
            <Box role="alert" component="span" sx={{ display: 'block', color: 'errorText' }}>
              {refusal}
            </Box>
          </>
        }
      >
        <OutlinedInput
          type="time"
          size="small"
          error={Boolean(refusal)}
          value={shown[timeField]}
          sx={{ flex: 'none' }}
          inputProps={{ min: user[`${kind}From`], max: user[`${kind}Until`], step: FIVE_MINUTES_IN_SECONDS }}
          onChange={(event) => edit({ [timeField]: event.target.value })}
        />
      </SettingsRow>
      {[shown.mobileNotifications, shown.emailNotifications].includes('fixed') && (
        <SelectRow
          label={texts.day}
          value={shown[dayField]}
          options={WEEKDAYS}
          onPick={(day) => edit({ [dayField]: day })}
        />
      )}
    </>
  );
}
