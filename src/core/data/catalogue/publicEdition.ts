/** The edition that everybody may use. */
export const PUBLIC_EDITION = 'default';

/** Stands in `adminPrograms` for every program of the public edition. */
export const ALL_PUBLIC = 'default_all';
