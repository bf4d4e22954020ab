/** What the players read of a content. */
export interface Media {
  /** The address of a file, or of a video's page. */
  s3Url?: string;
  youtubeId?: string;
  title?: string;
  /** The address of the poster. */
  url?: string;
  /** The content that the media belong to, for a report. */
  id?: string;
}

export interface PlayerProps {
  contentData?: Media;
  /** False shows the player, but nothing plays. */
  enabled?: boolean;
}

export const MEDIA_UNAVAILABLE = 'Media File is currently not available.';
export const SCREEN = {
  display: 'flex',
  width: '100%',
  aspectRatio: '16 / 9',
  border: 0,
  borderRadius: '12px',
};
