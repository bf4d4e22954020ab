/*
 * Makes the first draft of a quote or an article for one row of the content manager, and stores
 * it. `newContent` only builds the record; `addNewContent` chooses the id and writes. The latter
 * takes no undefined, so a caller must first deal with the rows that yield no draft.
 */
import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { findByValue, lookupValueField } from '@/core/data/catalogue/lookups';
import { sayingWhy } from '@/core/data/errors/sayingWhy';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { documentIn, serverTimestamp, set } from '@/core/data/gateway/database';
import type { ContentRecord } from '@/core/data/records/content';
import { asText, isAddress } from '@/core/data/storedText';
import { modulesOf } from '../ownCatalogue';
import { NO_MODULE, QUOTES } from './groupContents';

export const NEW_SUBTITLE = 'NEW SUBTITLE';

type NewContent = ContentRecord & { program: string };

/** The quote or article that a row's button makes. There is none without a module. */
export function newContent(
  program: ProgramEntry,
  row: string,
  modules: ModuleEntry[],
): NewContent | undefined {
  // `program` takes the edition's code and `leadership_category` the program's value, by which
  // `groupContents` finds the item's group again.
  const draft = {
    active: false,
    public: false,
    contentVotes: 1,
    program: program.program,
    leadership_category: program.value,
  };

  if (row === QUOTES) {
    const keys = modulesOf(modules, program).map(({ valueID }) => valueID);
    if (keys.length === 0) return undefined;
    // A quote is filed under each module of its program. The set is needed because `hear` and
    // `hear.listening` share the valueID `hear`.
    return {
      ...draft,
      category: 'quotes',
      title: 'A NEW QUOTE.',
      subtitle: 'QUOTE AUTHOR',
      leadership_quality: [...new Set(keys)],
      tags: [asText(program.text).toLowerCase()],
    };
  }

  if (row === NO_MODULE) return undefined;
  // The module's picture wins over the program's, but neither is used if the program has none.
  return {
    ...draft,
    category: 'tips',
    title: 'A NEW ARTICLE TITLE',
    subtitle: NEW_SUBTITLE,
    leadership_quality: [row],
    tags: [asText(lookupValueField(modules, row)).toLowerCase()],
    url: program.url ? [findByValue(modules, row)?.url, program.url].find(isAddress) : undefined,
    source: program.coach_name || undefined,
    sourceUrl: program.coach_contact_url || undefined,
  };
}

/** The id ends in its edition's code, so that nobody takes over the comments of another edition's deleted item. */
export function addNewContent(gateway: FirebaseGateway, content: NewContent, author: string) {
  // A generated id `k7` in the edition `#ACME` becomes `k7_ACME`.
  const id = `${documentIn(gateway.contents()).id}_${content.program.replace('#', '')}`;
  return sayingWhy(
    'The content was not created.',
    set(gateway.content(id), { ...content, author: [author], createdAt: serverTimestamp() }),
  );
}
