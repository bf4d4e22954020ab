/** Whether a word from outside can stand in a field path, and cannot steer it elsewhere. */
export const isFieldName = (word: string): boolean => /^[a-z0-9-]+$/i.test(word);
