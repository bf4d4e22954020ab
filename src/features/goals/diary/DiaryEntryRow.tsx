import SaveIcon from '@mui/icons-material/CheckRounded';
import EditIcon from '@mui/icons-material/EditOutlined';
import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import IconButton from '@mui/material/IconButton';
import OutlinedInput from '@mui/material/OutlinedInput';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDraft } from '@/core/data/session/useDraft';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { NOT_SAVED } from '@/core/data/unlessRefused';
import { useSave } from '@/core/data/useSave';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { iconForKeyword } from '@/core/widgets/pictures/iconForKeyword';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { correctAnswer } from './correctAnswer';
import { type Entry, timeLabel } from './journalDays';

/** One answer, which its author can correct. */
export function DiaryEntryRow({ week, dayName, entry }: { week: string; dayName: string; entry: Entry }) {
  const gateway = useGateway();
  const { uid } = useSessionUser();
  const { state, busy, save, reset } = useSave();
  const { message = '', question, questionTitle } = entry;
  const [typed = message, setTyped] = useDraft(`diary/${week}/${entry.messageId ?? entry.date}`);
  // A draft that only comes back does not take the focus.
  const [wasEditTapped, setEditTapped] = useState(false);
  const isEditing = wasEditTapped || typed !== message;
  const title = questionTitle && !questionTitle.includes('_') ? questionTitle : 'Key thoughts';

  async function store(text: string) {
    if (text === message) reset();
    else if (!(await save(() => correctAnswer(gateway, { uid, week, entry, text })))) return;
    setTyped(undefined);
    setEditTapped(false);
  }

  return (
    <Card role="group" aria-label={title} sx={{ display: 'flex', alignItems: 'start', gap: 1.5, padding: 2 }}>
      <Box sx={{ display: 'grid', justifyItems: 'center', color: 'accentText' }}>
        {iconForKeyword(entry.bot_utter)}
        <Typography variant="caption" color="textSecondary">
          {timeLabel(entry, dayName)}
        </Typography>
      </Box>
      <Box sx={{ flex: 1, minWidth: 0 }}>
        <Typography sx={{ fontWeight: 700 }}>{title}</Typography>
        {isEditing ? (
          <OutlinedInput
            fullWidth
            multiline
            autoFocus={wasEditTapped}
            readOnly={busy}
            value={typed}
            onChange={({ target }) => setTyped(target.value)}
            inputProps={{ 'aria-label': 'Your answer' }}
          />
        ) : (
          <Typography>"{message}"</Typography>
        )}
        {question !== title && (
          <Typography variant="body2" color="textSecondary">
            {question}
          </Typography>
        )}
        <SaveStatus state={state} failedText={NOT_SAVED} />
      </Box>
      {isEditing ? (
        // An emptied answer would leave the diary for good, and with it the way to bring it back.
        <IconButton
          aria-label="Save answer"
          edge="end"
          disabled={busy || !typed.trim()}
          onClick={oncePerTap(() => store(typed))}
        >
          <SaveIcon fontSize="small" />
        </IconButton>
      ) : (
        <IconButton aria-label="Edit answer" edge="end" onClick={oncePerTap(() => setEditTapped(true))}>
          <EditIcon fontSize="small" />
        </IconButton>
      )}
    </Card>
  );
}
