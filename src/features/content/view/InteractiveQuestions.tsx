import SavedIcon from '@mui/icons-material/CheckCircleRounded';
import Box from '@mui/material/Box';
import Divider from '@mui/material/Divider';
import Typography from '@mui/material/Typography';
import { answerField, type ContentEngagementRecord } from '@/core/data/records/contentEngagement';
import { useDraft } from '@/core/data/session/useDraft';
import { asText } from '@/core/data/storedText';
import { listOf } from '@/core/data/storedValues';
import { MessageField } from '@/features/conversation/voice/MessageField';
import { saveAnswer } from '../engagement/contentDeeds';
import { carryOut, type Reading } from '../engagement/Reading';
import { Section } from './Section';

export function InteractiveQuestions({
  reading,
  record,
}: {
  reading: Reading;
  record: ContentEngagementRecord;
}) {
  const questions = listOf<Record<string, unknown> | null>(reading.item.interactiveQuestions).map(
    (entry) => ({
      description: asText(entry?.description),
      question: asText(entry?.question),
    }),
  );
  if (questions.length === 0) return null;
  return (
    <Box sx={{ marginTop: '50px' }}>
      <Section title="Interactive Content">
        <Divider />
        {[...questions.entries()].map(
          ([index, { description, question }]) =>
            (description || question) && (
              <Box
                key={index}
                role="group"
                aria-label={question || description}
                sx={{ display: 'grid', gap: 1, marginBottom: 1, textAlign: 'center' }}
              >
                {description && <Typography sx={{ fontWeight: 700 }}>{description}</Typography>}
                {question && <Typography>{question}</Typography>}
                <Answer reading={reading} index={index} stored={record[answerField(index)] ?? ''} />
              </Box>
            ),
        )}
      </Section>
    </Box>
  );
}

/** Follows the stored answer until the person types. A refused answer comes back, without its check mark. */
function Answer({ reading, index, stored }: { reading: Reading; index: number; stored: string }) {
  const [typed, setTyped] = useDraft(`content/${reading.item.id}/${answerField(index)}`);
  const answer = (typed ?? stored).trim();

  function send() {
    setTyped(undefined);
    carryOut(reading, saveAnswer(reading, index, answer), 'answer', () => setTyped(answer));
  }

  return (
    <MessageField
      placeholder="Write down your thoughts ..."
      value={typed ?? stored}
      onChange={setTyped}
      onSend={send}
      shortest={3}
      idleLabel="Write response"
      inPlaceOfSend={
        answer && answer === stored ? (
          <SavedIcon titleAccess="Saved" sx={{ color: 'successText' }} />
        ) : undefined
      }
    />
  );
}
