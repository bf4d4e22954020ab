import AudioIcon from '@mui/icons-material/HeadphonesRounded';
import PlayIcon from '@mui/icons-material/PlayCircleRounded';
import type { ContentRecord } from '@/core/data/records/content';
import { mediaOf } from '../ContentItem';

export function MediaIcons({ item }: { item: ContentRecord }) {
  const { youtube, video, audio } = mediaOf(item);
  return (
    <>
      {(youtube || video) && <PlayIcon titleAccess="Video" fontSize="inherit" />}
      {audio && <AudioIcon titleAccess="Audio" fontSize="inherit" />}
    </>
  );
}
