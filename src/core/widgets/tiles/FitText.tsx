import { type CSSProperties, useLayoutEffect, useRef } from 'react';

interface Props {
  children: string;
  /** In pixels. */
  largestSize: number;
  style?: CSSProperties;
}

// Where motion is reduced everything has a tiny transition, during which the text would be measured at its old size.
const LINE = { display: 'inline-block', transitionProperty: 'none' };

/** One line of text that shrinks until it fits the width of its box. */
export function FitText({ children, largestSize, style }: Props) {
  const line = useRef<HTMLSpanElement>(null);

  useLayoutEffect(() => {
    const text = line.current;
    const box = text?.parentElement;
    if (!text || !box || !children) return;
    const fit = () => {
      text.style.fontSize = `${largestSize}px`;
      const share = Math.min(1, box.clientWidth / text.offsetWidth);
      text.style.fontSize = `${Math.max(1, Math.floor(largestSize * share))}px`;
    };
    const observer = new ResizeObserver(fit);
    observer.observe(box);
    // Not `fonts.ready`: asking for that makes the browser lay out the half-drawn screen.
    document.fonts.addEventListener('loadingdone', fit);
    return () => {
      observer.disconnect();
      document.fonts.removeEventListener('loadingdone', fit);
    };
  }, [children, largestSize]);

  // The box takes no width from the text, and is as high as its largest line.
  return (
    <span
      dir="auto"
      style={{
        display: 'block',
        contain: 'inline-size',
        fontSize: largestSize,
        lineHeight: 1.3,
        whiteSpace: 'nowrap',
        ...style,
      }}
    >
      <span ref={line} style={{ ...LINE, fontSize: largestSize }}>
        {children}
      </span>
    </span>
  );
}
