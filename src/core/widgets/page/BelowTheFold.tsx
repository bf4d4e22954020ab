import { type ReactNode, useDeferredValue } from 'react';

/** For the end of a long screen: it is built right after the top has been drawn, so that a tap is answered sooner. */
export const BelowTheFold = ({ children }: { children: ReactNode }) =>
  useDeferredValue(true, false) && children;
