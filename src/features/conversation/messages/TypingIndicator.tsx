import { Bubble } from './Bubble';

/** Three dots in a bubble, while the coach's reply is on its way. */
export function TypingIndicator() {
  return (
    <Bubble role="status" aria-label="The coach is typing" sx={{ boxShadow: 2, marginTop: 1 }}>
      <span className="typing-indicator" style={{ verticalAlign: 'middle' }}>
        <span />
        <span />
        <span />
      </span>
    </Bubble>
  );
}
