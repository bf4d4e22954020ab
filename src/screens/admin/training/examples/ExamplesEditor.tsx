import EditIcon from '@mui/icons-material/EditOutlined';
import ViewIcon from '@mui/icons-material/VisibilityOutlined';
import IconButton from '@mui/material/IconButton';
import { type ReactNode, useEffect, useState } from 'react';
import { isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { whenIdle } from '@/core/platform/whenIdle';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { Bullets, ValueRow } from '@/features/editors/frame/ValueRow';
import { CheckStatus } from '../checks/CheckStatus';
import { createResultStore } from '../checks/resultStore';
import { useListCheck } from '../checks/useListCheck';
import { type ExampleList, NO_MOVE } from './ExampleList';

const ExamplesDialog = lazyComponent(() => import('./ExamplesDialog'), 'ExamplesDialog');

interface Props extends ExampleList {
  title: string;
  /** The card shows the first four entries. */
  showShort?: boolean;
  /** An open dialog stays, also when its last entry has gone. */
  hideWhenEmpty?: boolean;
}

const SHORT_LIST = 4;
const NO_ENTRIES: string[] = [];

/**
 * A card for one list of sentences. Opening it starts a check against the parser, which goes on until the card goes.
 * A host that turns to another record does so by `key`.
 */
export function ExamplesEditor({ title, showShort, hideWhenEmpty, ...list }: Props): ReactNode {
  const mayWrite = isStaff(useSessionUser());
  const entries = Array.isArray(list.entries) ? list.entries : NO_ENTRIES;
  const [ownResults] = useState(createResultStore);
  const results = list.results ?? ownResults;
  const check = useListCheck({
    ...(mayWrite && list.reports),
    entries,
    intent: list.intent?.intent,
    results,
  });
  const [isOpen, setIsOpen] = useState(false);
  const [move, setMove] = useState(NO_MOVE);
  // A press would otherwise show nothing until the code has come.
  useEffect(() => void whenIdle().then(ExamplesDialog.preload), []);

  function open() {
    setIsOpen(true);
    void check.start();
  }

  const Icon = mayWrite ? EditIcon : ViewIcon;
  const isCut = showShort && entries.length > SHORT_LIST;
  return (
    <>
      {(entries.length > 0 || !hideWhenEmpty) && (
        <SettingsCard
          title={title}
          isCompact
          action={
            <IconButton aria-label={`${mayWrite ? 'Edit/Change' : 'View'} ${title}`} onClick={open}>
              <Icon fontSize="small" />
            </IconButton>
          }
        >
          <ValueRow label={`${list.field} (${entries.length})`}>
            {entries === list.entries && (
              <Bullets entries={isCut ? [...entries.slice(0, SHORT_LIST), '... more'] : entries} />
            )}
          </ValueRow>
          {!isOpen && <CheckStatus state={check.state} />}
        </SettingsCard>
      )}
      {isOpen && (
        <ExamplesDialog
          list={{ ...list, entries, results }}
          mayWrite={mayWrite}
          check={check.state}
          move={move}
          setMove={setMove}
          onClose={() => setIsOpen(false)}
        />
      )}
    </>
  );
}
