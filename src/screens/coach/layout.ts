/** Children below each other, none wider than their parent. */
export const COLUMN = {
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  alignContent: 'start',
  gap: 1.5,
} as const;

/** Children beside each other, as far as there is room. */
export const ROW = { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1 } as const;

export const STRIPED = { '& > :nth-of-type(even)': { backgroundColor: 'action.hover' } } as const;
