/*
 * Folds a module's rating and its history into an accordion whose content is mounted at the first
 * toggle. Both parts sit behind dynamic imports and receive the same subject, built from the
 * module.
 */
import ExpandMoreIcon from '@mui/icons-material/ExpandMore';
import TimelineIcon from '@mui/icons-material/TimelineRounded';
import Accordion from '@mui/material/Accordion';
import AccordionDetails from '@mui/material/AccordionDetails';
import AccordionSummary from '@mui/material/AccordionSummary';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { lazyComponent } from '@/core/widgets/lazyComponent';

const SubjectRating = lazyComponent(() => import('@/features/goals/rating/SubjectRating'), 'SubjectRating');
const SubjectTimeline = lazyComponent(
  () => import('@/features/goals/timeline/SubjectTimeline'),
  'SubjectTimeline',
);

/** "Timeline and Comments": how satisfied the person is with a module, and has been. Key it by the module. */
export function ModuleTimeline({ module }: { module: ModuleEntry }) {
  // Turns true on the first change and is not set back, so both parts stay mounted when the
  // accordion folds again. A new key from the parent starts it at false for another module.
  const [wasOpened, setWasOpened] = useState(false);
  // Both parts find the module by `key`. An empty short explanation falls back to the module's
  // text just as a missing one does, because `||` skips both.
  const subject = {
    key: module.value,
    text: module.explanationShort || module.text,
    question: 'How satisfied are you currently with:',
  };
  return (
    <Accordion onChange={() => setWasOpened(true)} sx={{ backgroundColor: 'backPaper', color: 'paperText' }}>
      <AccordionSummary expandIcon={<ExpandMoreIcon sx={{ color: 'mutedText' }} />}>
        <TimelineIcon sx={{ marginRight: 1, color: 'accentText' }} />
        <Typography component="span">Timeline and Comments</Typography>
      </AccordionSummary>
      {wasOpened && (
        <AccordionDetails sx={{ padding: 0, '& .MuiCard-root': { boxShadow: 'none' } }}>
          <SubjectRating subject={subject} />
          <SubjectTimeline subject={subject} />
        </AccordionDetails>
      )}
    </Accordion>
  );
}
