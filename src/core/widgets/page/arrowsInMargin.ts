/**
 * Puts a tab bar's arrows into a margin of this many pixels on either side. Between the tabs they would appear late,
 * and push the chosen one out of sight.
 */
export const arrowsInMargin = (margin: number) =>
  ({
    position: 'relative',
    overflow: 'visible',
    '& > .MuiTabScrollButton-root': {
      position: 'absolute',
      insetBlock: 0,
      width: margin,
      overflow: 'hidden',
      '&:first-of-type': { left: -margin },
      '&:last-of-type': { right: -margin },
    },
  }) as const;
