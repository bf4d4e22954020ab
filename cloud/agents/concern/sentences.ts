/** One sentence on each line, or several with a "|" between them. */
export const sentences = (list: string): string[] => list.trim().split(/\s*[|\n]\s*/);
