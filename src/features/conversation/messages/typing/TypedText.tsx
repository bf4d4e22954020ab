import { styled } from '@mui/material/styles';
import { useLayoutEffect, useRef } from 'react';
import { MS_PER_LETTER } from './typingSchedule';

const Frame = styled('span')({ display: 'block', position: 'relative', backgroundColor: 'inherit' });

const Covers = styled('span')({
  backgroundColor: 'inherit',
  '& > *': { position: 'absolute', backgroundColor: 'inherit', transformOrigin: 'right' },
});

/** In pixels. Some letters reach a little beyond their line. */
const OVERHANG = 1;

/**
 * The whole sentence is in the page from the start: it gives the bubble its size, and it is what a screen reader
 * says. Each line lies under a cover in the bubble's colour, which draws back at the pace of typing. The browser
 * moves the covers without script, layout or paint, so they keep going while the page stores the turn.
 */
export function TypedText({ text, isTyping }: { text: string; isTyping: boolean }) {
  const sentence = useRef<HTMLSpanElement>(null);
  const covers = useRef<HTMLSpanElement>(null);

  useLayoutEffect(() => {
    const [words, holder] = [sentence.current, covers.current];
    const frame = words?.parentElement;
    if (!isTyping || !words || !holder || !frame) return;
    const startedAt = performance.now();
    // Called before the first paint, and again when the lines break anew.
    const sizes = new ResizeObserver(() => {
      const lines = [...words.getClientRects()];
      const origin = frame.getBoundingClientRect();
      holder.replaceChildren(...movingCovers(lines, origin, text.length, performance.now() - startedAt));
    });
    sizes.observe(frame);
    return () => sizes.disconnect();
  }, [text, isTyping]);

  return (
    <Frame>
      <span ref={sentence}>{text}</span>
      {isTyping && <Covers ref={covers} />}
    </Frame>
  );
}

/** One line after the other, each for its share of the sentence's time. */
function movingCovers(lines: DOMRect[], origin: DOMRect, letters: number, elapsed: number) {
  const length = lines.reduce((sum, { width }) => sum + width, 0);
  let delay = -elapsed;
  return lines
    .filter(({ width }) => width > 0)
    .map((line) => {
      const duration = (line.width / length) * letters * MS_PER_LETTER;
      const cover = coverOf(line, origin);
      cover.animate({ transform: ['none', 'scaleX(0)'] }, { delay, duration, fill: 'both' });
      delay += duration;
      return cover;
    });
}

function coverOf({ left, top, width, height }: DOMRect, origin: DOMRect) {
  const cover = document.createElement('span');
  Object.assign(cover.style, {
    left: `${left - origin.left - OVERHANG}px`,
    top: `${top - origin.top - OVERHANG}px`,
    width: `${width + 2 * OVERHANG}px`,
    height: `${height + 2 * OVERHANG}px`,
  });
  return cover;
}
