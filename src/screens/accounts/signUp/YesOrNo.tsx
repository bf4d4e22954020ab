import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';

interface Props {
  question: string;
  answer: boolean | undefined;
  onAnswer(answer: boolean): void;
}

/** Two buttons, of which the chosen one is filled. The question is only their name: the caller shows it. */
export function YesOrNo({ question, answer, onAnswer }: Props) {
  return (
    <Stack role="group" aria-label={question} direction="row" sx={{ justifyContent: 'end', gap: 1 }}>
      {[true, false].map((choice) => (
        <Button
          key={String(choice)}
          color="secondary"
          variant={answer === choice ? 'contained' : 'outlined'}
          aria-pressed={answer === choice}
          onClick={() => onAnswer(choice)}
        >
          {choice ? 'Yes' : 'No'}
        </Button>
      ))}
    </Stack>
  );
}
