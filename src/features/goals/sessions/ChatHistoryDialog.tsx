/*
 * Shows one past chat in a side dialog: its day, its results, then either its messages or a hint
 * on how to get access to them. The results appear for every viewer, while the messages depend on
 * `mayRead`. A coach also gets the list of recommended articles below.
 */
import Divider from '@mui/material/Divider';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { isAdmin } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { type Sharing, sharesChats } from '@/core/data/user/sharesChats';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { MessageFeedback } from '@/features/conversation/feedback/MessageFeedback';
import { SessionResultsCard } from '@/features/results/SessionResultsCard';
import { DayLine } from './DayLine';
import type { Dialogue } from './sessionDays';

interface Props {
  open: boolean;
  dialogue: Dialogue;
  /** Whose chat it is. */
  user: Sharing;
  isCoach?: boolean;
  onClose(): void;
}

/** One past chat: its results and, for whoever may read them, its messages. */
export function ChatHistoryDialog({ open, dialogue, user, isCoach, onClose }: Props) {
  const viewer = useSessionUser();
  // Sharing matters only when a coach looks: without `isCoach` the messages are shown at once. A
  // coach needs the person's consent, or has to be an admin. `user` is the owner of the chat and
  // `viewer` the one signed in, so the two must not be swapped.
  const mayRead = !isCoach || sharesChats(user) || isAdmin(viewer);
  // Stays undefined when the chat has no selection. The list below treats that like an empty one
  // and shows "n/a". It also passes the texts through a `Set`, because each serves as its own
  // React key and a repeated article would clash.
  const articles = dialogue.contentSelection?.map(
    ({ title = '', leadership_category = '' }) => `${title}\u00a0 - ${leadership_category}`,
  );

  return (
    <SideDialog open={open} onClose={onClose} title="Chat History">
      <Stack spacing={2}>
        <Typography variant="h4" component="h3" sx={{ fontWeight: 400 }}>
          <DayLine day={dialogue.createdAt.toDate()} />
        </Typography>
        <SessionResultsCard dialogue={dialogue} />
        <Divider />
        {mayRead ? (
          <>
            <Typography variant="h5" component="h3">
              Rate Questions
            </Typography>
            <MessageFeedback dialogue={dialogue} withStatements />
          </>
        ) : (
          <Typography color="error" align="center">
            You can ask the user to grant you access to their full chats (User Profile Section).
          </Typography>
        )}
        {isCoach && (
          <>
            <Divider />
            <Typography variant="h5" component="h3">
              Recommended Articles
            </Typography>
            <Typography component="ul">
              {[...new Set(articles?.length ? articles : ['n/a'])].map((article) => (
                <li key={article}>{article}</li>
              ))}
            </Typography>
          </>
        )}
      </Stack>
    </SideDialog>
  );
}
