import MoreIcon from '@mui/icons-material/ExpandMoreRounded';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import ButtonBase from '@mui/material/ButtonBase';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import type { ReactNode, Ref } from 'react';
import { SafeHtml } from '@/core/widgets/text/SafeHtml';
import { type ContentItem, readingTime } from '../ContentItem';
import { IdeaSlides } from './Ideas';
import { Source } from './links';
import { Section } from './Section';

interface Props {
  item: ContentItem;
  textRef: Ref<HTMLElement>;
  isRead: boolean;
  /** The whole text shows. */
  isOpen: boolean;
  onExpand(): void;
  messageSubmit?: (text: string) => void;
  questions: ReactNode;
}

const COLLAPSED = {
  maxHeight: 370,
  // Not "hidden", which would scroll inside when a link below the edge gets the focus.
  overflow: 'clip',
  maskImage: 'linear-gradient(black 250px, transparent 350px)',
};

const TEXT = {
  fontSize: 17,
  lineHeight: 1.55,
  '& p': { margin: '0 0 0.75em' },
  '& :is(h1, h2, h3, h4)': { margin: '1.25em 0 0.4em', fontSize: '1.1em', lineHeight: 1.3 },
  '& :is(ul, ol)': { paddingLeft: 3 },
  '& a': { color: 'accentText' },
};

export function ReadingSection({ item, textRef, isRead, isOpen, onExpand, messageSubmit, questions }: Props) {
  if (!item.text) return null;
  const time = readingTime(item);

  function takeIdea(idea: string) {
    messageSubmit?.(idea);
    onExpand();
  }

  return (
    <Section title="Read Tips" mark={isRead && 'done'}>
      <IdeaSlides item={item} onTap={takeIdea} lightsUp={Boolean(messageSubmit)} />
      <Box ref={textRef}>
        <Card sx={{ padding: { xs: 2, sm: 3 } }}>
          <Typography variant="h4" component="p" align="center" sx={{ marginBottom: 2 }}>
            {item.title}
          </Typography>
          <Box sx={isOpen ? undefined : COLLAPSED}>
            <SafeHtml html={item.text} sx={TEXT} />
            {/* Below the edge, Tab would lead into fields that nobody sees. A tap on what shows of them opens the text. */}
            <Box onClick={isOpen ? undefined : onExpand}>
              <div inert={!isOpen}>{questions}</div>
            </Box>
          </Box>
          {isOpen ? (
            <Source item={item} />
          ) : (
            <Box sx={{ display: 'flex', alignItems: 'center', gap: 1, marginTop: 1 }}>
              {time && (
                <ButtonBase
                  onClick={onExpand}
                  sx={{ minHeight: 36, typography: 'body2', color: 'mutedText' }}
                >
                  {time}
                </ButtonBase>
              )}
              <b aria-hidden>...</b>
              <Button endIcon={<MoreIcon />} onClick={onExpand} sx={{ marginLeft: 'auto' }}>
                Read more
              </Button>
            </Box>
          )}
        </Card>
      </Box>
    </Section>
  );
}
