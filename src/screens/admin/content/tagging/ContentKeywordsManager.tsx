import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import { useState } from 'react';
import type { ContentRecord } from '@/core/data/records/content';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';

const KeywordsDialog = lazyDialog(() => import('./KeywordsDialog'), 'KeywordsDialog');
const QuestionPoolDialog = lazyDialog(() => import('./QuestionPoolDialog'), 'QuestionPoolDialog');

interface Props {
  id: string;
  item: ContentRecord;
  /** Offered as questions after the tagger's. One of the conclusions explains a new question. */
  explanations?: string[];
  actions?: string[];
}

/** An item's key words and its question pool. A host turns to another item by `key`. */
export function ContentKeywordsManager({ id, item, explanations, actions }: Props) {
  const [shown, setShown] = useState<'keywords' | 'questions'>();
  const dialog = (name: typeof shown) => ({
    id,
    item,
    open: shown === name,
    onClose: () => setShown(undefined),
  });
  return (
    <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1, marginBlock: 1.5 }}>
      <Button onClick={() => setShown('keywords')}>Manage Keywords</Button>
      <Button onClick={() => setShown('questions')}>Manage Questions</Button>
      <KeywordsDialog {...dialog('keywords')} />
      <QuestionPoolDialog {...dialog('questions')} explanations={explanations} actions={actions} />
    </Box>
  );
}
