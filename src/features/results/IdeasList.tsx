/*
 * Lists the first ideas of a session with the conclusion it ended on. Ideas and tips come as two
 * lists that belong together by position: an idea with a tip can be tapped, one without is plain
 * text. A tap either hands the idea to `messageSubmit` or has the tip completed by `wholeContent`
 * and opened in the reader, which is rendered inside the card. What was tapped is remembered here,
 * so that the mark changes without waiting for a new record.
 */
import DoneIcon from '@mui/icons-material/CheckCircleRounded';
import OpenIcon from '@mui/icons-material/ChevronRightRounded';
import IdeaIcon from '@mui/icons-material/LightbulbOutlined';
import SubmitIcon from '@mui/icons-material/ReplyRounded';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import type { Theme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { cutText } from '@/core/data/cutText';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { SelectedContent } from '@/core/data/records/content';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import { useContentReader } from '@/features/content/useContentReader';
import { HomeCard } from '@/features/frames/HomeCard';
import { wholeContent } from './wholeContent';

const MOST_IDEAS = 3;
/**
 * In characters. A text of exactly 139 is shown whole, one of 140 is cut.
 */
const LONGEST_CONCLUSION = 139;

interface Props {
  dialogue: DialogueRecord;
  messageSubmit?: (idea: string) => void;
  hasHelp?: boolean;
}

/**
 * The negative margin takes back the padding, so the text lines up with the rest of the card while
 * the background of a hovered row reaches beyond it.
 */
const row = {
  display: 'flex',
  alignItems: 'center',
  gap: 1,
  padding: 1,
  marginInline: -1,
  textAlign: 'left',
};
/**
 * Colours change only where the device can hover; on a touch screen the colour could otherwise
 * stick after a tap.
 */
const tappable = ({ palette, borderRadius }: Theme) => ({
  ...row,
  justifyContent: 'space-between',
  borderRadius: `${borderRadius}px`,
  '@media (hover: hover)': { '&:hover': { backgroundColor: palette.themeGold, color: palette.black } },
});

/** What the tips of a session suggest, and the session's last conclusion. */
export function IdeasList({ dialogue, messageSubmit, hasHelp }: Props) {
  // `contentSelection[n]` is the tip for `contentSummary[n]`. Filtering or sorting one list
  // without the other would open the wrong tip.
  const { contentSummary = [], contentSelection = [], contentOpened = [], lastConclusions } = dialogue;
  const gateway = useGateway();
  const [tapped, setTapped] = useState<string[]>([]);
  const { open, reader } = useContentReader();
  // Without ideas the whole card is left out, the conclusion included. The hooks above must run
  // before this.
  if (contentSummary.length === 0) return null;

  async function choose(idea: string, content: Partial<SelectedContent>) {
    // Set before the content is awaited, so the mark changes at once even when reading takes long.
    setTapped([...tapped, idea]);
    if (messageSubmit) messageSubmit(idea);
    else open(await wholeContent(gateway, content));
  }

  // Ideas that are handed over always bear the submit icon. Otherwise an idea is marked as opened
  // if it was tapped since this list was mounted, or if the record names its tip among the opened
  // ones.
  function mark(idea: string, { contentId = '' }: Partial<SelectedContent>) {
    if (messageSubmit) return <SubmitIcon />;
    const isDone = tapped.includes(idea) || contentOpened.includes(contentId);
    return isDone ? <DoneIcon titleAccess="Opened" sx={{ color: 'successText' }} /> : <OpenIcon />;
  }

  return (
    <HomeCard
      title="Ideas"
      help={hasHelp ? 'content' : undefined}
      footer="Reflection • Conclusions • Actions"
    >
      <Box sx={{ display: 'grid', gap: 0.5 }}>
        {[...contentSummary.slice(0, MOST_IDEAS).entries()].map(([position, idea]) => {
          // The ideas are cut from the front, so a position in the shortened list is still valid
          // in `contentSelection`.
          const content = contentSelection[position];
          return content ? (
            <ButtonBase key={position} onClick={() => choose(idea, content)} sx={tappable}>
              <Typography component="span">{idea}</Typography>
              {mark(idea, content)}
            </ButtonBase>
          ) : (
            <Typography key={position} color="error" sx={row}>
              <IdeaIcon fontSize="small" />
              {idea}
            </Typography>
          );
        })}
        <Conclusion text={lastConclusions?.at(-1)} />
      </Box>
      {reader}
    </HomeCard>
  );
}

/**
 * Shows a long text cut, until a tap expands it. There is no way back: the expanded text is no
 * longer a button. The state belongs to the place and not to the text, so a new conclusion
 * arriving later is shown expanded as well.
 */
function Conclusion({ text }: { text: string | undefined }) {
  const [isExpanded, setExpanded] = useState(false);
  if (!text) return null;
  const look = {
    marginTop: 1,
    paddingLeft: 1.5,
    borderLeft: 3,
    borderColor: 'hairline',
    fontStyle: 'italic',
  };
  if (isExpanded || text.length <= LONGEST_CONCLUSION) return <Typography sx={look}>{text}</Typography>;
  return (
    <Typography
      component={ButtonBase}
      aria-expanded={false}
      onClick={() => setExpanded(true)}
      sx={{ ...look, display: 'block', textAlign: 'left' }}
    >
      {cutText(text, LONGEST_CONCLUSION)}
      <Box component="b" sx={{ color: 'errorText' }}>
        ...
      </Box>
    </Typography>
  );
}
