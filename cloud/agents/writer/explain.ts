import type { Plain } from '@cloud/core/Reader';
import type { ModuleRecord } from '@/core/data/records/catalogue';
import type { Line } from '../conversation/Scene';
import { countShared, stemsOf } from '../parser/words';
import type { Tip } from '../tipsAbout';

interface Knowledge {
  lines: Line[];
  tips: Tip[];
  modules: Plain<ModuleRecord>[];
}

/** Why a question is worth asking, in the words of the line, the tip and the module that are nearest to it. */
export function explain(question: string, { lines, tips, modules }: Knowledge): string[] {
  // Every other question asks what something looks or feels like.
  const asked = stemsOf(question.replace(/\b(look|feel)s? like\b/gi, ''));

  function nearest(sources: { about: unknown[]; says: string | undefined }[]) {
    const scored = sources.flatMap(({ about, says }) => {
      const stems = stemsOf(about.join(' '));
      const score = countShared(asked, stems) / Math.sqrt(stems.size || 1);
      return score > 0 && typeof says === 'string' && says && says !== question ? [{ says, score }] : [];
    });
    return scored.sort((a, b) => b.score - a.score)[0]?.says ?? [];
  }

  return [
    nearest(
      lines.map(({ template }) => ({ about: [template?.text], says: template?.attachment?.explanation })),
    ),
    nearest(tips.map((tip) => ({ about: [tip.title, tip.tags], says: tip.explanation?.[0] }))),
    nearest(
      modules.map(({ text, explanationShort, definition }) => ({
        about: [text, explanationShort],
        says: definition,
      })),
    ),
  ].flat();
}
