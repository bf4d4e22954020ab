/*
 * Renders a program's header, its module cards, its extended text and its coach page from the same
 * parts as the plan's catalogue. The only state is which module is unfolded; choosing a module
 * does nothing.
 */
import Stack from '@mui/material/Stack';
import { useState } from 'react';
import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { isAddress } from '@/core/data/storedText';
import { SafeHtml } from '@/core/widgets/text/SafeHtml';
import { CoachPage } from '@/features/plan/catalogue/CoachPage';
import { ModuleCard } from '@/features/plan/catalogue/ModuleCard';
import { ProgramHeader } from '@/features/plan/catalogue/ProgramHeader';

/** A program as people see it, with nothing to choose. */
export function ProgramPreview({ program, modules }: { program: ProgramEntry; modules: ModuleEntry[] }) {
  // Holds one `qid`, so unfolding a module folds the one before it.
  const [expanded, setExpanded] = useState<string>();
  // `rest` is the program without its descriptive texts; the coach page gets it while the program
  // is not yet described.
  const {
    explanationShort,
    definition,
    requirements,
    extraText,
    coach_title,
    coach_text,
    coach_contact,
    ...rest
  } = program;
  // Only `undefined` counts as missing: an emptied text, "", still leaves the program described.
  const isDescribed = explanationShort !== undefined && definition !== undefined;

  // Requirements reach the header only if there is exactly one; two or none become an empty list.
  return (
    <Stack component="section" aria-label="Program preview" spacing={2} sx={{ paddingTop: 2 }}>
      {isDescribed && (
        <ProgramHeader
          program={{
            ...program,
            url: program.coach_name ? program.url : undefined,
            requirements: requirements?.length === 1 ? requirements : [],
          }}
        />
      )}
      {modules.map((module) => (
        <ModuleCard
          key={module.qid}
          module={module}
          withPicture={isAddress(module.url)}
          isMain={false}
          isExpanded={module.qid === expanded}
          completion={0}
          onUnfold={() => setExpanded(module.qid)}
          onChoose={() => {}}
        />
      ))}
      {extraText && <SafeHtml html={extraText} />}
      <CoachPage program={isDescribed ? program : rest} />
    </Stack>
  );
}
