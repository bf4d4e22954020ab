/*
 * Lists the modules of a program as cards and adds to each what depends on the person: whether it
 * is the main module, and how far it is completed. Which card is unfolded or featured is decided
 * by the caller, as no state is held here.
 */
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { findByValue } from '@/core/data/catalogue/lookups';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import type { Person } from '@/core/data/records/user';
import { isAddress } from '@/core/data/storedText';
import { moduleCompletion } from '@/features/xp/completion';
import { useEngagements } from '@/features/xp/useEngagements';
import { ModuleCard } from './ModuleCard';

interface Props {
  user: Person;
  modules: ModuleEntry[];
  /**
   * Drawn as a plain row even if it has a picture. It is compared by identity, so it has to be the
   * very object that stands in modules.
   */
  featured: ModuleEntry | undefined;
  expanded: ModuleEntry | undefined;
  onUnfold(module: ModuleEntry): void;
  onChoose(module: ModuleEntry): void;
}

export function ModuleList({ user, modules, featured, expanded, onUnfold, onChoose }: Props) {
  const engagements = useEngagements(user.uid);
  // Cards are compared with the catalogue entry found for the stored value. If none is found, no
  // card is marked as active.
  const main = findByValue(useCatalogue().leadershipQualities, user.currentLeadershipQuality);

  return (
    <Stack component="section" aria-label="Modules" spacing={1.25}>
      <Typography variant="h6" component="h3">
        Choose a Module:
      </Typography>
      {modules.map((module) => (
        <ModuleCard
          key={module.qid}
          module={module}
          withPicture={module !== featured && isAddress(module.url)}
          isMain={module.value === main?.value}
          isExpanded={module.value === expanded?.value}
          completion={moduleCompletion(engagements, module.value)}
          onUnfold={() => onUnfold(module)}
          onChoose={() => onChoose(module)}
        />
      ))}
      {modules.length === 0 && (
        <Typography color="textSecondary">This program has no modules yet.</Typography>
      )}
    </Stack>
  );
}
