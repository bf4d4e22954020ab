import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { settings } from '@/core/settings';
import { ReportIssueButton } from '../ReportIssueButton';
import { MEDIA_UNAVAILABLE, type PlayerProps, SCREEN } from './Media';
import { VideoFrame } from './VideoFrame';
import { videoSource } from './videoSource';

/** A video by its address: a file, or a page at Vimeo or YouTube. */
export function VideoPlayer({ contentData = {}, enabled = true }: PlayerProps) {
  const { s3Url, title = 'Video', url, id = '' } = contentData;
  const [failed, setFailed] = useState<string>();
  if (!s3Url) return <Typography>{MEDIA_UNAVAILABLE}</Typography>;

  function screen(address: string) {
    const { provider, id } = videoSource(address);
    const frame = { contentData, enabled };
    if (provider && id) return <VideoFrame provider={provider} id={id} {...frame} />;
    if (!provider && failed !== address) {
      return (
        <Box
          component="video"
          aria-label={title}
          src={address}
          poster={url || undefined}
          controls={enabled}
          playsInline
          preload="metadata"
          onError={() => setFailed(address)}
          sx={{ ...SCREEN, backgroundColor: 'black' }}
        />
      );
    }
    if (settings.fallbackVideoId)
      return <VideoFrame provider="youtube" id={settings.fallbackVideoId} {...frame} />;
    return <Typography>{MEDIA_UNAVAILABLE}</Typography>;
  }

  return (
    <Box sx={{ width: '100%' }}>
      {screen(s3Url)}
      <ReportIssueButton
        isFlush
        title="Report issue with video"
        issue={`Issue URL Video - ${s3Url}`}
        item={`Content URL video - ${title} - ${id}`}
        dict={contentData}
      />
    </Box>
  );
}
