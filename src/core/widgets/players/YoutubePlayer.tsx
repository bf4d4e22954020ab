import PlayIcon from '@mui/icons-material/PlayCircleRounded';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { cssUrl } from '@/core/data/storedText';
import { loginBackground } from '../media';
import { ReportIssueButton } from '../ReportIssueButton';

interface Video {
  youtubeId?: string;
  title?: string;
  /** The address of the poster. */
  url?: string;
  /** The content that the video belongs to, for a report. */
  id?: string;
}

const SCREEN = { display: 'flex', width: '100%', aspectRatio: '16 / 9', border: 0, borderRadius: '12px' };

/** Shows a poster until it is pressed, so that the video service hears nothing of people who only pass by. */
export function YoutubePlayer({ contentData = {} }: { contentData?: Video }) {
  const { youtubeId, title = 'Video', url, id = '' } = contentData;
  const [startedId, setStartedId] = useState<string>();
  if (!youtubeId) return <Typography>Media File is currently not available.</Typography>;

  return (
    <Box sx={{ width: '100%' }}>
      {startedId === youtubeId ? (
        <Box
          component="iframe"
          title={title}
          src={`https://www.youtube-nocookie.com/embed/${encodeURIComponent(youtubeId)}?autoplay=1&rel=0`}
          allow="autoplay; encrypted-media; fullscreen; picture-in-picture"
          sx={SCREEN}
        />
      ) : (
        <ButtonBase
          aria-label={`Play ${title}`}
          onClick={() => setStartedId(youtubeId)}
          sx={{ ...SCREEN, background: `${cssUrl(url || loginBackground)} center / cover` }}
        >
          <PlayIcon sx={{ fontSize: 72, borderRadius: '50%', color: 'white', backgroundColor: 'black' }} />
        </ButtonBase>
      )}
      <ReportIssueButton
        title="Report issue with video"
        issue={`Issue Youtube video - ${youtubeId}`}
        item={`Content Youtube video - ${title} - ${id}`}
        dict={contentData}
      />
    </Box>
  );
}
