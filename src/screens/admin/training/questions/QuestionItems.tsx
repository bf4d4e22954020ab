/*
 * Shows the open list of one class. The lines handed in come first, followed by further ones of
 * the same class that a search for the filter text has found. Level and text then decide which of
 * them become cards. Creating a question and the deeds of the cards share one `run`, so their
 * outcomes appear in the same status line.
 */
import ParserIcon from '@mui/icons-material/PsychologyOutlined';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { isAdmin } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { Loaded } from '@/core/widgets/status/Loaded';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { optionsOf } from '@/features/editors/options';
import { NoRows } from '@/screens/admin/frames/list/StaffPage';
import { useDeed } from '@/screens/admin/frames/record/useDeed';
import { ButtonBar } from '../ButtonBar';
import { CHAT_LEVEL_TEXTS } from '../lines/editing/lineFields';
import { type Line, type LineRef, lineSays } from '../lines/Line';
import { useLines } from '../lines/useLines';
import type { Reanalysis } from '../lines/useReanalysis';
import { RadioRow } from '../RadioRow';
import { addTemplateQuestion } from './addTemplateQuestion';
import { QuestionCard } from './QuestionCard';
import { shownItems } from './questionLists';

/** What all class lists of a manager share. */
export interface ListSettings {
  intent?: string;
  mayFind: boolean;
  stage: string;
  text: string;
  level: string;
  onLevel(level: string): void;
  reanalysis: Reanalysis;
  /**
   * Left out where the person may not edit, and the cards then have no Edit button.
   */
  onEdit?(ref: LineRef): void;
}

interface Props extends ListSettings {
  /** Tells this list from those of other groups and sections. */
  path: string;
  utteranceClass: string;
  lines: Line[];
  /** With it questions can be created. */
  module?: { key: string; title: string };
}

const LEVELS = optionsOf({ default: 'All Items', ...CHAT_LEVEL_TEXTS, top6: 'Ranked Items' });

/** Six columns where they fit. */
const grid = {
  display: 'grid',
  gap: 1.5,
  gridTemplateColumns: 'repeat(auto-fill, minmax(max(165px, (100% - 61px) / 6), 1fr))',
  marginBlock: 1.5,
};

/** An expanded class list: its actions, its filter and its cards. */
export function QuestionItems({ path, utteranceClass, lines: listed, module, text, level, ...list }: Props) {
  const gateway = useGateway();
  const user = useSessionUser();
  const { run, busy, statusLine } = useDeed();
  const [sought, setSought] = useState('');
  // Until a search is started there is no query, and the result counts as ready and empty. The
  // `true` marks it as a search, so the progress bar stays until the server has answered.
  const wholeClass = useLines(sought ? gateway.agentUtters(utteranceClass) : undefined, true);

  const isFound = (line: Line) => lineSays(line, sought);
  const paths = new Set(listed.map(({ ref }) => ref.path));
  // Lines already listed are left out, as a path doubles as React key and must be unique. If a and
  // b are listed and a and c say the words, only c is added, giving a, b, c.
  const finds = wholeClass.data.filter((line) => isFound(line) && !paths.has(line.ref.path));
  // The count in the filter row and the analysis take all of these, including those that the
  // filters hide.
  const lines = [...listed, ...finds];
  // The last argument holds only while the filter still reads as it did when the search was
  // started. After searching 'sleep', typing 'sleep well' makes it false for every line until the
  // button is pressed again.
  const shown = shownItems(lines, level, text, (line) => sought === text && isFound(line));

  function create({ key, title }: NonNullable<typeof module>) {
    // Goes back to all items first, so that a chosen level cannot hide the new question. The text
    // filter stays as it is.
    list.onLevel('default');
    return run(() =>
      addTemplateQuestion(gateway, user, { utteranceClass, module: key, keyword: title, stage: list.stage }),
    );
  }

  return (
    <>
      <ButtonBar isAtEnd>
        {module && (
          <Button loading={busy} onClick={oncePerTap(() => create(module))}>
            Create question +
          </Button>
        )}
        {isAdmin(user) && (
          <Button endIcon={<ParserIcon />} onClick={oncePerTap(() => list.reanalysis.toggle(path, lines))}>
            Update&nbsp;A.I.
          </Button>
        )}
        {list.mayFind && text && <Button onClick={() => setSought(text)}>Find questions +</Button>}
      </ButtonBar>
      <Box sx={{ textAlign: 'right' }}>
        {statusLine}
        {list.reanalysis.statusLine(path)}
      </Box>
      <RadioRow label={`${lines.length} items`} options={LEVELS} value={level} onChange={list.onLevel} />
      <Box sx={grid}>
        {shown.map((line) => (
          <QuestionCard
            key={line.ref.path}
            line={line}
            intent={list.intent}
            run={run}
            onEdit={list.onEdit && (() => list.onEdit?.(line.ref))}
          />
        ))}
      </Box>
      <Loaded live={wholeClass} what="Further questions" loading={<LoadingProgress type="LinearProgress" />}>
        {shown.length === 0 && (
          <NoRows>
            {lines.length > 0 ? 'No question passes the filters.' : 'There is no question here yet.'}
          </NoRows>
        )}
      </Loaded>
    </>
  );
}
