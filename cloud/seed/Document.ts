/** Where a path is given twice, the later adds its fields to the earlier. */
export type Document = [path: string, fields: object];
