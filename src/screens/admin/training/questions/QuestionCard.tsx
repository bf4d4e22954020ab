/*
 * Shows one question as a card, with an Edit button if the caller allows it and, for staff,
 * buttons to duplicate it or to change its place among an intent's follow-ups. The deeds are not
 * awaited here: they go to the caller's `run`, which reports for all cards of the list.
 */
import AddIntentIcon from '@mui/icons-material/AddLink';
import DuplicateIcon from '@mui/icons-material/ContentCopy';
import EditIcon from '@mui/icons-material/EditOutlined';
import RemoveIntentIcon from '@mui/icons-material/LinkOff';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import IconButton from '@mui/material/IconButton';
import Skeleton from '@mui/material/Skeleton';
import type SvgIcon from '@mui/material/SvgIcon';
import { arrayRemove, arrayUnion, update } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useInView } from '@/core/platform/screen/useInView';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { CARD_SIZE, LineCard } from '../lines/cards/LineCard';
import { FollowUpMark } from '../lines/cards/LineMarks';
import { questionMarker } from '../lines/cards/markers';
import type { Line } from '../lines/Line';
import { duplicateLine } from '../lines/lineWrites';

interface Props {
  line: Line;
  /** The intent whose follow-ups are listed. */
  intent?: string;
  /** Runs a deed, and says its outcome. */
  run(deed: () => Promise<string>, subject: string): unknown;
  onEdit?(): void;
}

/** Is built when it first comes into sight. */
export function QuestionCard({ line, intent, run, onEdit }: Props) {
  const gateway = useGateway();
  const user = useSessionUser();
  const { ref, inView } = useInView({ once: true, margin: 200 });
  // The placeholder carries the ref that is watched, and has a card's height so that the list does
  // not jump. All hooks stand above this return, because React needs the same hooks on each
  // render.
  if (!inView) return <Skeleton ref={ref} variant="rectangular" height={CARD_SIZE} />;

  // The subject joins the action's name and the line's path, so the same deed on two cards has two
  // subjects.
  const action = (name: string, Icon: typeof SvgIcon, deed: () => Promise<string>) => (
    <IconButton
      size="small"
      title={name}
      aria-label={name}
      onClick={oncePerTap(() => run(deed, `${name} ${line.ref.path}`))}
    >
      <Icon fontSize="small" />
    </IconButton>
  );
  // Names the single intent to add or remove rather than sending the whole list as this card last
  // saw it. It is used only where `intent` is set. The empty string satisfies `run`, which expects
  // a text.
  const changeIntents = (marker: typeof arrayUnion) => () =>
    update(line.ref, { intents: marker(intent) }).then(() => '');

  return (
    <LineCard line={line} marker={questionMarker(line, intent)} extraMark={<FollowUpMark line={line} />}>
      {onEdit && (
        <Button size="small" startIcon={<EditIcon />} onClick={onEdit}>
          Edit
        </Button>
      )}
      {isStaff(user) && (
        <Box>
          {action('Duplicate Item', DuplicateIcon, () => duplicateLine(gateway, user, line))}
          {intent &&
            (line.intents?.includes(intent)
              ? action('Remove this intent from follow-up list', RemoveIntentIcon, changeIntents(arrayRemove))
              : action('Add this intent from follow-up list', AddIntentIcon, changeIntents(arrayUnion)))}
        </Box>
      )}
    </LineCard>
  );
}
