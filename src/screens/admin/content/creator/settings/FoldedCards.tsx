/*
 * Puts a table of settings cards into a labelled panel, with space above and below it and no inner
 * padding at the top, where the cards meet the panel's heading.
 */
import Box from '@mui/material/Box';
import type { ReactNode } from 'react';
import { Panel } from '@/core/widgets/settings/Panel';
import { EditorCards } from '@/features/editors/EditorCards';
import type { Cards } from './commonCards';

/** Cards that are seldom needed. */
export function FoldedCards({ label, icon, cards }: { label: string; icon?: ReactNode; cards: Cards }) {
  return (
    <Box sx={{ marginBlock: 1.5 }}>
      <Panel label={label} icon={icon}>
        <Box sx={{ padding: 2, paddingTop: 0 }}>
          <EditorCards cards={cards} />
        </Box>
      </Panel>
    </Box>
  );
}
