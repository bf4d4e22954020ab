/*
 * Lets a person write a vision, or pick a suggested one, and save it. The text comes from a local
 * draft when there is one and otherwise from the record. Typing, picking and cancelling go through
 * `edit`, which limits the text and clears an old save status. A successful save drops the draft,
 * and the field follows the record again.
 */
import CheckIcon from '@mui/icons-material/CheckCircleOutlineOutlined';
import HeartIcon from '@mui/icons-material/FavoriteRounded';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import List from '@mui/material/List';
import ListItem from '@mui/material/ListItem';
import ListItemButton from '@mui/material/ListItemButton';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useRef, useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useSave } from '@/core/data/useSave';
import { scrollBehavior } from '@/core/platform/screen/motion';
import { useUnsaved } from '@/core/widgets/dialogs/useUnsaved';
import { RuledTextField } from '@/core/widgets/fields/RuledTextField';
import { bluerunningtrack3 } from '@/core/widgets/media';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { fitVision, LONGEST_VISION, SHORTEST_VISION, saveVision } from './saveVision';
import { useVisionSuggestions } from './useVisionSuggestions';

/**
 * Titles and sentences in the order shown. A title doubles as the React key, so it has to be
 * unique.
 */
const CHECKLIST = {
  Visionary:
    'Set a goal so big, so lofty, that everyday you need to spend some time working towards achieving that goal.',
  Aspirational: 'Think long-term and high-level. Your vision should motivate, inspire, and uplift yourself.',
  'North Star':
    'Like a captain uses the north star to navigate, your vision should help you to stay on course, no matter where you are.',
  'Be intentional':
    'Set a vision that is aligned to your dreams and authentic to you, then mastery and accomplishment will soon be yours.',
};

export function VisionEditor() {
  const gateway = useGateway();
  const user = useSessionUser();
  const { achievementGoal: stored = '' } = user;
  // Without a draft the field follows the record, also when another device changes it.
  const [draft, setDraft] = useState<string>();
  const { state, busy, save, reset } = useSave();
  const top = useRef<HTMLDivElement>(null);
  // `??` rather than `||`: a field that was emptied has the draft "", which must not bring the
  // stored text back.
  const text = draft ?? stored;
  // Spaces around the text don't count, so ten letters and a trailing space are still too short.
  const isTooShort = text.trim().length < SHORTEST_VISION;
  // Compares the texts rather than asking for a draft: typing the stored vision again leaves
  // nothing unsaved.
  useUnsaved(text !== stored);

  // Undefined stands for cancelling and removes the draft.
  function edit(changed: string | undefined) {
    // The `&&` lets undefined and "" through untouched. Any other text is cut here too, because a
    // picked suggestion doesn't pass through the text field and its rule.
    setDraft(changed && fitVision(changed));
    // During a save the status belongs to that save, so typing must not clear it.
    if (!busy) reset();
  }

  async function submit() {
    // `text` is the vision as it was when the save began. If the person has typed on meanwhile,
    // the draft differs from it and stays, so the newer words aren't lost. A save that doesn't
    // report success keeps the draft as well, ready for another try.
    if (await save(() => saveVision(gateway, user, text))) {
      setDraft((typed) => (typed === text ? undefined : typed));
    }
  }

  // Replaces whatever was typed, without saving it. The suggestions stand below the field, so the
  // page scrolls back up to show the new text and the Save button.
  function pick(suggestion: string) {
    edit(suggestion);
    top.current?.scrollIntoView({ behavior: scrollBehavior() });
  }

  // Save and Cancel exist just while the text differs from the record. The helper line changes
  // from the minimum to a count once the text is long enough.
  return (
    <Stack ref={top} sx={{ gap: 2, scrollMarginTop: 40 }}>
      <Typography variant="subtitle1" component="p">
        Your <b>vision</b> should serve as a <b>north star</b> for your professional or personal life:
      </Typography>
      <div>
        <RuledTextField
          fullWidth
          multiline
          minRows={3}
          value={text}
          rule={fitVision}
          onChange={edit}
          helperText={
            isTooShort ? `At least ${SHORTEST_VISION} characters` : `${text.length} / ${LONGEST_VISION}`
          }
          slotProps={{ htmlInput: { 'aria-label': 'Your vision' } }}
        />
        <SaveStatus state={state} savedText="Your vision is saved." />
        {text !== stored && (
          <Stack direction="row" sx={{ justifyContent: 'flex-end', gap: 1 }}>
            <Button variant="outlined" onClick={() => edit(undefined)}>
              Cancel
            </Button>
            <Button variant="contained" disabled={isTooShort} loading={busy} onClick={submit}>
              Save
            </Button>
          </Stack>
        )}
      </div>
      <div>
        <Checklist />
        <Aspirations onPick={pick} />
      </div>
      <Box
        component="img"
        src={bluerunningtrack3}
        alt=""
        sx={{ height: 64, objectFit: 'cover', borderRadius: 3 }}
      />
    </Stack>
  );
}

function Checklist() {
  return (
    <SettingsCard title="Checklist:">
      <List disablePadding>
        {Object.entries(CHECKLIST).map(([title, sentence]) => (
          <ListItem key={title} disableGutters sx={{ alignItems: 'flex-start', gap: 1.5 }}>
            <CheckIcon fontSize="small" sx={{ color: 'successText' }} />
            <Typography>
              <b>{title}</b> – {sentence}
            </Typography>
          </ListItem>
        ))}
      </List>
    </SettingsCard>
  );
}

function Aspirations({ onPick }: { onPick(suggestion: string): void }) {
  // The suggestion is its own React key, so duplicates have to go first. The hook is called within
  // the expression and must stay unconditional there.
  return (
    <SettingsCard title="Aspirations:">
      {[...new Set(useVisionSuggestions())].map((suggestion) => (
        <ListItemButton key={suggestion} disableGutters sx={{ gap: 1.5 }} onClick={() => onPick(suggestion)}>
          <HeartIcon fontSize="small" sx={{ color: 'errorText' }} />
          <Typography>{suggestion}</Typography>
        </ListItemButton>
      ))}
    </SettingsCard>
  );
}
