/*
 * Small text to stand between the cards of the intent editor, along with the wording of one such
 * note.
 */
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';

export const EXAMPLES_NOTE =
  'Training data examples are the responses given by users of the chatbot. They do not need correct grammar. Based on training data the AI is able to improve language understanding.';

/** A few words between cards. */
export function Note({ tone = 'mutedText', children }: { tone?: string; children: ReactNode }) {
  // The tone is used as the `color` of `sx`, so it can be a palette key such as 'errorText' or a
  // CSS colour.
  return (
    <Typography variant="body2" sx={{ margin: '16px 8px 8px', color: tone }}>
      {children}
    </Typography>
  );
}
