/*
 * Shows the one question of a run that is due, with its progress, its wording and the control that
 * fits its type. It reads everything from the page state and keeps none of its own: a tap calls
 * rate, choose or changeLast on the run, and a later page state brings the next question. The
 * heading's id ties the wording to the group of answers, so that screen readers name the group by
 * the question.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import LinearProgress from '@mui/material/LinearProgress';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useId } from 'react';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { answerOptions, type Question, scaleOf } from '../run/questions';
import type { Asking, Run } from '../run/Run';
import { LikertScale } from './LikertScale';
import { RatingScale } from './RatingScale';
import { SingleChoice } from './SingleChoice';

export function QuestionPage({ run, page }: { run: Run; page: Asking }) {
  const { questions, answers, pending, mayChangeLast } = page;
  const headingId = useId();
  // The number of answers is also the index of the next question: with two answers given,
  // questions[2] is due. Once every question has its answer there is none left, and nothing is
  // drawn. The hook above has to stay ahead of this return.
  const question = questions[answers.length];
  if (!question) return null;

  // Counts from one and includes the question on show, so the first of four already fills the bar
  // to 25 percent.
  const number = answers.length + 1;
  const scale = scaleOf(question);
  // Counts only when scaleOf gives no scale; a question with a scale gets the slider instead. Any
  // type other than likert falls back to the list of options.
  const Choice = question.type === 'likert' ? LikertScale : SingleChoice;

  return (
    <Stack spacing={3}>
      <div>
        <Typography color="textSecondary" align="center" gutterBottom>
          Question {number} of {questions.length}
        </Typography>
        <LinearProgress
          aria-label="Progress"
          variant="determinate"
          color="secondary"
          value={(number / questions.length) * 100}
          sx={{ height: 6, borderRadius: 3 }}
        />
      </div>
      <Wording id={headingId} question={question} isAnswered={pending !== undefined} />
      <Box role="group" aria-labelledby={headingId}>
        {scale ? (
          <RatingScale
            question={question}
            scale={scale}
            chosen={pending}
            onRate={(value) => run.rate(value)}
          />
        ) : (
          <Choice
            options={answerOptions(question)}
            chosen={pending}
            onChoose={(index) => run.choose(index)}
          />
        )}
      </Box>
      <Box sx={{ minHeight: 44, textAlign: 'center' }}>
        {mayChangeLast && (
          <Button variant="outlined" color="secondary" onClick={() => run.changeLast()}>
            Change Last
          </Button>
        )}
      </Box>
    </Stack>
  );
}

/**
 * The id must end up on the question text, since the answer group is labelled by it. Once an
 * answer is pending the text is muted. The caller compares with undefined, because 0 is a valid
 * answer and would read as unanswered in a plain truth test.
 */
function Wording({ id, question, isAnswered }: { id: string; question: Question; isAnswered: boolean }) {
  // Without a picture the text is centred; with one it stands to the left, beside it.
  const picture = question.imageUrl_question;
  return (
    <Box sx={{ display: 'flex', alignItems: 'center', gap: 2, minHeight: 112 }}>
      <OutsidePicture
        src={picture}
        alt=""
        sx={{ width: '25%', aspectRatio: 1, objectFit: 'cover', borderRadius: 2 }}
      />
      <Box sx={{ flex: 1, textAlign: picture ? 'left' : 'center' }}>
        {question.title && <Typography sx={{ fontWeight: 700 }}>{question.title}</Typography>}
        <Typography id={id} variant="h5" component="h3" sx={{ color: isAnswered ? 'mutedText' : undefined }}>
          {question.question}
        </Typography>
      </Box>
    </Box>
  );
}
