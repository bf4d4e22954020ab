import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { ReportIssueButton } from '../ReportIssueButton';
import { MEDIA_UNAVAILABLE, type PlayerProps } from './Media';

export function AudioPlayer({ contentData, enabled = true }: PlayerProps) {
  if (!contentData) return <Typography>{MEDIA_UNAVAILABLE}</Typography>;
  const { s3Url = '', title = 'Audio', id = '' } = contentData;
  return (
    <Box sx={{ width: '100%', minHeight: 90 }}>
      <Box
        component="audio"
        aria-label={title}
        src={s3Url || undefined}
        controls
        inert={!enabled}
        preload="metadata"
        sx={{ display: 'block', width: '100%' }}
      />
      <ReportIssueButton
        isFlush
        title="Report issue with audio file"
        issue={`Issue URL Audio - ${s3Url}`}
        item={`Content URL Audio - ${title} - ${id}`}
        dict={contentData}
      />
    </Box>
  );
}
