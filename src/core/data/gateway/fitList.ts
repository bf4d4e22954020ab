/** The values of an "in" or "array-contains-any" filter: a list of more than ten is cut to its first nine. */
export const fitList = <T>(values: T[]): T[] => (values.length > 10 ? values.slice(0, 9) : values);

/** What the database takes in the list filters of one query. */
export const MOST_FILTER_VALUES = 30;
