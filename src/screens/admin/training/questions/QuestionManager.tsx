/*
 * Holds the state of the whole question browser: the open place, page, filters, the analysis run
 * and the question being edited. The place, page and stage go into `useQuestionGroups`, which
 * returns the groups to draw. Text and level are only passed down and applied within an open list.
 * GroupBlock and Path both navigate through `go`, and the settings dialog shares the same analysis
 * run as the lists.
 */
import Box from '@mui/material/Box';
import { type ReactNode, useState } from 'react';
import { lookupValueField } from '@/core/data/catalogue/lookups';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { Loaded } from '@/core/widgets/status/Loaded';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { UTTERANCE_CLASS_INFO } from '@/features/conversation/vocabulary/utteranceClasses';
import { PageTabs } from '@/screens/admin/frames/browse/PageTabs';
import { PathLine } from '@/screens/admin/frames/browse/PathLine';
import { SelectField } from '@/screens/admin/frames/browse/SelectField';
import { TextFilter } from '@/screens/admin/frames/browse/TextFilter';
import { NoRows, StaffLoading } from '@/screens/admin/frames/list/StaffPage';
import type { LineRef } from '../lines/Line';
import { useEditions } from '../lines/useEditions';
import { useReanalysis } from '../lines/useReanalysis';
import { ClassPurpose, GroupBlock, type Names } from './GroupBlock';
import { REQUIREMENT_FILTERS } from './questionLists';
import { type Place, type QuestionMode, useQuestionGroups } from './useQuestionGroups';

const QuestionSettingsDialog = lazyDialog(() => import('./QuestionSettingsDialog'), 'QuestionSettingsDialog');

/** The coaching questions of the person's programs, of some ids or of an intent, from groups down to cards. */
export function QuestionManager(mode: QuestionMode): ReactNode {
  const user = useSessionUser();
  const editions = useEditions();
  const { leadershipCategories, leadershipQualities } = useCatalogue();
  // What was last asked for. What is drawn is `place`, which is derived from it below.
  const [chosenPlace, setPlace] = useState<Place>({});
  const [page, setPage] = useState(0);
  const [stage, setStage] = useState('All');
  const [text, setText] = useState('');
  const [level, setLevel] = useState('default');
  const reanalysis = useReanalysis();
  const settings = useOpened<LineRef>();

  // Takes the chosen place and not the checked one, since the check needs the groups that this
  // call returns.
  const { groups, pageCount, load, sectionLoad } = useQuestionGroups(mode, editions, {
    place: chosenPlace,
    page,
    stage,
  });
  // A filter or an edit may take the open group away.
  const open = groups.find(({ key }) => key === chosenPlace.group);
  // If 'p' was open and is no longer among the groups, all remaining groups show closed. The
  // choice itself is kept, so 'p' opens again at the same section once it returns.
  const place = open ? chosenPlace : {};
  const names = {
    programs: [...editions.holdings.programs, ...leadershipCategories],
    modules: [...editions.holdings.modules, ...leadershipQualities],
  };

  // Opening, changing or closing a group resets the level filter. Moves between sections and
  // classes of the same group keep it.
  function go(next: Place) {
    if (next.group !== place.group) setLevel('default');
    setPlace(next);
  }

  // A search by ids takes precedence: it switches off both the intent and the search for further
  // questions, even if the mode also names an intent. In the group 'default' only staff get an
  // `onEdit`. Elsewhere each person who sees the list does.
  const listSettings = {
    intent: mode.searchByUtterIds ? undefined : mode.searchByIntent,
    mayFind: !mode.searchByUtterIds,
    stage,
    text,
    level,
    onLevel: setLevel,
    reanalysis,
    onEdit: place.group !== 'default' || isStaff(user) ? settings.show : undefined,
  };

  return (
    <Box sx={{ color: 'pageText' }}>
      <PageTabs count={pageCount} page={page} onPage={setPage} />
      <Path place={place} names={names} onPlace={go}>
        <SelectField
          label="Filter User Groups: "
          options={REQUIREMENT_FILTERS}
          value={stage}
          onChange={setStage}
        />
        <TextFilter value={text} onChange={setText} />
      </Path>
      <Loaded
        live={load}
        what="The questions"
        loading={
          <>
            <StaffLoading />
            <LoadingProgress type="LinearProgress" loadingText="loading questions" />
          </>
        }
      >
        {groups.length === 0 && <NoRows>No questions assigned yet!</NoRows>}
        {(open ? [open] : groups).map((group) => (
          <GroupBlock
            key={group.key}
            group={group}
            place={place}
            onPlace={go}
            names={names}
            sectionLoad={sectionLoad}
            settings={listSettings}
          />
        ))}
      </Loaded>
      {settings.subject && (
        <QuestionSettingsDialog
          {...settings.dialog}
          lineRef={settings.subject}
          mode={mode}
          searchTag={text}
          reanalysis={reanalysis}
        />
      )}
    </Box>
  );
}

interface PathProps {
  place: Place;
  names: Names;
  onPlace(place: Place): void;
  children: ReactNode;
}

/** Each step leads back to its level. The last one closes itself, unless it is the group. */
function Path({ place: { group, section, utteranceClass }, names, onPlace, children }: PathProps) {
  // An unknown class has no info. Its raw key then serves as the step's name, and no purpose is
  // shown.
  const info = utteranceClass ? UTTERANCE_CLASS_INFO[utteranceClass] : undefined;
  // Indexed by depth, where 0 leads back to all groups. With group p and section m open, depth 2
  // gives `{ group: p }` and so closes the section. With a class open as well, depths 2 and 3 both
  // give p and m, which closes the class. A depth beyond the table falls back to all groups.
  const targets = [{}, { group }, utteranceClass ? { group, section } : { group }, { group, section }];
  return (
    <>
      <PathLine
        steps={[
          lookupValueField(names.programs, group),
          lookupValueField(names.modules, section),
          info?.name ?? utteranceClass,
        ]}
        endColor={utteranceClass && 'successText'}
        onBack={(depth) => onPlace(targets[depth] ?? {})}
      >
        {children}
      </PathLine>
      <Box sx={{ marginBlock: 1 }}>
        <ClassPurpose text={info?.description} />
      </Box>
    </>
  );
}
