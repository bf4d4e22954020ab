/*
 * A styled `div` that holds one message of the chat. Its colours depend on who speaks and on dark
 * mode, its margin and its one sharp corner on the side.
 */
import { styled } from '@mui/material/styles';

interface Props {
  /** The person's own words, not the coach's. */
  isAnswer?: boolean;
  /**
   * Follows `isAnswer` if left out. If given, it moves the bubble without changing its colours.
   */
  side?: 'left' | 'right';
}

export const Bubble = styled('div', {
  // Keeps styling props off the DOM element. A filter of one's own replaces MUI's, so `sx` and
  // `as` must be named too.
  shouldForwardProp: (name) => name !== 'isAnswer' && name !== 'side' && name !== 'sx' && name !== 'as',
})<Props>(({ theme: { palette, typography }, isAnswer, side = isAnswer ? 'right' : 'left' }) => {
  const coachGround = palette.darkMode ? palette.backPrimary : palette.backTertiary;
  return {
    ...typography.body1,
    boxSizing: 'border-box',
    display: 'block',
    width: 'fit-content',
    maxWidth: 'min(88%, 36em)',
    marginLeft: side === 'right' ? 'auto' : 0,
    padding: '9px 16px',
    border: `1px solid ${palette.darkMode && !isAnswer ? palette.hairline : 'transparent'}`,
    borderRadius: side === 'right' ? '18px 4px 18px 18px' : '4px 18px 18px 18px',
    backgroundColor: isAnswer ? palette.secondary.main : coachGround,
    color: isAnswer ? palette.onSecondary : palette.barText,
    fontSize: '1.125rem',
    lineHeight: 1.35,
    textAlign: 'start',
    whiteSpace: 'pre-line',
    overflowWrap: 'anywhere',
    'button&': { cursor: 'pointer' },
  };
});
