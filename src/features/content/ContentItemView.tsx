/*
 * Shows one content record in a side dialog: picture, subtitle, text, source and, for a validated
 * record, its ideas and commitments. Whether a messageSubmit is given decides how these two lists
 * behave. With it their lines are buttons that close the dialog and send the line; without it they
 * are plain lines with a check mark. Both lists share one component, which leaves itself out when
 * it has no lines.
 */
import CheckIcon from '@mui/icons-material/Check';
import SendIcon from '@mui/icons-material/Send';
import Box from '@mui/material/Box';
import List from '@mui/material/List';
import ListItem from '@mui/material/ListItem';
import ListItemButton from '@mui/material/ListItemButton';
import ListItemText from '@mui/material/ListItemText';
import Typography from '@mui/material/Typography';
import type { ContentRecord } from '@/core/data/records/content';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { SafeHtml } from '@/core/widgets/text/SafeHtml';

interface Props {
  open: boolean;
  handleClose: () => void;
  contentData: ContentRecord;
  /** Inside a chat: takes an idea or a commitment into the answer. The dialog then closes. */
  messageSubmit?: (text: string) => void;
}

/** One content item, to read. */
export function ContentItemView({ open, handleClose, contentData, messageSubmit }: Props) {
  const {
    title,
    subtitle,
    url,
    text = '',
    validated,
    explanation,
    actions,
    source,
    sourceTitle,
  } = contentData;
  // Stays undefined without messageSubmit. Lines takes that as the sign to draw plain text, so a
  // wrapper that is there in both cases would turn the lines into buttons that send nothing.
  const take =
    messageSubmit &&
    ((line: string) => {
      // Closes before sending, so the dialog is already told to go when the host handles the
      // message.
      handleClose();
      messageSubmit(line);
    });

  // The title of the source goes before the bare source, and an empty title falls back to it. The
  // text defaults to an empty string because SafeHtml is drawn in any case.
  return (
    <SideDialog open={open} onClose={handleClose} title={title}>
      <Box sx={{ display: 'grid', gap: 2, paddingTop: 1 }}>
        {url && (
          <Box
            component="img"
            src={url}
            alt=""
            sx={{ width: '100%', height: 170, objectFit: 'cover', borderRadius: '12px' }}
          />
        )}
        {subtitle && (
          <Typography variant="h3" component="p">
            {subtitle}
          </Typography>
        )}
        <SafeHtml html={text} sx={{ fontSize: 17, lineHeight: 1.55, '& p': { margin: '0 0 0.75em' } }} />
        {(sourceTitle || source) && (
          <Typography variant="body2" color="textSecondary">
            Source: {sourceTitle || source}
          </Typography>
        )}
        {validated && <Lines title="Ideas" lines={explanation} onTake={take} />}
        {validated && <Lines title="Commitments" lines={actions} onTake={take} />}
      </Box>
    </SideDialog>
  );
}

/**
 * A titled list of lines, drawn as buttons when onTake is given.
 */
function Lines({
  title,
  lines = [],
  onTake,
}: {
  title: string;
  lines?: string[];
  onTake?: (line: string) => void;
}) {
  // Without lines the heading goes too, so no title stands over nothing.
  if (lines.length === 0) return null;
  // The Set drops repeated lines, since the line itself is the key and React needs keys to be
  // unique: "a", "b", "a" is drawn as "a", "b". The first place of each line is kept.
  return (
    <section>
      <Typography variant="h5" component="h3">
        {title}
      </Typography>
      <List disablePadding sx={{ fontSize: 16 }}>
        {[...new Set(lines)].map((line) => (
          <ListItem key={line} disablePadding={Boolean(onTake)} disableGutters sx={{ gap: 1.5 }}>
            {onTake ? (
              <ListItemButton
                onClick={() => onTake(line)}
                sx={{ gap: 1.5, marginX: -1, paddingX: 1, borderRadius: '12px' }}
              >
                <ListItemText primary={line} disableTypography />
                <SendIcon titleAccess="Use in my answer" fontSize="small" sx={{ color: 'accentText' }} />
              </ListItemButton>
            ) : (
              <>
                <CheckIcon fontSize="small" sx={{ color: 'successText' }} />
                <ListItemText primary={line} disableTypography />
              </>
            )}
          </ListItem>
        ))}
      </List>
    </section>
  );
}
