/*
 * Lets staff pick a module from tabs of categories and shows the bot's lines for it. The modules
 * are read once, cut to the user's editions and grouped; the same groups feed the tabs, the table,
 * the manager's scope and the targets for replication. Choosing a module or changing tab goes
 * through `show`, which builds a fresh view with its query. Until a module is chosen there is no
 * view, and a hint stands in the manager's place.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Switch from '@mui/material/Switch';
import Table from '@mui/material/Table';
import TableBody from '@mui/material/TableBody';
import TableCell from '@mui/material/TableCell';
import TableContainer from '@mui/material/TableContainer';
import TableHead from '@mui/material/TableHead';
import TableRow from '@mui/material/TableRow';
import { useState } from 'react';
import { readEntry } from '@/core/data/catalogue/readEntries';
import { orderBy, query } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import { useQueryOnce } from '@/core/data/live/useQueryOnce';
import type { ModuleRecord } from '@/core/data/records/catalogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { Loaded } from '@/core/widgets/status/Loaded';
import { groupRows, isOfEditions, NO_GROUP, tabName } from '@/screens/admin/frames/list/groupRows';
import { NoRows, StaffLoading, StaffPage } from '@/screens/admin/frames/list/StaffPage';
import { StaffTabs } from '@/screens/admin/frames/list/StaffTabs';
import { linesNaming, moduleForms } from '../lineQueries';
import { useEditions } from '../useEditions';
import { type ModuleView, UtteranceManager } from './UtteranceManager';

type Module = Pick<ModuleRecord, 'value'> & Partial<ModuleRecord>;

/** Stands for the lines that serve every module. */
const ANY_MODULE: Module = {
  value: 'default',
  program: 'default',
  category: 'default',
  explanationShort: 'default',
};

export function UtteranceAdminScreen() {
  const gateway = useGateway();
  const { programs } = useSessionUser();
  // The order by text matters beyond display: the tab shown first is taken from the last record of
  // this list.
  const records = useQueryOnce(query(gateway.leadershipQualities(), orderBy('text')));
  const modules = records.data.map(readEntry).filter((module) => isOfEditions(module, programs));
  const groups = groupRows<Module>([ANY_MODULE, ...modules], ({ category }) => category);

  // The manager joins these listeners. Begun with it, they would hold up the module's lines.
  useEditions();
  useQuery(gateway.agentUtterClasses());

  // Stays undefined until the user picks a tab, so that the fallback below can follow the records
  // once they arrive.
  const [chosenTab, setTab] = useState<string>();
  const [view, setView] = useState<ModuleView>();
  // Without a choice, the category of the last module by text decides. With modules A, B and C in
  // that order, the tab of C opens. While there are no modules the tab is undefined and no table
  // is drawn.
  const tab = chosenTab ?? (modules.length > 0 ? tabName(modules.at(-1)?.category) : undefined);

  // Builds the view in one of two ways: by module, it asks for lines filed under any form of the
  // module or under "default"; by program, for those filed under the tab's category or "default".
  function show(name: string, module: string, by: 'module' | 'program') {
    // The tab for modules without a category has a name for display, which must not reach the
    // query as a category. It becomes undefined here, and the query by program then asks for
    // "default" alone.
    const program = name === NO_GROUP ? undefined : name;
    // A new object each time, even for the same module. The manager compares views by identity, so
    // choosing the same module again also ends a running search.
    setView({
      query:
        by === 'module'
          ? linesNaming(gateway, 'leadership', [...moduleForms(module), 'default'])
          : linesNaming(gateway, 'category', [program ?? 'default', 'default']),
      scope: { module, program, modules: groups.get(name) ?? [] },
      targets: groups,
    });
  }

  function changeTab(name: string) {
    setTab(name);
    // Before the first choice of a module a tab change only swaps the table. Afterwards it reloads
    // the lines by program and keeps the module: with m1 chosen, going to tab B asks for the lines
    // of B, while the scope holds m1 and B.
    if (view) show(name, view.scope.module, 'program');
  }

  return (
    <StaffPage title="Utterances">
      <Loaded live={records} what="The modules" loading={<StaffLoading />}>
        <StaffTabs groups={groups} shown={tab} onShow={changeTab} />
        {tab && (
          <ModuleTable
            modules={groups.get(tab) ?? []}
            chosen={view?.scope.module}
            onChoose={(module) => show(tab, module, 'module')}
          />
        )}
        {view ? (
          <UtteranceManager view={view} />
        ) : (
          <NoRows>Choose a module by its "Edit" to see what the bot says in it.</NoRows>
        )}
      </Loaded>
    </StaffPage>
  );
}

/**
 * Lists a tab's modules; both the first cell and the "Edit" button choose one. The switch only
 * displays the state: it is disabled and takes no pointer events, so a click on it lands on the
 * cell. The chosen row is found by `value` alone, and its `aria-current` also drives the
 * highlight.
 */
function ModuleTable(props: {
  modules: Module[];
  chosen: string | undefined;
  onChoose(module: string): void;
}) {
  return (
    <TableContainer sx={{ backgroundColor: 'backPaper' }}>
      <Table size="small" aria-label="Modules" sx={{ '& td, & th': { paddingInline: { xs: 0.5, sm: 2 } } }}>
        <TableHead>
          <TableRow>
            <TableCell>Active</TableCell>
            <TableCell>Text</TableCell>
            <TableCell colSpan={2}>Program</TableCell>
            <TableCell align="right">Edit</TableCell>
          </TableRow>
        </TableHead>
        <TableBody>
          {props.modules.map(({ value, active, program, explanationShort }) => (
            <TableRow
              key={`${program} ${value}`}
              aria-current={value === props.chosen}
              sx={{ '&[aria-current=true] td': { bgcolor: 'action.selected', fontWeight: 700 } }}
            >
              <TableCell
                onClick={() => props.onChoose(value)}
                sx={{ cursor: 'pointer', '& *': { pointerEvents: 'none' } }}
              >
                {active === undefined ? (
                  '-'
                ) : (
                  <Switch
                    disabled
                    size="small"
                    checked={active}
                    sx={{ '& .MuiSwitch-thumb': { color: active ? 'successText' : 'mutedText' } }}
                    slotProps={{ input: { 'aria-label': 'Active' } }}
                  />
                )}
              </TableCell>
              <TableCell>{value}</TableCell>
              <TableCell>
                <b>Program:</b> {program}
              </TableCell>
              <TableCell>
                <Box sx={{ display: { xs: 'none', sm: 'block' } }}>{explanationShort}</Box>
              </TableCell>
              <TableCell align="right">
                <Button size="small" aria-label={`Edit ${value}`} onClick={() => props.onChoose(value)}>
                  Edit
                </Button>
              </TableCell>
            </TableRow>
          ))}
        </TableBody>
      </Table>
    </TableContainer>
  );
}
