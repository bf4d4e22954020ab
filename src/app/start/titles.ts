/**
 * Fixed titles; `readHost` gives out the first two by host.
 */
export const APP_TITLE = 'Velmo Coaching App';
export const PANEL_TITLE = 'USERS PANEL | Orvana';
export const EDITION_TITLE = 'AI Coach';
