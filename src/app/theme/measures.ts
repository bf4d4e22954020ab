export const LAYOUT = { borderRadius: 12, maxWidthDialog: 500, pageDefaultPadding: 20 };

// Texts with a unit, because `sx` would multiply a bare number where `style` would not.
export const RADIUS = `${LAYOUT.borderRadius}px`;
export const TOP_CORNERS = `${RADIUS} ${RADIUS} 0 0`;
export const BOTTOM_CORNERS = `0 0 ${RADIUS} ${RADIUS}`;
export const PAGE_PADDING = `${LAYOUT.pageDefaultPadding}px`;

export const SOFT_SHADOW = '0 0 20px 0 rgba(0,0,0,0.12)';
export const PAPER_SHADOW = '0 0 0 1px rgba(63,63,68,0.05), 0 1px 3px 0 rgba(63,63,68,0.15)';

/** A distance that also clears the notch or the home bar of a phone. */
export const safe = (edge: 'top' | 'bottom', pixels = 0) =>
  `calc(${pixels}px + env(safe-area-inset-${edge}, 0px))`;
