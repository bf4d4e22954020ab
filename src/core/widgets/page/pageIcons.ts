import Chat from '@mui/icons-material/AssistantRounded';
import Creator from '@mui/icons-material/DesignServicesRounded';
import Goals from '@mui/icons-material/FlagRounded';
import Discuss from '@mui/icons-material/ForumRounded';
import Modules from '@mui/icons-material/GridViewRounded';
import Users from '@mui/icons-material/GroupsRounded';
import Home from '@mui/icons-material/HomeRounded';
import Insights from '@mui/icons-material/InsightsRounded';
import Settings from '@mui/icons-material/SettingsRounded';
import Support from '@mui/icons-material/SupportAgentRounded';

/** One picture for each page, wherever a menu, a heading or a tile names it. */
export const PAGE_ICONS = {
  Home,
  Chat,
  Modules,
  Goals,
  Discuss,
  Insights,
  Support,
  Settings,
  Users,
  Creator,
};
