import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { settings } from '@/core/settings';
import { ReportIssueButton } from '../ReportIssueButton';
import { MEDIA_UNAVAILABLE, type PlayerProps } from './Media';
import { VideoFrame } from './VideoFrame';

export function YoutubePlayer({ contentData, enabled }: PlayerProps) {
  const video = contentData && (contentData.youtubeId || settings.fallbackVideoId);
  if (!video) return <Typography>{MEDIA_UNAVAILABLE}</Typography>;
  const { youtubeId, title = 'Video', id = '' } = contentData;
  return (
    <Box sx={{ width: '100%' }}>
      <VideoFrame provider="youtube" id={video} contentData={contentData} enabled={enabled} />
      <ReportIssueButton
        isFlush
        title="Report issue with video"
        issue={`Issue Youtube video - ${youtubeId}`}
        item={`Content Youtube video - ${title} - ${id}`}
        dict={contentData}
      />
    </Box>
  );
}
