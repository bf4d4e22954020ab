const AFTER_LAST_MARKER = /^.*(?:youtu\.be\/|v\/|\/u\/\w\/|embed\/|watch\?v=)([^#&?]*)/;

/** The id in a link to a video, which is empty in any other link. What is no link is an id already. */
export const videoId = (text: string): string =>
  text.includes('http') ? (AFTER_LAST_MARKER.exec(text)?.[1] ?? '') : text;
