/*
 * Holds the rules for reading and changing the lists behind the chips and dots. The toggles return
 * a fresh array and leave the given one alone. They treat a missing list like an empty one,
 * although isOpen tells the two apart.
 */
import { LIFE_STAGE_KEYS } from '@/core/data/user/lifeStages';

/** The lists that say whom a line is for. A missing list is open to all, like "default"; an empty one to nobody. */

export type FilterList = readonly string[] | undefined;

export const isOpen = (list: FilterList) => !list || list.includes('default');

const CHAT_LEVELS = ['basic', 'intermediate', 'advanced'];

const without = (list: readonly string[], key: string) => list.filter((entry) => entry !== key);
const withKey = (list: readonly string[], key: string) => (list.includes(key) ? [...list] : [key, ...list]);
/**
 * Order is ignored, but the entries must be distinct, since the lengths are compared.
 */
const isJust = (list: readonly string[], ...keys: string[]) =>
  list.length === keys.length && keys.every((key) => list.includes(key));

export function toggleLifeStage(key: string, select = true, list: FilterList = []): string[] {
  // Taking one stage out of 'default' needs the others written out: without student, the remaining
  // keys are left. An empty list is expanded too, so selecting seeker there yields all stages.
  const spelled = list.length === 0 || (!select && isJust(list, 'default')) ? LIFE_STAGE_KEYS : list;
  if (!select) return without(spelled, key);
  return key === 'default' ? ['default'] : withKey(without(spelled, 'default'), key);
}

/** "first" is a preference beside the levels, so it goes together with "default". */
export function toggleChatLevel(key: string, select = true, list: FilterList = []): string[] {
  if (!select) {
    if (list.length === 0 || isJust(list, 'default')) return without(CHAT_LEVELS, key);
    // 'first' survives the expansion: first and default without basic become first, intermediate
    // and advanced.
    return without(isJust(list, 'default', 'first') ? ['first', ...CHAT_LEVELS] : list, key);
  }
  if (key === 'default') return list.includes('first') ? ['default', 'first'] : ['default'];
  return withKey(key === 'first' ? list : without(list, 'default'), key);
}

const PARTS_OF_WEEK = {
  Monday: ['weekday'],
  Tuesday: ['weekday', 'midweek'],
  Wednesday: ['weekday', 'midweek'],
  Thursday: ['weekday', 'midweek'],
  Friday: ['weekday'],
  Saturday: ['weekend'],
  Sunday: ['weekend'],
};

export const weekOf = (list: FilterList) =>
  Object.entries(PARTS_OF_WEEK).map(([day, parts]) => ({
    day,
    isActive: isOpen(list) || [day.toLowerCase(), ...parts].some((key) => list?.includes(key)),
  }));
