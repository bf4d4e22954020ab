const AFTER_LAST_MARKER = /^.*(?:youtu\.be\/|v\/|\/u\/\w\/|embed\/|watch\?v=)([^#&?]*)/;

/** The id in a pasted link to a video, or a pasted id itself. Empty for anything else. */
export function videoId(text: string): string {
  if (text.length > 3 && !text.includes('http')) return text;
  return AFTER_LAST_MARKER.exec(text)?.[1] ?? '';
}
