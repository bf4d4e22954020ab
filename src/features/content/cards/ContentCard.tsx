import SendIcon from '@mui/icons-material/Send';
import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import CardActionArea from '@mui/material/CardActionArea';
import ListItemButton from '@mui/material/ListItemButton';
import { memo, useState } from 'react';
import type { CatalogueLists } from '@/core/data/catalogue/entries';
import { useInView } from '@/core/platform/screen/useInView';
import { actionsOf, type ContentItem, type OpenItem } from '../ContentItem';
import { OtherUsersComments } from '../comments/OtherUsersComments';
import { CARD_BAR_HEIGHT, CardActionBar } from '../engagement/CardActionBar';
import { CardHead } from './CardHead';
import { Cover, fadesUnderPointer } from './Cover';
import { ribbonEntry } from './chipOf';
import { MediaIcons } from './MediaIcons';

export interface CardForm {
  /** With a shadow. */
  raised?: boolean;
  /** How many of the most upvoted comments show below. */
  previewedComments?: number;
  /** Offers the first two actions as answers in a chat. */
  onAnswer?: (action: string) => void;
}

interface Props extends CardForm {
  item: ContentItem;
  lists: CatalogueLists;
  currentModule: string;
  onOpen: OpenItem;
}

const OTHER_MODULES = 'Other Modules';

/**
 * An item in a list. A feed holds hundreds, so a card reads nothing from the session itself, and its bar follows the
 * person's record only while the card is in sight.
 */
export const ContentCard = memo(function ContentCard(props: Props) {
  const { item, lists, currentModule, onOpen, raised, previewedComments = 0, onAnswer } = props;
  const [isSeen, setSeen] = useState(false);
  const { ref, inView } = useInView({ margin: 200 });
  if (inView && !isSeen) setSeen(true);
  const [chance] = useState(Math.random);
  const entry = ribbonEntry(item, lists, currentModule, chance);
  const label = entry?.text || (!item.url && OTHER_MODULES);

  return (
    <Card ref={ref} component="article" aria-label={item.title} sx={[FRAME, !raised && FLAT]}>
      <CardActionArea onClick={() => onOpen(item)} sx={fadesUnderPointer(0.7)}>
        <CardHead item={item} lists={lists} />
        <Cover
          url={item.url}
          color={entry?.backgroundColor}
          isSeen={isSeen}
          aspectRatio={item.url ? '2' : '10 / 3'}
        >
          {label && (
            <Box component="span" sx={(theme) => theme.styles.CardContentItem.ribbon}>
              {label}
            </Box>
          )}
          <Box component="span" sx={MEDIA}>
            <MediaIcons item={item} />
          </Box>
        </Cover>
      </CardActionArea>
      <div style={{ minHeight: CARD_BAR_HEIGHT }}>
        {inView && <CardActionBar item={item} onOpen={(kind) => onOpen(item, kind)} />}
      </div>
      {isSeen && previewedComments > 0 && (
        <OtherUsersComments
          contentId={item.id}
          visualCommentsLimit={previewedComments}
          onOpen={() => onOpen(item, 'comment')}
        />
      )}
      {isSeen &&
        onAnswer &&
        actionsOf(item)
          .slice(0, 2)
          .map((action) => (
            <ListItemButton key={action} onClick={() => onAnswer(action)} sx={ANSWER}>
              {action}
              <SendIcon titleAccess="Use in my answer" fontSize="small" />
            </ListItemButton>
          ))}
    </Card>
  );
});

const FRAME = { contentVisibility: 'auto', containIntrinsicHeight: 'auto 400px' };
const FLAT = { boxShadow: 'none', border: 1, borderColor: 'hairline' };
const MEDIA = {
  display: 'flex',
  gap: 1,
  fontSize: 56,
  '& svg': { padding: 1, borderRadius: '50%', color: 'white', backgroundColor: 'black' },
};
const ANSWER = {
  justifyContent: 'space-between',
  gap: 1,
  borderTop: 1,
  borderColor: 'hairline',
  '&:hover': { color: 'themeGold' },
};
