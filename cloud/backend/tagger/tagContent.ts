import { loadParser } from '@cloud/agents/knowledge';
import type { Parser } from '@cloud/agents/parser/createParser';
import type { Plain } from '@cloud/core/Reader';
import type { ContentProposals, ContentRecord } from '@/core/data/records/content';
import { asText } from '@/core/data/storedText';
import type { WriteDuty } from '../Duty';
import { labelsOf } from './labelsOf';
import { propose, textVariants } from './propose';
import { readArticle } from './readArticle';

/** What the tagger proposes for an item, and the fields by which the chat will find it. */
export function analyse(item: Plain<ContentRecord>, parse: Parser) {
  const article = readArticle(item);
  const sentences = propose(article);
  const { descriptions, words, kinds } = labelsOf(article, parse);
  const switchedOff = Object.entries(item.intentTags ?? {}).flatMap(([word, isOn]) =>
    isOn === false ? word : [],
  );
  const switchedOn = words.filter((word) => !switchedOff.includes(word));

  const proposals: ContentProposals = {
    ...sentences,
    texts: textVariants(asText(item.text), article, sentences.explanation),
    utteranceDescriptions: descriptions,
  };
  const fields = {
    analyzed: true,
    utteranceDescriptions: descriptions,
    intentTags: { ...allAt(true, switchedOn), ...allAt(false, switchedOff) },
    intentSearchTags: switchedOn,
    intentCategory: allAt(true, kinds),
  };
  return { proposals, fields };
}

const allAt = (value: boolean, keys: string[]) => Object.fromEntries(keys.map((key) => [key, value]));

export const tagContent: WriteDuty = {
  on: 'write',
  path: 'contents/{id}/postprocess/searchKeyWords',
  run(backend, { params, before, after }) {
    if (after?.triggerStartSearch !== true || before?.triggerStartSearch === true) return;
    const path = `contents/${params.id}`;
    const item = backend.get<ContentRecord>(path);
    // An item that is deleted by now must not come back as a remnant.
    if (!item) return;

    const { proposals, fields } = analyse(item, loadParser(backend));
    // Field by field, since the question pool keeps its books in one of these documents.
    for (const [name, proposal] of Object.entries(proposals)) {
      backend.update(`${path}/keyWords/${name}`, { [name]: proposal });
    }
    backend.update(path, { ...fields, analyzedDate: backend.now() });
  },
};
