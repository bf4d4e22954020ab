import type { Plain } from '@cloud/core/Reader';
import type { ModuleRecord, ProgramRecord } from '@/core/data/records/catalogue';
import { daysAgo } from '../daysAgo';
import { picture } from '../picture';

export interface ProgramWithModules {
  program: Plain<ProgramRecord>;
  modules: Plain<ModuleRecord>[];
}

type ModuleDraft = Omit<Plain<ModuleRecord>, 'program' | 'active' | 'category'>;

export interface ProgramDraft extends Omit<Plain<ProgramRecord>, 'program' | 'active'> {
  /** In the order of their levels. The first is the start module. */
  modules: [ModuleDraft, ...ModuleDraft[]];
}

/** Fills in what all public programs and their modules have in common. Pictures are named after the values. */
export function publicProgram({ modules, ...program }: ProgramDraft): ProgramWithModules {
  const shared = { program: 'default', active: true, public: true, createdAt: daysAgo(120) };
  return {
    program: {
      ...shared,
      premium: false,
      requirements: ['default'],
      icon: picture(`icon-${program.value}`),
      url: picture(`scene-${program.value}`),
      initialLevelQuality: modules[0].value,
      ...program,
    },
    modules: modules.map((module, index) => ({
      ...shared,
      category: program.value,
      level: index + 1,
      backgroundColor: program.backgroundColor,
      personalityTraitsTarget: program.personalityTraitsTarget,
      icon: picture(`icon-${module.value}`),
      url: picture(`scene-${module.asCategory ? module.value : program.value}`),
      ...module,
    })),
  };
}
