/*
 * Shows the lines of one class as a row of cards, with a heading, optional notes and controls to
 * move along. Cards are costly in long rows, so the carousel waits until the row comes near the
 * screen or is marked as eager, and even then only slides around the current position get a card.
 * Swiping and the controls both set the same position, which in turn decides which cards are
 * built. Editing and replicating are handed to the parent, while copying a line is done here.
 */
import BackIcon from '@mui/icons-material/ChevronLeft';
import ForwardIcon from '@mui/icons-material/ChevronRight';
import ReplicateIcon from '@mui/icons-material/CopyAll';
import StartIcon from '@mui/icons-material/FirstPage';
import EndIcon from '@mui/icons-material/LastPage';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import IconButton from '@mui/material/IconButton';
import type SvgIcon from '@mui/material/SvgIcon';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { UtteranceClassRecord } from '@/core/data/records/training';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useInView } from '@/core/platform/screen/useInView';
import { Carousel } from '@/core/widgets/carousel/Carousel';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { UTTERANCE_CLASS_INFO } from '@/features/conversation/vocabulary/utteranceClasses';
import { useDeed } from '@/screens/admin/frames/record/useDeed';
import { CARD_SIZE, LineCard } from '../cards/LineCard';
import { lineMarker } from '../cards/markers';
import type { Line, LineRef } from '../Line';
import { duplicateLine } from '../lineWrites';

interface Props {
  utteranceClass: string;
  heading: string;
  /** Those that pass the filters. */
  lines: Line[];
  notes?: UtteranceClassRecord;
  /** Its cards are built before it is known to be on screen. */
  isEager?: boolean;
  /**
   * Decides for each line whether its card offers the "+ 1" button.
   */
  mayCopy(line: Line): boolean;
  onEdit(ref: LineRef): void;
  onReplicate?(): void;
}

/**
 * The width of a slide is the card and a gap of 10. `lastBuilt` divides the window by the same
 * number, so the two must change together.
 */
const SLIDE_SIZE = CARD_SIZE + 10;
const SLIDE_WIDTH = `${SLIDE_SIZE}px`;
/** Of a long row only the cards in sight are built, and once it is on screen so many more on each side. */
const BUILT_AROUND = 6;

/** The lines of one class, as cards to swipe through. */
export function ClassRow({
  utteranceClass,
  heading,
  lines,
  notes,
  isEager,
  mayCopy,
  onEdit,
  onReplicate,
}: Props) {
  const gateway = useGateway();
  const user = useSessionUser();
  // Stays true once the row has come within 200 of the screen, so cards are not torn down when it
  // scrolls away.
  const { ref, inView } = useInView({ once: true, margin: 200 });
  // Undefined until somebody moves the row. `PositionControls` treats that differently from a
  // position of 0.
  const [moved, setMoved] = useState<number>();
  const { run, statusLine } = useDeed();
  // A filter can shorten the row after it was moved: with `moved` at 7 and three lines left, the
  // position is 2. With no lines the inner value is -1, which the outer limit raises to 0.
  const position = Math.max(0, Math.min(moved ?? 0, lines.length - 1));
  const isBuilt = isEager || inView;
  // The last index that gets a card. At position 2, in a window with room for 4 slides, it is 6
  // for an eager row not yet in view and 12 once it is.
  const lastBuilt = position + window.innerWidth / SLIDE_SIZE + (inView ? BUILT_AROUND : 0);
  const tooltip = [utteranceClass, UTTERANCE_CLASS_INFO[utteranceClass]?.description]
    .filter(Boolean)
    .join(': ');

  // The path of the line is passed to `run` as the key of the deed, which tells the copying of one
  // card from that of another. The copy goes to the same class, into a free slot or under a new
  // id.
  const card = (line: Line) => (
    <LineCard line={line} marker={lineMarker(line)}>
      <Button size="small" onClick={() => onEdit(line.ref)}>
        Edit
      </Button>
      {mayCopy(line) && (
        <Button
          size="small"
          variant="outlined"
          onClick={oncePerTap(() => run(() => duplicateLine(gateway, user, line), line.ref.path))}
        >
          + 1
        </Button>
      )}
    </LineCard>
  );

  // Slides out of reach stay in the carousel as empty elements, so that an index still means the
  // same line. The box has its minimum height before any card is built, which keeps the rows below
  // from jumping.
  return (
    <Box
      ref={ref}
      component="section"
      aria-label={utteranceClass}
      sx={{ paddingBlock: 1, borderTop: 1, borderColor: 'hairline' }}
    >
      <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', columnGap: 1 }}>
        {onReplicate && (
          <IconButton size="small" title={tooltip} aria-label={`Replicate ${tooltip}`} onClick={onReplicate}>
            <ReplicateIcon fontSize="small" />
          </IconButton>
        )}
        <Typography component="h3" sx={{ flex: '1 1 200px', fontWeight: 700 }}>
          {heading}
        </Typography>
        {isBuilt && lines.length > 0 && (
          <PositionControls count={lines.length} position={moved} onMove={setMoved} />
        )}
      </Box>
      {notes && <ClassNotes {...notes} />}
      {lines.length === 0 ? (
        <Typography variant="body2" color="textSecondary">
          No utterances
        </Typography>
      ) : (
        <Box sx={{ minHeight: CARD_SIZE + 10, marginTop: 1 }}>
          {isBuilt && (
            <Carousel
              label={heading}
              phoneWidth={SLIDE_WIDTH}
              desktopWidth={SLIDE_WIDTH}
              hideDots
              index={position}
              onIndexChange={setMoved}
            >
              {lines.map((line, index) => (
                <div key={line.ref.path} style={{ height: '100%' }}>
                  {index >= position - BUILT_AROUND && index <= lastBuilt && card(line)}
                </div>
              ))}
            </Carousel>
          )}
        </Box>
      )}
      {statusLine}
    </Box>
  );
}

function ClassNotes({ definition, do: must, donot }: UtteranceClassRecord) {
  // Missing parts and empty lists give a falsy entry and are filtered out. The others are joined
  // by line breaks, which show only because of `pre-line`.
  const notes = [
    definition && `"${definition}"`,
    must?.length && `Must: ${must.join(', ')}`,
    donot?.length && `Cannot: ${donot.join(', ')}`,
  ];
  return (
    <Typography variant="body2" color="textSecondary" sx={{ whiteSpace: 'pre-line' }}>
      {notes.filter(Boolean).join('\n')}
    </Typography>
  );
}

/**
 * Four fixed places: start, back, forward and end. The row shows several cards at once, so the end
 * is taken to be three before the count.
 */
function PositionControls(props: {
  count: number;
  position: number | undefined;
  onMove(position: number): void;
}) {
  const { count, position = 0, onMove } = props;
  // A row not yet moved offers the step forward as soon as it has two lines. After that it stops
  // at the end position: of 5 lines, position 1 still goes on (2 > 1) and position 2 does not.
  const goesOn = props.position === undefined ? count > 1 : count - 3 > position;
  const control = (name: string, Icon: typeof SvgIcon, to: number) => (
    <IconButton size="small" title={name} aria-label={name} onClick={() => onMove(to)}>
      <Icon fontSize="small" />
    </IconButton>
  );
  // Fills the place of a control that does not apply. Without a filler the remaining buttons would
  // slide into other columns of the grid.
  const none = <span aria-hidden> X </span>;
  return (
    <Box
      sx={{
        display: 'grid',
        gridTemplateColumns: 'repeat(4, 32px)',
        placeItems: 'center',
        color: 'action.disabled',
        fontSize: 12,
      }}
    >
      {count > 4 && position >= 4 ? control('To the start', StartIcon, 1) : none}
      {position >= 1 ? control('One back', BackIcon, position - 1) : none}
      {goesOn ? control('One forward', ForwardIcon, position + 1) : <span />}
      {count > 4 ? control('To the end', EndIcon, count - 3) : none}
    </Box>
  );
}
