import type { ModuleEntry } from '@/core/data/catalogue/entries';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { arrayUnion } from '@/core/data/gateway/database';
import { isSignedInAs } from '@/core/data/gateway/isSignedInAs';
import type { Person } from '@/core/data/records/user';
import { planModules } from '@/core/data/user/planFields';
import { changeMainModule } from '../model/changeMainModule';
import { writePlan } from '../model/writePlan';
import type { CatalogueChoice } from './preview';

/** Makes the module the main one and gives the person its program's edition. Answers as `writePlan` does. */
export function chooseFromCatalogue(
  gateway: FirebaseGateway,
  user: Person,
  catalogue: readonly ModuleEntry[],
  { program, module, leading = [] }: CatalogueChoice,
): Promise<boolean> {
  // Without a list a person has the public edition, and would lose it to a list of one other.
  const programs = user.programs && [...new Set([...user.programs, program.program])].filter(Boolean);
  const edition = programs && program.program ? { programs: arrayUnion(program.program) } : undefined;

  // The access rules let a coach change a client's editions and plan only in separate writes.
  const isOwn = isSignedInAs(gateway, user.uid);
  if (edition && !isOwn) void writePlan(gateway, user, { fields: edition });

  return changeMainModule(gateway, user, catalogue, {
    module: module.value,
    program: program.value,
    text: module.text,
    others: (plan) => [...leading, ...planModules(plan)],
    fields: isOwn ? edition : undefined,
    topics: [{ origin: 'catalogue', programs, todaysLeadershipQuality: module.value }],
  });
}
