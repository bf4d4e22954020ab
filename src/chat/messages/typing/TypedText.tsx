import { styled } from '@mui/material/styles';
import { useEffect, useRef } from 'react';
import { MS_PER_LETTER } from './typingSchedule';

const Frame = styled('span')({ display: 'block', position: 'relative' });

const Overlay = styled('span')({
  position: 'absolute',
  inset: 0,
  contain: 'layout size',
  // A layer of its own: a new letter repaints nothing else.
  willChange: 'transform',
  '&::before': { content: 'attr(data-typed)' },
  // The letters to come hold their place, so that no word jumps to the next line half typed.
  '&::after': { content: 'attr(data-rest)', visibility: 'hidden' },
});

/**
 * The whole sentence is in the page from the start, unseen: it gives the bubble its size, and it is what a screen
 * reader says. The letters appear in a layer above it, past React and without moving anything else.
 */
export function TypedText({ text, isTyping }: { text: string; isTyping: boolean }) {
  return (
    <Frame>
      <span style={isTyping ? { opacity: 0 } : undefined}>{text}</span>
      {isTyping && <Letters text={text} />}
    </Frame>
  );
}

function Letters({ text }: { text: string }) {
  const overlay = useRef<HTMLSpanElement>(null);

  useEffect(() => {
    const letters = [...text];
    const startedAt = performance.now();
    let frame = requestAnimationFrame(function draw() {
      const count = Math.ceil((performance.now() - startedAt) / MS_PER_LETTER);
      overlay.current?.setAttribute('data-typed', letters.slice(0, count).join(''));
      overlay.current?.setAttribute('data-rest', letters.slice(count).join(''));
      if (count < letters.length) frame = requestAnimationFrame(draw);
    });
    return () => cancelAnimationFrame(frame);
  }, [text]);

  return <Overlay ref={overlay} aria-hidden />;
}
