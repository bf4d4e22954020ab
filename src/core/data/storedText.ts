/** What to make of the texts that staff and coaches type into records. */

/** Editors leave a blank, a dash or null in a field that they don't use, so a text counts from its third letter on. */
export const countsAsFilled = (text: string | undefined): text is string =>
  typeof text === 'string' && text.length > 2;

/** Whether a field for a picture or a link holds an address, and not such a placeholder. */
export const isAddress = (text: string | undefined): text is string => Boolean(text?.includes('http'));

/**
 * A picture for a style. Quoted, so that an address cannot end the value. The style engine copies whatever follows
 * "label:" into its selector, even from between quotes, so that colon is escaped.
 */
export const cssUrl = (address: string): string =>
  `url(${JSON.stringify(asText(address)).replaceAll('label:', 'label\\:')})`;

/** A stranger's record can hold anything where a text belongs, and a map would break the screen that draws it. */
export const asText = (value: unknown): string => (typeof value === 'string' ? value : '');

export const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
