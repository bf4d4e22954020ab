/*
 * Turns three word lists into sized and rotated words, finds a position for each and draws them as
 * SVG text. `cloudWords` sets the sizes, `place` the positions, and the theme gives the base size
 * and one colour per list. Positions count from the centre of the box, so the `viewBox` starts at
 * minus half its width and height. The label for screen readers joins all the words, even those
 * that the drawing leaves out.
 */
import Card from '@mui/material/Card';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import CloudLayout from 'd3-cloud';
import { useMemo } from 'react';
import { useIsMobile } from '@/core/platform/screen/isMobile';
import { type CloudWord, cloudWords, type WordLists } from './cloudWords';

const BOXES = { phone: { width: 350, height: 350 }, wide: { width: 600, height: 300 } };

/** Three ranked lists of words as one cloud. It brings its layout library along: load it with `lazyComponent`. */
export function WordCloudCard({
  title,
  tagsPrimary,
  tagsSecondary,
  tagsThird,
}: WordLists & { title: string }) {
  const { styles, typography } = useTheme();
  const { fontSize, colors } = styles.tagCloud;
  const { width, height } = BOXES[useIsMobile() ? 'phone' : 'wide'];
  const font = typography.fontFamily;
  // The layout is costly, so it runs again only when an input changes. The lists are compared by
  // identity: a caller that builds new arrays at each render would have it run each time.
  const placed = useMemo(
    () => place(cloudWords({ tagsPrimary, tagsSecondary, tagsThird }, fontSize), [width, height], font),
    [tagsPrimary, tagsSecondary, tagsThird, fontSize, width, height, font],
  );

  return (
    <section aria-label={title}>
      <Typography variant="h5" component="h2" gutterBottom>
        {title}
      </Typography>
      <Card sx={styles.cardWordCloud}>
        <svg
          role="img"
          aria-label={[...tagsPrimary, ...tagsSecondary, ...tagsThird].join(', ')}
          viewBox={`${-width / 2} ${-height / 2} ${width} ${height}`}
          style={{ display: 'block', width: '100%', maxWidth: width, marginInline: 'auto' }}
        >
          {placed.map(({ datum: { text, size, rotate, list }, x, y }) => (
            <text
              key={`${list} ${size}`}
              transform={`translate(${x} ${y}) rotate(${rotate})`}
              textAnchor="middle"
              fontSize={size}
              fill={colors[list]}
            >
              {text}
            </text>
          ))}
        </svg>
      </Card>
    </section>
  );
}

/** The largest word first. One that finds no room is left out; without chance the others always find the same. */
function place(words: CloudWord[], box: [number, number], font: string | undefined) {
  const layout = new CloudLayout()
    .size(box)
    .overflow(false)
    .random(() => 0.5);
  // Large words go first, while the box still has wide gaps; small ones fit into what remains.
  return words
    .toSorted((a, b) => b.size - a.size)
    .flatMap((word) => {
      const sprite = layout.getSprite(word.text, {
        size: word.size,
        rotate: word.rotate,
        font,
        padding: 5,
        datum: word,
      });
      // Where either step yields null or undefined, the empty array makes `flatMap` drop the word.
      return (sprite && layout.place(sprite)) ?? [];
    });
}
