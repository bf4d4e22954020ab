/** What the database takes in the list filters of one query. The lengths of several lists multiply. */
export const MOST_FILTER_VALUES = 30;

/** As many of the values as a filter takes, where the first will do. */
export const fitList = <T>(values: T[], most = MOST_FILTER_VALUES): T[] => values.slice(0, most);

/** All the values, in lists that each fit a filter: one query asks for each, and `useQuery` unites them. */
export const portionsOf = <T>(values: T[], most = MOST_FILTER_VALUES): T[][] =>
  Array.from({ length: Math.ceil(values.length / most) }, (_, index) =>
    values.slice(index * most, (index + 1) * most),
  );
