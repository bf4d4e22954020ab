import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { useEffect, useEffectEvent } from 'react';
import { inBackground } from '@/core/data/inBackground';
import { useQuery } from '@/core/data/live/useQuery';
import { featureUnlock } from '@/core/data/user/featureUnlock';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { useAlert } from '@/core/widgets/status/useAlert';
import { type Commenting, removeNewMessages } from './commentDeeds';
import { OtherComment } from './OtherComment';
import { OwnComment } from './OwnComment';
import { commentEntries, commentsQuery, favouritesFirst } from './otherComments';

const NEWEST_COMMENTS = 10;

interface Props {
  commenting: Commenting;
  /** Gets each own comment that is saved. */
  messageSubmit?: (text: string) => void;
}

/** The talk about one content. Give it the content's id as its key. */
export function ContentComments({ commenting, messageSubmit }: Props) {
  const { gateway, user, item } = commenting;
  const { data, status, retry } = useQuery(commentsQuery(gateway, item.id, 'commentDate', NEWEST_COMMENTS));
  const others = favouritesFirst(commentEntries(data).filter(({ userId }) => userId !== user.uid));
  const { tell, alert } = useAlert();
  const unlock = featureUnlock(user, 'social');
  const ifUnlocked = (action: () => void) => (unlock.valid ? action() : tell(unlock.text));

  const markAsRead = useEffectEvent(() =>
    inBackground(gateway, removeNewMessages(commenting), 'removeNewMessages'),
  );
  useEffect(() => markAsRead(), []);

  return (
    <Box sx={{ display: 'grid', gap: 1.5 }}>
      <Typography color="textSecondary">{item.title}</Typography>
      {alert}
      <OwnComment commenting={commenting} ifUnlocked={ifUnlocked} messageSubmit={messageSubmit} />
      {status === 'failed' && <LoadFailure inline what="The comments" onRetry={retry} />}
      {others.map((entry) => (
        <OtherComment key={entry.userId} commenting={commenting} entry={entry} ifUnlocked={ifUnlocked} />
      ))}
    </Box>
  );
}
