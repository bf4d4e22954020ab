import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { lookupValueField } from '@/core/data/catalogue/lookups';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import type { ContentProposals, ContentRecord } from '@/core/data/records/content';
import type { SessionUser } from '@/core/data/records/user';
import type { Option } from '@/features/editors/options';
import type { Tagging } from '@/screens/admin/content/tagging/useTagging';
import type { ResultStores } from '@/screens/admin/training/checks/resultStore';

/** The programs and modules under which an item can be filed. */
export interface Places {
  programs: Option<string>[];
  modules: Option<string>[];
}

/** What the cards of the settings dialog are made from. */
export interface Form {
  gateway: FirebaseGateway;
  user: SessionUser;
  id: string;
  item: ContentRecord;
  proposals: ContentProposals;
  places: Places;
  tagging: Tagging;
  results: ResultStores;
}

/** Modules are offered whether they and their programs are active or not. */
export function placesOf(
  offered: ProgramEntry[],
  own: { programs: ProgramEntry[]; modules: ModuleEntry[] },
): Places {
  return {
    programs: offered.map(({ value, text }) => ({ value, text })),
    modules: own.modules.map(({ valueID, text, category, active }) => {
      const group = lookupValueField(own.programs, category) || 'Undefined';
      return {
        value: valueID,
        group,
        text: `${active === false ? 'inactive ' : ''}(${group}) ${text}`,
        isUncut: true,
      };
    }),
  };
}
