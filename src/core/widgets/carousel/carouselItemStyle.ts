const GAP = 10;

interface Row {
  phoneWidth: string;
  desktopWidth: string;
  count: number;
  isMobile: boolean;
}

/** The size of a slide. On a phone a single one fills the row, and several leave the next one in sight. */
export function carouselItemStyle({ phoneWidth, desktopWidth, count, isMobile }: Row) {
  const widthOnPhone = count > 1 ? phoneWidth : '100%';
  return {
    flex: 'none',
    width: isMobile ? widthOnPhone : desktopWidth,
    maxWidth: desktopWidth,
    paddingRight: count > 1 ? GAP : 0,
    paddingBottom: GAP,
  };
}
