/*
 * Draws the panel's tabs, either as a bar or as a column with quick actions below. It holds no
 * state: the caller passes the current tab and is told of a choice through `onChange`. Quick
 * actions use the same callback, so for the caller they are the same as a tap on a tab.
 */
import TeamsIcon from '@mui/icons-material/Groups';
import InsightsIcon from '@mui/icons-material/Insights';
import UsersIcon from '@mui/icons-material/ManageAccounts';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Tab from '@mui/material/Tab';
import Typography from '@mui/material/Typography';
import { HeaderTabs } from '@/core/widgets/page/HeaderTabs';

export const PANEL_TABS = ['User Insights', 'Manage Teams', 'Manage Users'] as const;
/**
 * Derived from the list, whose strings are value, label and key of a tab at once. Renaming one
 * changes what `onChange` reports, and `ICONS` needs the new name too.
 */
export type PanelTab = (typeof PANEL_TABS)[number];

const ICONS = { 'User Insights': InsightsIcon, 'Manage Teams': TeamsIcon, 'Manage Users': UsersIcon };

interface Props {
  /** Missing where the panel is not open. */
  value?: PanelTab;
  /** For a side column, with the quick actions below. */
  vertical?: boolean;
  onChange(tab: PanelTab): void;
}

/** The tab bar of the users panel. */
export function PanelTabs({ value, vertical, onChange }: Props) {
  // Only selects the tab on which the action can be done; it does not start the action itself.
  const quickAction = (label: string, tab: PanelTab) => (
    <Button variant="outlined" color="secondary" size="small" onClick={() => onChange(tab)}>
      {label}
    </Button>
  );

  // A missing `value` is passed on as `false`, which Material UI takes as "no tab selected". With
  // undefined the tabs would not count as controlled.
  return (
    <Box sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 1.5 }}>
      <HeaderTabs
        aria-label={vertical ? 'Users Panel menu' : 'Users Panel'}
        value={value ?? false}
        onChange={(_, tab) => onChange(tab)}
        vertical={vertical}
      >
        {PANEL_TABS.map((tab) => {
          // The capital letter matters: JSX would take a lower-case name for an HTML element.
          const Icon = ICONS[tab];
          return (
            <Tab
              key={tab}
              value={tab}
              label={tab}
              icon={<Icon fontSize="small" />}
              iconPosition="start"
              sx={{ minHeight: 48, paddingInline: 1, justifyContent: 'start', whiteSpace: 'nowrap' }}
            />
          );
        })}
      </HeaderTabs>
      {vertical && (
        <>
          <Typography component="h2" sx={{ fontWeight: 700 }}>
            Quick Actions
          </Typography>
          {quickAction('Invite New User', 'Manage Users')}
          {quickAction('Create New Team', 'Manage Teams')}
        </>
      )}
    </Box>
  );
}
