/*
 * Draws the mentor tab's icon beside a fixed explanation; a click on the text sets
 * `explainsInFull` to true in the chat's state, and nothing here sets it back.
 */
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { useChat } from '../screen/ChatContext';
import { TabIcon } from '../screen/TabIcon';

export function MentorHeader() {
  const chat = useChat();
  return (
    <Card
      sx={{ display: 'flex', alignItems: 'center', gap: 1.5, padding: 2, '& svg': { color: 'accentText' } }}
    >
      <TabIcon tab="Mentor" />
      <Typography onClick={() => chat.setState({ explainsInFull: true })}>
        You ask the questions in the mentor mode. Responses will be more detailed and longer.
      </Typography>
    </Card>
  );
}
