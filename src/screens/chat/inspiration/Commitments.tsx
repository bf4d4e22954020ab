/*
 * Lets the person choose how firmly to commit and then pick an answer in those words. The card
 * shows either three buttons for the kind of commitment or, once expanded, the suggested answers.
 * Which of the two it is belongs to the parent: each step calls `onChange` with a complete new
 * `Commitment`, and the card draws what it gets back.
 */
import ExpandMoreIcon from '@mui/icons-material/ExpandMore';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import ButtonBase from '@mui/material/ButtonBase';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import type { ContentRecord } from '@/core/data/records/content';
import { useChatState } from '../screen/ChatContext';
import { AnswerSuggestions } from './AnswerSuggestions';
import type { CommitType } from './suggestedAnswers';

export interface Commitment {
  /** How firmly the person commits. */
  type: CommitType;
  /**
   * True shows the answers for `type`, false the three buttons to choose it.
   */
  isExpanded: boolean;
}

interface Props {
  tips: ContentRecord[];
  commitment: Commitment;
  onChange(commitment: Commitment): void;
  onChoose(text: string): void;
}

/**
 * The heading expands the card with the type it already has, while the three buttons set one; the
 * heading never collapses it. 'Restart' keeps the type but unmounts the list, so the next opening
 * draws its answers again. Joined titles serve as the list's key, so tips with other titles also
 * bring a new draw.
 */
export function Commitments({ tips, commitment, onChange, onChoose }: Props) {
  // Makes the three buttons pulse; it has no effect on the expanded card.
  const isHesitating = useChatState((state) => state.hesitating);
  // Undefined as long as the chat has no messages, and passed on to the suggestions like that.
  const question = useChatState(({ messages }) => messages.at(-1));
  const { isExpanded } = commitment;
  return (
    <Card component="section" sx={{ display: 'grid', justifyItems: 'start', gap: 1.5, padding: 2 }}>
      <Typography variant="h6" component="h3" sx={{ width: '100%' }}>
        <ButtonBase
          aria-expanded={isExpanded}
          onClick={() => onChange({ ...commitment, isExpanded: true })}
          sx={{ justifyContent: 'space-between', width: '100%', font: 'inherit' }}
        >
          Choose Commitment:
          <ExpandMoreIcon sx={{ color: 'mutedText', visibility: isExpanded ? 'hidden' : undefined }} />
        </ButtonBase>
      </Typography>
      {isExpanded ? (
        <>
          <AnswerSuggestions
            key={tips.map(({ title }) => title).join()}
            tips={tips}
            question={question}
            actionFlag
            commitType={commitment.type}
            onChoose={onChoose}
          />
          <Button variant="outlined" onClick={() => onChange({ ...commitment, isExpanded: false })}>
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
            <Button key={type} size="small" onClick={() => onChange({ type, isExpanded: true })}>
              I {type} ...
            </Button>
          ))}
        </Box>
      )}
    </Card>
  );
}
