/*
 * Pairs each condition for activation with the task that would meet it, and returns the tasks
 * still open, in display order.
 */
import type { ProgramRecord } from '@/core/data/records/catalogue';
import { countsAsFilled } from '@/core/data/storedText';

/** What a program needs before it can be activated. Inactive modules count. */
export function lacksOf(program: Partial<ProgramRecord>, moduleCount: number): string[] {
  // The description needs at least 11 characters: "Ten, exact" has 10 and is still reported.
  const needs: [isMet: boolean, task: string][] = [
    [(program.definition ?? '').length > 10, 'Add a short description of the program'],
    [countsAsFilled(program.backgroundColor), 'Choose the background color'],
    [countsAsFilled(program.icon), 'Add a program icon'],
    [countsAsFilled(program.url), 'Add a theme image for your program'],
    [moduleCount >= 2, 'Add at least 2 modules'],
  ];
  // An empty result means the program is ready.
  return needs.filter(([isMet]) => !isMet).map(([, task]) => task);
}
