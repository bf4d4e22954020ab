import AppsIcon from '@mui/icons-material/Apps';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { useTopics } from './useTopics';

interface Props {
  /** Called at once, while the plan is still being written. `changed` is false for the main module. */
  onSubmit(changed: boolean, module: ModuleEntry): void;
  /** With it the row ends in "Other", except for coachees. */
  onOther?(): void;
}

/** The button form of `TopicsGoalsDialog`: a button for each module of the path, which makes it the main one. */
export function TopicButtons({ onSubmit, onOther }: Props) {
  const { topics, mayAdd, choose } = useTopics(useSessionUser());

  return (
    <Box
      role="group"
      aria-label="Topics"
      sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'end', gap: 1 }}
    >
      {topics.map((module) => (
        <Button
          key={module.value}
          variant="outlined"
          color="secondary"
          onClick={oncePerTap(() => onSubmit(choose(module), module))}
        >
          {module.text}
        </Button>
      ))}
      {onOther && mayAdd && (
        <Button
          variant="outlined"
          color="secondary"
          endIcon={<AppsIcon />}
          onClick={() => onOther()}
          sx={{ backgroundColor: 'action.hover' }}
        >
          Other
        </Button>
      )}
    </Box>
  );
}
