import Box from '@mui/material/Box';
import type { IntentTarget } from './giveToIntent';

export function TargetName({ target: { sentiment, intent, tense } }: { target: IntentTarget }) {
  return (
    <>
      <Box component="b" sx={{ color: 'errorText', overflowWrap: 'anywhere' }}>
        {sentiment} / {intent}
      </Box>{' '}
      ({tense})
    </>
  );
}
