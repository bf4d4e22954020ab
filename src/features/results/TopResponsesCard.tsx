import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { MindsetFrame, type MindsetProps } from './MindsetFrame';
import { topResponses } from './mindset';

/** What the statements of each kind were mostly about. The line of the prevailing mindset is larger. */
export function TopResponsesCard({ sentiments, ...frame }: MindsetProps) {
  return (
    <MindsetFrame {...frame}>
      <Box component="ul" sx={{ display: 'grid', gap: 0.75, margin: 0, padding: 0, listStyle: 'none' }}>
        {topResponses(sentiments).map(({ kind, emoji, word, color, topic, prevails }) => (
          <Typography
            component="li"
            key={kind}
            sx={{ color, fontSize: prevails ? '1.25rem' : '0.9375rem', textTransform: 'capitalize' }}
          >
            {emoji}&nbsp;{word}:&nbsp;<b>{topic}</b>
          </Typography>
        ))}
      </Box>
    </MindsetFrame>
  );
}
