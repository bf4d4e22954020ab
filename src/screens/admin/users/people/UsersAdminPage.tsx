/*
 * Lists the surveyed people for staff, batch by batch, with pickers to filter them, funnel figures
 * and a table whose rows open a detail dialog. `useSurvey` supplies a survey that grows page by
 * page, `groupByBatch` splits it into tabs, and the chosen tab's group feeds both the figure line
 * and the table. A picker starts a new load, which empties the screen until its first page
 * arrives, while the chosen tab stays. A failure before the first page replaces the list; a later
 * one leaves the people standing under a notice.
 */
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { useMemo, useState } from 'react';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { optionsOf } from '@/features/editors/options';
import { tabName } from '@/screens/admin/frames/list/groupRows';
import { NoRows, StaffLoading, StaffPage } from '@/screens/admin/frames/list/StaffPage';
import { StaffTable } from '@/screens/admin/frames/list/StaffTable';
import { StaffTabs } from '@/screens/admin/frames/list/StaffTabs';
import { Picker, PickerRow } from '../Picker';
import { FunnelLine, FunnelLists } from './FunnelFigures';
import { groupByBatch, type SurveyedPerson } from './surveyUsers';
import { USER_COLUMNS } from './userColumns';
import { DEVICE_FILTERS, LIFE_STAGE_FILTERS, REGION_FILTERS } from './userFilters';
import { useSurvey } from './useSurvey';

const UserDetailDialog = lazyDialog(() => import('./UserDetailDialog'), 'UserDetailDialog');

/**
 * `as const` keeps each `filter` a literal key, so that `filters[filter]` can be looked up with
 * its own type.
 */
const PICKERS = [
  { filter: 'lifeStage', label: 'Life stage', options: optionsOf(LIFE_STAGE_FILTERS) },
  { filter: 'region', label: 'Region', options: optionsOf(REGION_FILTERS) },
  { filter: 'device', label: 'Device', options: optionsOf(DEVICE_FILTERS) },
] as const;

/**
 * In a window 800px high this gives 490px; below 630px the floor of 320px takes over.
 */
const BELOW_FIGURES = 'max(320px, 100dvh - 310px)';

/** Who signed up and who stayed, batch by batch. An edit shows here with the next load. */
export function UsersAdminPage() {
  const { filters, survey, status, reload } = useSurvey();
  // Switching tabs or opening a dialog renders again but reuses the groups; only a new survey
  // regroups.
  const groups = useMemo(() => groupByBatch(survey?.people ?? []), [survey]);
  const details = useOpened<SurveyedPerson>();
  // The stats dialog exists only while there is a survey. A retry from inside it takes it away
  // until the first page, and then this flag opens it again.
  const [showsStats, setShowsStats] = useState(false);

  const [tab, setTab] = useState<string>();
  const last = survey?.people.at(-1);
  // Set while rendering, so React renders again at once; the check for undefined prevents a loop.
  // Later pages and new filters leave the tab alone.
  if (tab === undefined && last) setTab(tabName(last.userBatch));
  // Undefined when the filters leave nobody in the chosen batch. The top chatters' tab has a group
  // even if it is empty.
  const shown = tab === undefined ? undefined : groups.get(tab);

  const progressText = `many, many data ${survey?.progress ?? 0}%`;
  const incompleteness = survey && status === 'failed' && (
    <LoadFailure
      inline
      what="The list and its figures are incomplete: further users"
      onRetry={() => reload()}
    />
  );

  return (
    <StaffPage
      title="Users"
      tools={
        <>
          <Button disabled={!survey} onClick={() => setShowsStats(true)}>
            Show Stats
          </Button>
          <PickerRow>
            {PICKERS.map(({ filter, ...picker }) => (
              <Picker
                key={filter}
                {...picker}
                value={filters[filter]}
                onChange={(value) => reload({ [filter]: value })}
              />
            ))}
          </PickerRow>
          {survey && status === 'loading' && (
            <Typography color="textSecondary">... {progressText}</Typography>
          )}
        </>
      }
    >
      {!survey && status === 'loading' && <StaffLoading text={progressText} />}
      {!survey && status === 'failed' && <LoadFailure what="The list" onRetry={() => reload()} />}
      {incompleteness}
      {survey && (
        <>
          <StaffTabs groups={groups} shown={tab} onShow={setTab} />
          {shown ? (
            <>
              <FunnelLine group={shown} />
              <StaffTable
                name="Users"
                tab={tab}
                rows={shown}
                columns={USER_COLUMNS}
                maxHeight={BELOW_FIGURES}
                onOpen={details.show}
              />
            </>
          ) : (
            <NoRows>
              {last ? `Nobody is left under "${tab}". Choose another tab.` : 'Nobody passes these filters.'}
            </NoRows>
          )}
          <SideDialog
            open={showsStats}
            onClose={() => setShowsStats(false)}
            maxWidth="md"
            title={
              <>
                Unique ID value: <b>Stats</b>
              </>
            }
          >
            {incompleteness}
            <FunnelLists groups={groups} />
          </SideDialog>
        </>
      )}
      {details.subject && <UserDetailDialog {...details.dialog} id={details.subject.uid} />}
    </StaffPage>
  );
}
