import Card from '@mui/material/Card';
import CardActionArea from '@mui/material/CardActionArea';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import type { ContentItem } from '../ContentItem';
import { OtherUsersComments } from '../comments/OtherUsersComments';
import { CardHead } from './CardHead';
import { fadesUnderPointer } from './Cover';

interface Props {
  item: ContentItem;
  visualCommentsLimit: number;
  onOpen(): void;
}

/** Without it the cards below would come into view, and ask for their comments too. */
const ROOM_FOR_COMMENTS = <div style={{ height: 200 }} />;

/** An item with its newest comments. */
export function CommunityCard({ item, visualCommentsLimit, onOpen }: Props) {
  return (
    <Card component="article" aria-label={item.title} sx={fadesUnderPointer(0.7)}>
      <CardActionArea onClick={onOpen}>
        <CardHead item={item} lists={useCatalogue()} />
      </CardActionArea>
      <OtherUsersComments
        contentId={item.id}
        sorting="commentDate"
        visualCommentsLimit={visualCommentsLimit}
        placeholder={ROOM_FOR_COMMENTS}
        onOpen={onOpen}
      />
    </Card>
  );
}
