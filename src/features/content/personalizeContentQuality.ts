import { stripValueVariant, variantOf } from '@/core/data/catalogue/lookups';
import type { ContentRecord } from '@/core/data/records/content';
import type { UserRecord } from '@/core/data/records/user';
import { additionalModules } from '@/core/data/user/planFields';

/** The content with its modules narrowed to the one of the person's plan that it concerns, if there is one. */
export function personalizeContentQuality<T extends ContentRecord>(content: T, user: UserRecord): T {
  const module = concernedModule(content.leadership_quality ?? [], user);
  return module ? { ...content, leadership_quality: [module] } : content;
}

function concernedModule(modules: string[], user: UserRecord) {
  const { currentLeadershipQuality: current = '', additionalLeadershipQuality1: first = '' } = user;
  if (current.includes('.') && (modules.includes(current) || modules.includes(stripValueVariant(current))))
    return current;
  if (first.length <= 5) return undefined;
  return additionalModules(user).find(
    (module) => modules.includes(module) || modules.includes(variantOf(module)),
  );
}
