/*
 * Lets the person pick how firmly to commit and then shows answers of that kind. The parent holds
 * the choice: a button reports it through `onCommitType`, and only when it comes back as
 * `commitType` do the suggestions replace the three buttons. Restart reports `undefined`, which
 * brings the buttons back.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import type { ContentRecord } from '@/core/data/records/content';
import { useChatState } from '../screen/ChatContext';
import { AnswerSuggestions } from './AnswerSuggestions';
import type { CommitType } from './suggestedAnswers';

interface Props {
  tips: ContentRecord[];
  /** Unset until the person has chosen how firmly to commit. */
  commitType: CommitType | undefined;
  onCommitType(commitType: CommitType | undefined): void;
  onChoose(text: string): void;
}

export function Commitments({ tips, commitType, onCommitType, onChoose }: Props) {
  // Makes the row of three buttons pulse while the chat counts the person as hesitating; once a
  // type is chosen that row is gone, so the flag changes nothing here.
  const isHesitating = useChatState((state) => state.hesitating);
  return (
    <Card component="section" sx={{ display: 'grid', justifyItems: 'start', gap: 1.5, padding: 2 }}>
      <Typography variant="h6" component="h3">
        Choose Commitment:
      </Typography>
      {commitType ? (
        <>
          <AnswerSuggestions tips={tips} commitType={commitType} onChoose={onChoose} />
          <Button variant="outlined" onClick={() => onCommitType(undefined)}>
            Restart
          </Button>
        </>
      ) : (
        <Box
          sx={[
            { display: 'flex', flexWrap: 'wrap', gap: 1 },
            isHesitating && ((theme) => theme.styles.pulse),
          ]}
        >
          {(['should', 'wish', 'will'] as const).map((type) => (
            <Button key={type} size="small" onClick={() => onCommitType(type)}>
              I {type} ...
            </Button>
          ))}
        </Box>
      )}
    </Card>
  );
}
