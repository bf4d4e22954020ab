/*
 * Offers the examples that come with the latest message as buttons. `exampleAnswers` picks and
 * labels them; a tap sends a direct one at once, while any other goes to `submitInspiration` as a
 * beginning to be completed. Without examples nothing is drawn, not even the label.
 */
import SendIcon from '@mui/icons-material/SendRounded';
import Typography from '@mui/material/Typography';
import { useChat, useChatState } from '../screen/ChatContext';
import { submitInspiration } from '../session/pace';
import { sendAnswer } from '../turns/sendAnswer';
import { AnswerButton } from './AnswerButton';
import { ButtonRow } from './ButtonRow';
import { exampleAnswers } from './offers';

export function ExampleAnswers() {
  const chat = useChat();
  const question = useChatState(({ messages }) => messages.at(-1));
  const user = useChatState((state) => state.user);
  // Worked out here and not in a selector, because it builds a new array each time, which would
  // look like a change.
  const examples = exampleAnswers(question, user);
  if (examples.length === 0) return null;

  return (
    <ButtonRow label="Examples">
      <Typography color="textSecondary">Examples:</Typography>
      {examples.map(({ label, payload, isDirect }) => (
        <AnswerButton
          key={label + payload}
          icon={isDirect && <SendIcon />}
          title={isDirect ? undefined : payload}
          onTap={() => (isDirect ? sendAnswer : submitInspiration)(chat, payload)}
        >
          {label}
        </AnswerButton>
      ))}
    </ButtonRow>
  );
}
