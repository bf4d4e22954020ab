import { AudioPlayer } from '@/core/widgets/players/AudioPlayer';
import { VideoPlayer } from '@/core/widgets/players/VideoPlayer';
import { YoutubePlayer } from '@/core/widgets/players/YoutubePlayer';
import { type ContentItem, mediaOf } from '../ContentItem';

export function ContentPlayers({ item }: { item: ContentItem }) {
  const media = mediaOf(item);
  return (
    <>
      {media.youtube && <YoutubePlayer contentData={item} />}
      {media.video && <VideoPlayer contentData={item} />}
      {media.audio && <AudioPlayer contentData={item} />}
    </>
  );
}
