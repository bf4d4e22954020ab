import Box from '@mui/material/Box';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import { Fragment, type ReactNode, useState } from 'react';
import { lookupValueField } from '@/core/data/catalogue/lookups';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { NoRows, StaffLoading } from '@/screens/admin/frames/list/StaffPage';
import { ButtonBar } from '../ButtonBar';
import type { LineRef } from '../lines/Line';
import { LinesFace } from '../lines/LinesFace';
import { useEditions } from '../lines/useEditions';
import { useReanalysis } from '../lines/useReanalysis';
import { SelectField } from '../SelectField';
import { TextButton } from '../TextButton';
import { useOpened } from '../useOpened';
import { UTTERANCE_CLASS_INFO } from '../vocabulary/utteranceClasses';
import { ClassPurpose, GroupBlock, type Names } from './GroupBlock';
import { LIFE_STAGE_FILTERS } from './questionLists';
import { type Place, type QuestionMode, useQuestionGroups } from './useQuestionGroups';

const QuestionSettingsDialog = lazyDialog(() => import('./QuestionSettingsDialog'), 'QuestionSettingsDialog');

/** The coaching questions of the person's programs, of some ids or of an intent, from groups down to cards. */
export function QuestionManager(mode: QuestionMode): ReactNode {
  const user = useSessionUser();
  const editions = useEditions();
  const { leadershipCategories, leadershipQualities } = useCatalogue();
  const [chosenPlace, setPlace] = useState<Place>({});
  const [page, setPage] = useState(0);
  const [stage, setStage] = useState('All');
  const [text, setText] = useState('');
  const [level, setLevel] = useState('default');
  const reanalysis = useReanalysis();
  const settings = useOpened<LineRef>();

  const { groups, pageCount, load, sectionLoad } = useQuestionGroups(mode, editions, {
    place: chosenPlace,
    page,
    stage,
  });
  // A filter or an edit may take the open group away.
  const open = groups.find(({ key }) => key === chosenPlace.group);
  const place = open ? chosenPlace : {};
  const names = {
    programs: [...editions.holdings.programs, ...leadershipCategories],
    modules: [...editions.holdings.modules, ...leadershipQualities],
  };

  function go(next: Place) {
    if (next.group !== place.group) setLevel('default');
    setPlace(next);
  }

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
    <Box sx={{ padding: { xs: 1, sm: 2 }, color: 'pageText' }}>
      {pageCount > 1 && <Pager page={page} onPage={setPage} />}
      <PathLine place={place} names={names} onPlace={go} />
      <ButtonBar isAtEnd>
        <SelectField
          label="Filter User Groups: "
          options={LIFE_STAGE_FILTERS}
          value={stage}
          onChange={setStage}
        />
        <TextField
          size="small"
          placeholder="Filter Selection by Text"
          value={text}
          onChange={({ target }) => setText(target.value)}
          slotProps={{ htmlInput: { 'aria-label': 'Filter Selection by Text' } }}
        />
      </ButtonBar>
      <LinesFace
        of={load}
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
      </LinesFace>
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

function Pager({ page, onPage }: { page: number; onPage(page: number): void }) {
  const link = (index: number) => (
    <TextButton aria-current={index === page} onClick={() => onPage(index)}>
      {index === page ? <b>Page {index + 1}</b> : `Page ${index + 1}`}
    </TextButton>
  );
  return (
    <Typography component="div">
      {link(0)} | {link(1)}
    </Typography>
  );
}

/** Each step leads back to its level. The last one closes itself, unless it is the group. */
function PathLine({ place, names, onPlace }: { place: Place; names: Names; onPlace(place: Place): void }) {
  const { group, section, utteranceClass } = place;
  const info = utteranceClass ? UTTERANCE_CLASS_INFO[utteranceClass] : undefined;
  const steps = [
    { name: 'My Programs', to: {} },
    { name: lookupValueField(names.programs, group), to: { group } },
    { name: lookupValueField(names.modules, section), to: utteranceClass ? { group, section } : { group } },
    { name: info?.name ?? utteranceClass, to: { group, section }, isClass: true },
  ].filter(({ name }) => name);

  return (
    <Typography component="nav" aria-label="Path">
      {steps.map(({ name, to, isClass }, depth) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a step is its depth
        <Fragment key={depth}>
          {depth > 0 && ' > '}
          <TextButton
            tone={isClass ? 'successText' : depth < steps.length - 1 ? 'accentText' : 'pageText'}
            onClick={() => onPlace(to)}
          >
            {isClass ? <b>{name}</b> : name}
          </TextButton>
        </Fragment>
      ))}
      <ClassPurpose text={info?.description} />
    </Typography>
  );
}
