/** The id of the element in which a screen scrolls. The window itself stays where it is. */
export const SCROLLER_ID = 'scrollableDiv';

export const screenScroller = () => document.getElementById(SCROLLER_ID);

export const scrollToTop = (): void => screenScroller()?.scrollTo(0, 0);
