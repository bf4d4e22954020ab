/*
 * Turns a branding set into the title, icon and meta entries of a page's head, as plain data that
 * the caller has to apply. A program title that does not count as filled ends the work early, with
 * the plain title and no entries. The icon is settled before that, so a set with only a logo still
 * brings it.
 */
import type { DefaultSet } from '@/core/data/records/signupCode';
import { countsAsFilled } from '@/core/data/storedText';

interface PageHead {
  title: string;
  favicon?: string;
  entries: { attribute: 'name' | 'property'; key: string; content: string }[];
}

const KEYWORDS =
  'The App for Coaching, Mentoring, Reflection, Personal-Development, Goal-Tracking, and Self-Improvement';

/** What the page's head says while a branding set is in force. Without one it has only `plainTitle`. */
export function pageHead(set: DefaultSet, plainTitle: string): PageHead {
  const { programTitle, programLogo = '', programImage = '' } = set;
  const favicon = programLogo.length > 5 ? programLogo : undefined;
  if (!countsAsFilled(programTitle)) return { title: plainTitle, favicon, entries: [] };

  // `||` also replaces an empty subtitle, so 'North' alone becomes 'North - AI Coaching'.
  const subtitle = set.programSubTitle || 'AI Coaching';
  const description = `${subtitle} | ${KEYWORDS}`;
  const entries: PageHead['entries'] = [
    { attribute: 'name', key: 'description', content: description },
    { attribute: 'name', key: 'robots', content: 'index' },
    { attribute: 'property', key: 'og:title', content: programTitle },
    { attribute: 'property', key: 'og:description', content: description },
    { attribute: 'property', key: 'og:type', content: 'website' },
  ];
  // A text of five characters or fewer is taken for no image, as with the logo.
  if (programImage.length > 5)
    entries.push({ attribute: 'property', key: 'og:image', content: programImage });
  return { title: `${programTitle} - ${subtitle}`, favicon, entries };
}
