/*
 * Puts the frame that a route's setting names around its screen: none at all, the admin frame, or
 * the main layout with the options for users or coaches.
 */
import type { ReactNode } from 'react';
import { RECONNECTING_TEXT } from '@/core/platform/connection/connectionTexts';
import { type LayoutOptions, MainLayout } from '../layout/MainLayout';
import type { Setting } from './routeTable';
import { screen } from './screens';

/**
 * Exported so that preloadRoute can fetch its code ahead of the first drawing.
 */
export const AdminFrame = screen(() => import('../layout/AdminFrame'), 'AdminFrame');

/**
 * A constant, so MainLayout receives the same options object on each render.
 */
const OPTIONS: Record<'user' | 'coach', LayoutOptions> = {
  user: { sideColumn: true, reconnectingText: 'Reconnecting with you...', coloursNavigationBar: true },
  coach: {
    sideColumn: false,
    reconnectingText: RECONNECTING_TEXT,
    coloursNavigationBar: false,
  },
};

export function Layout({ layout, children }: Pick<Setting, 'layout'> & { children: ReactNode }) {
  if (!layout) return children;
  if (layout === 'admin') return <AdminFrame>{children}</AdminFrame>;
  return <MainLayout options={OPTIONS[layout]}>{children}</MainLayout>;
}
