/*
 * Frames `ChatActionCard` as a home card titled with the bot's name; a tap leads to the `ROUTINE`
 * route, and the logo is requested on desktop screens only.
 */
import { useNavigate } from 'react-router';
import { useIsDesktop } from '@/core/platform/screen/useScreen';
import { ROUTES } from '@/core/routes';
import { HomeCard } from '@/features/frames/HomeCard';
import { ChatActionCard } from './ChatActionCard';
import { useBot } from './useBot';

/** The door to the day's chat. */
export function DailyChatCard() {
  const navigate = useNavigate();
  return (
    <HomeCard title={useBot().name} help="chat" footer="5-minute AI chat • Reflective self-coaching">
      <ChatActionCard withPicture={useIsDesktop()} onClick={() => navigate(ROUTES.ROUTINE)} />
    </HomeCard>
  );
}
