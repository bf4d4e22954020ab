import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Dialog from '@mui/material/Dialog';
import { darken, lighten, type Theme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import type { PointerEvent, ReactNode } from 'react';
import type { ContentRecord } from '@/core/data/records/content';
import { inWriting } from '@/core/data/storedValues';
import { useCloseOnBack } from '@/core/platform/back/useCloseOnBack';
import { useIsMobile } from '@/core/platform/screen/isMobile';
import { isSecondClick } from '@/core/widgets/isSecondClick';
import { SafeHtml } from '@/core/widgets/text/SafeHtml';

interface Props {
  article: ContentRecord;
  /** The full view takes the place of the floating one. */
  isFull: boolean;
  onCloseFull(): void;
  /** With it a click on the text opens the full view, and a narrow window shows the preview in its place. */
  onOpenFull?(): void;
  /** Of title and subtitle. */
  color?: 'errorText' | 'successText';
  /** Stands above the text: the article's players. */
  children?: ReactNode;
}

/** What an editor at the window's edge takes with its margins, and the gaps around the preview. */
const TAKEN_WIDTH = 696;
const LEAST_WIDTH = 300;

/** An article as people read it, beside its editor. Place it inside a dialog that `isAtEdge`. */
export function ArticlePreview({
  article,
  isFull,
  onCloseFull,
  onOpenFull,
  color = 'errorText',
  children,
}: Props) {
  const isMobile = useIsMobile();
  useCloseOnBack(isFull, onCloseFull);
  // A finger "leaves" at the end of every touch.
  const closeOnLeave = (event: PointerEvent) => event.pointerType === 'mouse' && onCloseFull();

  const text = (
    <>
      <Typography variant="h5" component="h3" sx={{ color }}>
        {inWriting(article.title)}
      </Typography>
      <Typography sx={{ marginBlock: 2, color }}>{inWriting(article.subtitle)}</Typography>
      <SafeHtml html={inWriting(article.text)} />
    </>
  );

  return (
    <>
      {!isFull && (
        <Box
          component="aside"
          aria-label="Preview"
          sx={[sheet, { display: onOpenFull ? 'block' : 'none', borderRadius: 1 }, !isMobile && floating]}
        >
          {children}
          <Box onClick={onOpenFull} sx={{ cursor: onOpenFull && 'zoom-in' }}>
            {text}
          </Box>
        </Box>
      )}
      <Dialog
        open={isFull}
        onClose={(event) => isSecondClick(event) || onCloseFull()}
        fullWidth
        fullScreen={isMobile}
        slotProps={{
          paper: {
            'aria-label': 'Preview',
            onPointerLeave: closeOnLeave,
            sx: [sheet, { marginRight: 'auto' }],
          },
        }}
      >
        <Button variant="outlined" onClick={onCloseFull} sx={{ alignSelf: 'end', flex: 'none' }}>
          Close
        </Button>
        {children}
        {text}
      </Dialog>
    </>
  );
}

const sheet = ({ palette }: Theme) => ({
  padding: 3,
  overflowWrap: 'anywhere',
  backgroundColor: palette.darkMode ? darken(palette.themeGold, 0.82) : lighten(palette.themeGold, 0.8),
});

const floating = {
  [`@media (width >= ${TAKEN_WIDTH + LEAST_WIDTH}px)`]: {
    display: 'block',
    position: 'fixed',
    top: 32,
    left: 32,
    boxSizing: 'border-box',
    width: `min(60vw, 100vw - ${TAKEN_WIDTH}px)`,
    maxHeight: 'calc(100dvh - 64px)',
    overflowY: 'auto',
    boxShadow: 8,
  },
};
