/*
 * Draws a card with the Mentor tab's icon beside a fixed note on the mode; the `& svg` rule
 * colours the icon from outside.
 */
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { TabIcon } from '../screen/TabIcon';

export function MentorHeader() {
  return (
    <Card
      sx={{ display: 'flex', alignItems: 'center', gap: 1.5, padding: 2, '& svg': { color: 'accentText' } }}
    >
      <TabIcon tab="Mentor" />
      <Typography>
        You ask the questions in the mentor mode. Responses will be more detailed and longer.
      </Typography>
    </Card>
  );
}
