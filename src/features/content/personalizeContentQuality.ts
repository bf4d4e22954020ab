import { stripValueVariant, variantOf } from '@/core/data/catalogue/lookups';
import { STANDARD_PROGRAMS } from '@/core/data/catalogue/pillars';
import type { ContentRecord } from '@/core/data/records/content';
import type { UserRecord } from '@/core/data/records/user';
import { additionalModules } from '@/core/data/user/planFields';

interface Options {
  /** Files it under this module, whatever it names. */
  override?: string;
  /** The catalogue's modules, in which those of a coach's program are found by their mothers. */
  modules?: readonly { value: string; motherQuality?: string }[];
  /** Lists the parts of a dotted module beside it. */
  expand?: boolean;
}

/** The content with its modules narrowed to the one of the person's plan that it concerns, if there is one. */
export function personalizeContentQuality<T extends ContentRecord>(
  content: T,
  user: UserRecord,
  options: Options = {},
): T {
  const named = [content.leadership_quality ?? []].flat().filter(Boolean);
  const filed = options.override ? [options.override] : filing(named, user, options);
  return filed ? { ...content, leadership_quality: filed } : content;
}

const isDotted = (module: string) => module.includes('.');

function filing(named: string[], user: UserRecord, { modules = [], expand }: Options) {
  const { currentLeadershipQuality: current = '', additionalLeadershipQuality1: first = '' } = user;
  const base = stripValueVariant(current);
  if (isDotted(current) && (named.includes(current) || named.includes(base)))
    return expand ? [current, base, variantOf(current)] : [current];

  if (first.length > 5) {
    const additional = additionalModules(user).filter((module) => module.length > 2);
    const found = additional.find((module) => named.includes(module) || named.includes(variantOf(module)));
    if (!found || !expand) return found ? [found] : undefined;
    const lastDotted = additional.slice(0, additional.indexOf(found) + 1).findLast(isDotted);
    const third = lastDotted
      ? [stripValueVariant(lastDotted)]
      : isDotted(current)
        ? [variantOf(current)]
        : [];
    return [found, variantOf(found), ...third];
  }

  if (STANDARD_PROGRAMS.includes(user.currentCategory ?? '')) return undefined;
  const derived = named
    .map((key) => modules.find(({ motherQuality }) => motherQuality === key)?.value)
    .find(Boolean);
  return derived ? [derived] : undefined;
}
