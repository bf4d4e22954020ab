/*
 * Offers the catalogue's programs that belong to one of the person's editions. Choosing one sends
 * the outcome of `programOutcome` two ways, the change to the stored plan and the statement to the
 * diary, and then calls `onDone`. Skipping calls `onDone` alone, so plan and diary stay as they
 * are.
 */
import Button from '@mui/material/Button';
import type { ProgramEntry } from '@/core/data/catalogue/entries';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { shorten } from '@/core/widgets/text/shorten';
import { noteChoice } from '@/features/diary/noteChoice';
import { writePlan } from '@/features/plan/model/writePlan';
import { interestNote } from './diaryNotes';
import { ProgramOption } from './ProgramOption';
import { programOutcome } from './planChoices';
import { WithPrograms } from './WithPrograms';

const LONGEST_SUBTITLE = 24;

// Somebody invited to an edition looks for its program, which the catalogue shuffles in among the public ones.
const rank = ({ program }: ProgramEntry) => (program === PUBLIC_EDITION ? 1 : 0);

/** The programs of the person's editions. Choosing one makes it the plan. */
export function ProgramChoice({ onDone }: { onDone(): void }) {
  const gateway = useGateway();
  const user = useSessionUser();
  const { leadershipCategories, leadershipQualities } = useCatalogue();

  function choose(program: ProgramEntry) {
    // A program without modules still yields a change: it marks the onboarding as done but names
    // no modules or program.
    const { change, statement } = programOutcome(program, user, leadershipQualities);
    void writePlan(gateway, user, change);
    noteChoice(gateway, user, interestNote(statement));
    onDone();
  }

  // `filter` returns a new array, so `sort` leaves the catalogue's own list in its order. The sort
  // is stable: public A, #SEA B, public C have ranks 1, 0, 1 and come out as B, A, C.
  return (
    <>
      <WithPrograms>
        {leadershipCategories
          .filter(({ program }) => user.programs?.includes(program))
          .sort((a, b) => rank(a) - rank(b))
          .map((program) => (
            <ProgramOption
              key={program.cid}
              program={program}
              subtitle={shorten(program.explanationShort ?? '', LONGEST_SUBTITLE, LONGEST_SUBTITLE - 1)}
              clickText="Choose ›"
              onClick={() => choose(program)}
            />
          ))}
      </WithPrograms>
      <Button variant="outlined" onClick={() => onDone()} sx={{ alignSelf: 'end' }}>
        Skip
      </Button>
    </>
  );
}
