import ExpandIcon from '@mui/icons-material/ExpandMore';
import Accordion from '@mui/material/Accordion';
import AccordionDetails from '@mui/material/AccordionDetails';
import AccordionSummary from '@mui/material/AccordionSummary';
import { type ReactNode, useEffect, useId, useRef, useState } from 'react';
import { scrollBehavior } from '@/core/platform/screen/motion';

interface Props {
  icon?: ReactNode;
  label: ReactNode;
  /** The page was opened for this panel: it starts expanded and comes into view. */
  isWanted?: boolean;
  /** It stands open and cannot be folded. */
  isHeldOpen?: boolean;
  startsOpen?: boolean;
  onExpand?(): void;
  onFold?(): void;
  children: ReactNode;
}

/** Its content is created when it is first expanded, and then stays, with what was typed into it. */
export function Panel({ icon, label, isWanted = false, isHeldOpen = false, children, ...props }: Props) {
  const { startsOpen = isWanted, onExpand, onFold } = props;
  const frame = useRef<HTMLDivElement>(null);
  const id = useId();
  const [hasContent, setHasContent] = useState(startsOpen);
  const [isExpanded, setIsExpanded] = useState(startsOpen);

  useEffect(() => {
    if (!isWanted) return;
    // The layout first takes a new screen to its top.
    const request = requestAnimationFrame(() =>
      frame.current?.scrollIntoView({ behavior: scrollBehavior() }),
    );
    return () => cancelAnimationFrame(request);
  }, [isWanted]);

  return (
    <Accordion
      ref={frame}
      expanded={isExpanded || isHeldOpen}
      onChange={(_, expanded) => {
        setIsExpanded(expanded);
        setHasContent(true);
        if (!isHeldOpen) (expanded ? onExpand : onFold)?.();
      }}
      slotProps={{ heading: { component: 'h2' } }}
      sx={{ backgroundColor: 'backPaper', color: 'paperText' }}
    >
      <AccordionSummary
        id={id}
        aria-controls={`${id}-content`}
        expandIcon={!isHeldOpen && <ExpandIcon />}
        slotProps={{ content: { sx: { alignItems: 'center', gap: 1.5 } } }}
      >
        {icon}
        {label}
      </AccordionSummary>
      <AccordionDetails sx={{ padding: 0, '& > section': { boxShadow: 'none', border: 0 } }}>
        {(hasContent || isHeldOpen) && children}
      </AccordionDetails>
    </Accordion>
  );
}
