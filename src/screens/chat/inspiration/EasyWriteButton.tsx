/*
 * Shows the button that opens the inspiration dialog, for a user who wants mentoring and a
 * dialogue with at least one selected content record.
 */
import WriteIcon from '@mui/icons-material/AutoFixHighRounded';
import { AnswerButton } from '../answer/AnswerButton';
import { wantsMentoring } from '../answer/offers';
import { useChatState } from '../screen/ChatContext';
import { useOpenInspiration } from './useOpenInspiration';

export function EasyWriteButton() {
  const isOffered = useChatState(
    ({ user, dialogue }) => wantsMentoring(user) && dialogue?.contentSelection?.length,
  );
  const isHesitating = useChatState((state) => state.hesitating);
  const open = useOpenInspiration();
  // The selector can yield false, undefined or a length, so a length of 0 hides the button too.
  if (!isOffered) return null;
  return (
    <AnswerButton
      quiet
      icon={<WriteIcon sx={(theme) => (isHesitating ? theme.styles.pulse : {})} />}
      onTap={open}
    >
      Easy Write
    </AnswerButton>
  );
}
