/*
 * Lets the author reach a topic by clicking through a tree of words, level by level. The path of
 * clicked words is the only state: the button rows and the topics on offer are both derived from
 * it on each render. Choosing a topic hands its key to the caller and closes the dialog.
 */
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { Fragment, useState } from 'react';
import type { Live } from '@/core/data/live/useLive';
import { capitalised } from '@/core/data/storedText';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { Loaded } from '@/core/widgets/status/Loaded';
import type { IntentTree, indicatorIntents } from '@/features/conversation/vocabulary/indicatorIntents';
import { StaffLoading } from '@/screens/admin/frames/list/StaffPage';
import { ButtonBar } from '../ButtonBar';
import { Choice } from './Block';
import { TREE_CLASS, topicLabel } from './topicChoices';

/**
 * The dialog reads `tree` before `Loaded` looks at `load`, so a map has to be there, if only an
 * empty one, while the topics are still loading.
 */
export type Indicators = ReturnType<typeof indicatorIntents> & { load: Live<unknown> };

interface Props {
  open: boolean;
  onClose(): void;
  text: string;
  indicators: Indicators;
  chosen: string | undefined;
  onChoose(key: string): void;
}

/** For a topic that the parser has not thought of. */
export function TopicTreeDialog({ open, onClose, text, indicators, chosen, onChoose }: Props) {
  const [path, setPath] = useState<string[]>([]);
  const levels: IntentTree[] = [indicators.tree];
  // Level 0 is the root, and each word of the path adds the level below it: two words give three
  // levels. A leaf or an unknown word adds an empty map. Below that come only empty ones, so the
  // filter further down cuts at the end and an index still equals its depth.
  for (const word of path) levels.push(levels.at(-1)?.get(word) ?? new Map());
  // Each beginning of the path is a candidate, so a broad topic can be chosen too. The path
  // `sleep`, `quality` gives `inform_indicator_sleep` and `inform_indicator_sleep_quality`.
  const candidates = path.map((_, depth) => `inform_indicator_${path.slice(0, depth + 1).join('_')}`);

  // A click on a level drops the words below it: with the path a, b, c, a click on x in the second
  // row gives a, x. A click on the word already selected changes nothing, which keeps the deeper
  // rows.
  return (
    <SideDialog open={open} onClose={onClose} title="Select Intent">
      <Typography>Search: {text || 'n/a'}</Typography>
      <Typography sx={{ marginBlock: 1, fontWeight: 700 }}>
        Click through the Topic-Tree to find a Topic:{' '}
      </Typography>
      <Loaded live={indicators.load} what="The topics" loading={<StaffLoading />}>
        {levels
          .filter((level) => level.size > 0)
          .map((level, depth) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a level is its depth
            <Fragment key={depth}>
              <Typography color="textSecondary">Topic Level {depth + 1}</Typography>
              <ButtonBar>
                {[...level.keys()].map((word) => (
                  <Button
                    key={word}
                    size="small"
                    color="secondary"
                    variant={path[depth] === word ? 'contained' : 'outlined'}
                    aria-pressed={path[depth] === word}
                    onClick={() => path[depth] === word || setPath([...path.slice(0, depth), word])}
                  >
                    {capitalised(word)}
                  </Button>
                ))}
              </ButtonBar>
            </Fragment>
          ))}
        {path.length > 0 && (
          <Typography sx={{ marginBlock: 1, fontWeight: 700 }}>Select most relevant Topic: </Typography>
        )}
        {candidates.map((name) => (
          <Choice
            key={name}
            label={topicLabel(name)}
            note={indicators.byName.get(name)?.exampleResponse}
            isChosen={chosen === `${TREE_CLASS}/${name}`}
            onChoose={() => {
              // The key must be built just as in `isChosen` above. `TopicBlock` knows a topic from
              // the tree by the `TREE_CLASS` in it.
              onChoose(`${TREE_CLASS}/${name}`);
              onClose();
            }}
          />
        ))}
      </Loaded>
    </SideDialog>
  );
}
