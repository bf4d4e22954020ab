/*
 * Shows the bot's lines grouped by class, either from a view's query or from a search, and opens
 * the dialogs for editing and replicating them. A submitted search takes precedence over the view
 * or source that the opener passed in. The result picks the query, the lines are grouped by class,
 * and the filters are applied last, row by row. Search state remembers the view it was made in,
 * which is how a new view discards it.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import TextField from '@mui/material/TextField';
import { type ComponentProps, type ReactNode, type SyntheticEvent, useMemo, useState } from 'react';
import type { Query } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import type { UtteranceRecord } from '@/core/data/records/training';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { Loaded } from '@/core/widgets/status/Loaded';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { classTitle, UTTERANCE_CLASSES } from '@/features/conversation/vocabulary/utteranceClasses';
import { isOfEditions, tabValues } from '@/screens/admin/frames/list/groupRows';
import { NoRows, StaffLoading } from '@/screens/admin/frames/list/StaffPage';
import { byClass } from '../byClass';
import type { LineRef } from '../Line';
import type { ModuleScope } from '../ModuleScope';
import { useEditions } from '../useEditions';
import { useLines } from '../useLines';
import { ClassRow } from './ClassRow';
import { FilterSection } from './FilterSection';
import { type LineFilters, passes } from './lineFilters';
import { type ModulesByProgram, ReplicateDialog } from './ReplicateDialog';
import { hitsOf, type SearchSource, searchQuery, seesHits } from './textSearch';

const UtteranceEditDialog = lazyDialog(() => import('../editing/UtteranceEditDialog'), 'UtteranceEditDialog');

/** The lines of a module or its program, with filters and actions. */
export interface ModuleView {
  /**
   * Compared by identity through the object that holds it, so the opener should keep the view in
   * state and not rebuild it on each render.
   */
  query: Query<UtteranceRecord>;
  scope: ModuleScope;
  targets: ModulesByProgram;
}

/** A new `view` ends a search. */
type Props = { view: ModuleView; source?: never } | { view?: never; source: SearchSource };

/**
 * Rows at positions 0, 1 and 2 are marked eager; the rest are not.
 */
const EAGER_ROWS = 3;
const NO_SEARCH = { typed: '', sent: '' };

/** The bot's lines by class: those of a module, or those that say a text. */
export function UtteranceManager({ view, source = '' }: Props): ReactNode {
  const gateway = useGateway();
  const user = useSessionUser();
  const { mayChange } = useEditions();
  // `typed` is what the field holds, `sent` what was last submitted. They differ while the user is
  // still typing.
  const [search, setSearch] = useState({ ...NO_SEARCH, view });
  // Holds the raw choice. What applies is worked out below on each render, so a filter on the
  // current module survives a change of view.
  const [chosenFilters, setFilters] = useState<LineFilters>({});
  const [extraClasses, setExtraClasses] = useState<string[]>([]);
  const [replicated, setReplicated] = useState<string>();
  const editor = useOpened<LineRef>();

  // Text from an earlier view is ignored during the render itself, so no effect is needed to reset
  // it and no frame shows old hits under the new view.
  const { typed, sent } = search.view === view ? search : NO_SEARCH;
  // A submitted text wins. Otherwise a view gives undefined, meaning no search, and without a view
  // the opener's source is used, which may be an empty string.
  const searched = sent || (view ? undefined : source);
  // Tests for undefined and not for emptiness: an empty source without a view still counts as a
  // search, one that has no query and so finds nothing.
  const isSearch = searched !== undefined;
  const lines = useLines(isSearch ? searchQuery(gateway, searched) : view?.query, isSearch);
  const groups = useMemo(() => {
    // For plain words the query returns every line, and `hitsOf` narrows them here. A user without
    // one of the roles in `seesHits` gets an empty result. Edition filtering applies to views, not
    // to hits.
    if (searched !== undefined) return byClass(seesHits(user) ? hitsOf(lines.data, searched) : []);
    return byClass(
      lines.data.filter((line) => isOfEditions(line, user.programs)),
      UTTERANCE_CLASSES,
    );
  }, [lines.data, searched, user]);

  // Without a view there is no query, so search dialogs show no class notes. Records without a
  // class name are dropped, since they could match no row.
  const classRecords = useQuery(view && gateway.agentUtterClasses()).data.filter(
    (record) => record.utterance_class && isOfEditions(record, user.programs),
  );
  // Applied to each row's lines but not to the count in its heading, which gives the size of the
  // class before filtering.
  const filters = withinScope(chosenFilters, view?.scope);
  const row = { mayCopy: mayChange, onEdit: editor.show };

  // The result is hidden whenever the trimmed field differs from the submitted text. After a
  // search for "energy", typing "energy l" hides the hits, and deleting back to "energy" shows
  // them again without a new query. Emptying the field also clears `sent`, so the two match and
  // the opener's lines return.
  return (
    <>
      <SearchRow
        typed={typed}
        onType={(text) => setSearch({ typed: text, sent: text.trim() && sent, view })}
        onSearch={() => setSearch({ typed, sent: typed.trim(), view })}
      />
      {view && (
        <FilterSection
          scope={view.scope}
          shownClasses={tabValues(groups.keys(), extraClasses)}
          knownClasses={classRecords.map((record) => record.utterance_class)}
          filters={filters}
          onFilters={setFilters}
          onExtraClass={(name) => setExtraClasses([...new Set([...extraClasses, name])])}
        />
      )}
      {extraClasses.map((name) => (
        <ExtraClass key={name} {...row} utteranceClass={name} filters={filters} />
      ))}
      <Box hidden={typed.trim() !== sent}>
        <Loaded live={lines} what="The lines" loading={<StaffLoading />}>
          {groups.size === 0 && <NoRows>No line says this.</NoRows>}
          {[...groups].map(([name, members], position) => (
            <ClassRow
              key={name}
              {...row}
              utteranceClass={name}
              heading={`${classTitle(name)} : ${members.length} sample(s)`}
              lines={members.filter((line) => passes(line, filters))}
              notes={classRecords.find((record) => record.utterance_class === name)}
              isEager={position < EAGER_ROWS}
              onReplicate={view && members.length > 0 ? () => setReplicated(name) : undefined}
            />
          ))}
        </Loaded>
      </Box>
      {view && replicated && (
        <ReplicateDialog
          utteranceClass={replicated}
          lines={groups.get(replicated) ?? []}
          module={view.scope.module}
          targets={view.targets}
          onClose={() => setReplicated(undefined)}
        />
      )}
      {editor.subject && (
        <UtteranceEditDialog
          {...editor.dialog}
          lineRef={editor.subject}
          classes={[...groups.keys()]}
          scope={view?.scope}
        />
      )}
    </>
  );
}

/** A filter on "this module" or "this program" follows the choice of another. */
function withinScope(
  { leadership, category, ...others }: LineFilters,
  scope: ModuleScope | undefined,
): LineFilters {
  // An unset filter and "default" stay as chosen; any other value is replaced by the current one.
  // A filter set on m1 becomes m2 once the scope is m2. Without a scope it becomes undefined and
  // lets all lines through.
  const following = (chosen: string | undefined, current: string | undefined) =>
    chosen && chosen !== 'default' ? current : chosen;
  return {
    ...others,
    leadership: following(leadership, scope?.module),
    category: following(category, scope?.program),
  };
}

/** An emptied field leads back to what the opener shows. */
function SearchRow(props: { typed: string; onType(text: string): void; onSearch(): void }) {
  function submit(event: SyntheticEvent) {
    // Keeps the browser from submitting the form itself, which would load the page anew and lose
    // the state.
    event.preventDefault();
    props.onSearch();
  }

  return (
    <Box component="form" role="search" onSubmit={submit} sx={{ display: 'flex', gap: 1, marginBlock: 2 }}>
      <TextField
        size="small"
        label="Search"
        placeholder="Enter text"
        value={props.typed}
        onChange={({ target }) => props.onType(target.value)}
        sx={{ flex: '0 1 420px' }}
      />
      <Button type="submit">Search</Button>
    </Box>
  );
}

/**
 * The props that the manager shares between its own rows and the extra ones. Extra rows get no
 * notes and no replicate action.
 */
type ExtraProps = Pick<ComponentProps<typeof ClassRow>, 'utteranceClass' | 'mayCopy' | 'onEdit'>;

/** All lines of one class, whatever their module. */
function ExtraClass({ filters, ...row }: ExtraProps & { filters: LineFilters }) {
  const { programs } = useSessionUser();
  const name = row.utteranceClass;
  // Each extra class has a query of its own, independent of the view, and is therefore loaded and
  // reported on separately.
  const lines = useLines(useGateway().agentUtters(name));
  // The key function gives the same name for every line, so the group is looked up under that
  // name. With no lines the lookup may find nothing, and the row is then empty.
  const members =
    byClass(
      lines.data.filter((line) => isOfEditions(line, programs)),
      [],
      () => name,
    ).get(name) ?? [];
  return (
    <Loaded live={lines} what="The lines" loading={<LoadingProgress loadingText="Loading" />}>
      <ClassRow
        {...row}
        heading={`${name} : ${members.length} items`}
        lines={members.filter((line) => passes(line, filters))}
      />
    </Loaded>
  );
}
