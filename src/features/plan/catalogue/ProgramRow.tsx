/*
 * Shows programs, and modules if there are some, as equal picture cards in a carousel. Both kinds
 * share the few fields that a card needs, so one card serves them, and they differ only in the
 * callback that a tap reaches.
 */
import ChevronRightIcon from '@mui/icons-material/ChevronRight';
import Typography from '@mui/material/Typography';
import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { isAddress } from '@/core/data/storedText';
import { Carousel } from '@/core/widgets/carousel/Carousel';
import { PictureTile } from '../tiles/PictureTile';

interface Props {
  heading: string;
  programs: ProgramEntry[];
  onProgram(program: ProgramEntry): void;
  /** Modules that are offered like programs, after them. */
  modules?: ModuleEntry[];
  /**
   * Needed along with modules, as a tap on their cards does nothing without it.
   */
  onModule?(module: ModuleEntry): void;
}

const THREE_IN_A_DIALOG = '284px';

/** A heading over cards to swipe through. */
export function ProgramRow({ heading, programs, onProgram, modules = [], onModule }: Props) {
  return (
    <div>
      <Typography variant="h6" component="h3" sx={{ marginBottom: 1.25 }}>
        {heading}
      </Typography>
      <Carousel label={heading} phoneWidth="70vw" desktopWidth={THREE_IN_A_DIALOG}>
        {programs.map((program) => (
          <Card key={program.cid} entry={program} onClick={() => onProgram(program)} />
        ))}
        {modules.map((module) => (
          <Card key={module.qid} entry={module} onClick={() => onModule?.(module)} />
        ))}
      </Carousel>
    </div>
  );
}

/**
 * Modules are passed as entries too, so ModuleEntry has to offer these fields as well.
 */
type Entry = Pick<
  ProgramEntry,
  'text' | 'explanationShort' | 'backgroundColor' | 'url' | 'coach_url' | 'coach_name'
>;

/**
 * The first of the two pictures that is an address wins, so the coach's picture stands in for a
 * missing url. The coach's name likewise goes before the short explanation.
 */
function Card({ entry, onClick }: { entry: Entry; onClick(): void }) {
  return (
    <PictureTile
      title={entry.text}
      subtitle={entry.coach_name || entry.explanationShort}
      color={entry.backgroundColor}
      picture={[entry.url, entry.coach_url].find(isAddress)}
      icon={<ChevronRightIcon />}
      height="max(20vh, 180px)"
      onClick={onClick}
    />
  );
}
