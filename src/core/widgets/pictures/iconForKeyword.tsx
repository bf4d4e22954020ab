import AddCircleIcon from '@mui/icons-material/AddCircle';
import AssignmentIcon from '@mui/icons-material/Assignment';
import BeachAccessIcon from '@mui/icons-material/BeachAccess';
import BoltIcon from '@mui/icons-material/Bolt';
import BusinessIcon from '@mui/icons-material/Business';
import CallMissedIcon from '@mui/icons-material/CallMissed';
import ChatBubbleIcon from '@mui/icons-material/ChatBubble';
import CreateIcon from '@mui/icons-material/Create';
import DiamondIcon from '@mui/icons-material/Diamond';
import DirectionsRunIcon from '@mui/icons-material/DirectionsRun';
import EmojiEventsIcon from '@mui/icons-material/EmojiEvents';
import EmojiObjectsIcon from '@mui/icons-material/EmojiObjects';
import EventNoteIcon from '@mui/icons-material/EventNote';
import FactCheckIcon from '@mui/icons-material/FactCheck';
import FavoriteIcon from '@mui/icons-material/Favorite';
import FlagIcon from '@mui/icons-material/Flag';
import ForumIcon from '@mui/icons-material/Forum';
import HandshakeIcon from '@mui/icons-material/Handshake';
import HearingIcon from '@mui/icons-material/Hearing';
import HelpIcon from '@mui/icons-material/Help';
import HotelIcon from '@mui/icons-material/Hotel';
import LowPriorityIcon from '@mui/icons-material/LowPriority';
import MonitorHeartIcon from '@mui/icons-material/MonitorHeart';
import MoodBadIcon from '@mui/icons-material/MoodBad';
import NotificationsActiveIcon from '@mui/icons-material/NotificationsActive';
import PeopleIcon from '@mui/icons-material/People';
import PsychologyIcon from '@mui/icons-material/Psychology';
import RecordVoiceOverIcon from '@mui/icons-material/RecordVoiceOver';
import RemoveCircleIcon from '@mui/icons-material/RemoveCircle';
import RestaurantIcon from '@mui/icons-material/Restaurant';
import SavingsIcon from '@mui/icons-material/Savings';
import ScheduleIcon from '@mui/icons-material/Schedule';
import SchoolIcon from '@mui/icons-material/School';
import SearchIcon from '@mui/icons-material/Search';
import SelfImprovementIcon from '@mui/icons-material/SelfImprovement';
import SentimentVeryDissatisfiedIcon from '@mui/icons-material/SentimentVeryDissatisfied';
import SentimentVerySatisfiedIcon from '@mui/icons-material/SentimentVerySatisfied';
import SpaIcon from '@mui/icons-material/Spa';
import TerrainIcon from '@mui/icons-material/Terrain';
import ThumbDownIcon from '@mui/icons-material/ThumbDown';
import ThumbUpIcon from '@mui/icons-material/ThumbUp';
import TrendingUpIcon from '@mui/icons-material/TrendingUp';
import VisibilityIcon from '@mui/icons-material/Visibility';
import WbTwilightIcon from '@mui/icons-material/WbTwilight';
import WorkIcon from '@mui/icons-material/Work';
import type { ComponentType, ReactElement } from 'react';

type IconTable = [icon: ComponentType, words: string[]][];

/** "frustated" is the sentence builder's stored key. */
const KEYWORD_ICONS: IconTable = [
  [SentimentVeryDissatisfiedIcon, ['unhappy']],
  [ThumbUpIcon, ['good']],
  [SentimentVerySatisfiedIcon, ['happy', 'fun', 'enjoy']],
  [ThumbDownIcon, ['bad']],
  [FavoriteIcon, ['love']],
  [MoodBadIcon, ['frustated']],
  [SpaIcon, ['calm', 'relax']],
  [EmojiObjectsIcon, ['smart']],
  [HotelIcon, ['tired', 'rest']],
  [SearchIcon, ['curious']],
  [HandshakeIcon, ['failing', 'engage']],
  [SelfImprovementIcon, ['mindset']],
  [LowPriorityIcon, ['priority']],
  [AssignmentIcon, ['task']],
  [VisibilityIcon, ['awareness', 'solve']],
  [FactCheckIcon, ['assessment']],
  [CallMissedIcon, ['miss']],
  [FlagIcon, ['goal']],
  [DiamondIcon, ['quality']],
  [DirectionsRunIcon, ['activity', 'exercise']],
  [TrendingUpIcon, ['improvement']],
  [TerrainIcon, ['challenge']],
  [WbTwilightIcon, ['expectation']],
  [WorkIcon, ['work']],
  [PsychologyIcon, ['think']],
  [RecordVoiceOverIcon, ['speak']],
  [HearingIcon, ['listen']],
  [SchoolIcon, ['learn', 'learning']],
  [RestaurantIcon, ['eat', 'food']],
  [EventNoteIcon, ['plan']],
  [CreateIcon, ['write']],
  [BeachAccessIcon, ['leisure']],
  [ScheduleIcon, ['schedule']],
  [BusinessIcon, ['business']],
  [ForumIcon, ['communication']],
  [BoltIcon, ['confidence', 'energy']],
  [PeopleIcon, ['people']],
  [RemoveCircleIcon, ['negative']],
  [AddCircleIcon, ['positive']],
];

/** The first row with a match decides. */
const STEM_ICONS: IconTable = [
  [SelfImprovementIcon, ['mindset']],
  [EmojiEventsIcon, ['people', 'partner']],
  [LowPriorityIcon, ['priorit']],
  [EventNoteIcon, ['event', 'meet']],
  [AssignmentIcon, ['task', 'idea']],
  [VisibilityIcon, ['aware', 'incomple']],
  [FactCheckIcon, ['asses', 'satisf']],
  [NotificationsActiveIcon, ['alert', 'busy', 'time']],
  [CallMissedIcon, ['miss', 'impossib']],
  [FlagIcon, ['goal', 'outcome']],
  [DiamondIcon, ['qualit', 'frust']],
  [DirectionsRunIcon, ['activit', 'exerc']],
  [SavingsIcon, ['financ', 'money', 'wealth']],
  [TrendingUpIcon, ['improve', 'success']],
  [TerrainIcon, ['challeng', 'fail']],
  [WbTwilightIcon, ['expec', 'motivat']],
  [HelpIcon, ['help', 'famil']],
  [MonitorHeartIcon, ['heal']],
];

/** The icon for a word of the sentence builder or for an utterance class, such as "utter_ask_awareness". */
export function iconForKeyword(keyword?: string | null): ReactElement {
  const word = keyword ?? '';
  const [Icon] = KEYWORD_ICONS.find(([, keywords]) => keywords.includes(word)) ??
    STEM_ICONS.find(([, stems]) => stems.some((stem) => word.includes(stem))) ?? [ChatBubbleIcon];
  return <Icon />;
}
