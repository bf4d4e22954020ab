import CloseIcon from '@mui/icons-material/Close';
import HelpIcon from '@mui/icons-material/HelpOutlineOutlined';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Dialog, { type DialogProps } from '@mui/material/Dialog';
import DialogActions from '@mui/material/DialogActions';
import DialogContent from '@mui/material/DialogContent';
import IconButton from '@mui/material/IconButton';
import Slide, { type SlideProps } from '@mui/material/Slide';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { type ReactNode, use, useId } from 'react';
import { useCloseOnBack } from '@/core/platform/back/useCloseOnBack';
import { useIsMobile } from '@/core/platform/screen/isMobile';
import { isSecondClick } from '../isSecondClick';
import { AppearsAtOnce } from './AppearsAtOnce';
import { tintedTop } from './tintedTop';
import { useAskBeforeClosing } from './useAskBeforeClosing';
import { WhileSaving } from './WhileSaving';

interface Props {
  open: boolean;
  /** Called for every way of closing: icon, link, Escape, a click beside the dialog, "back". See `useUnsaved`. */
  onClose: () => void;
  title: ReactNode;
  closeLabel?: string;
  /** With it a help icon stands in place of the closing link. */
  onHelp?: () => void;
  /** A colour along the top of the title row. */
  tint?: string;
  /** Buttons that stay in sight below the scrolling content. */
  actions?: ReactNode;
  /** What is in the dialog is being saved, and takes no input. */
  busy?: boolean;
  maxWidth?: DialogProps['maxWidth'];
  /** Fills a wide window too, as it does a phone. */
  fullScreen?: boolean;
  /** For content that reaches the edges, such as a list or a picture. */
  disablePadding?: boolean;
  /** Stands at the window's right edge, which leaves room for a preview. */
  isAtEdge?: boolean;
  children: ReactNode;
}

const SlideIn = (props: SlideProps) => <Slide {...props} direction="left" />;

/** The frame of every large dialog. Its children are mounted only while it is open. */
export function SideDialog({
  open,
  onClose,
  title,
  closeLabel = 'Close',
  onHelp,
  tint,
  actions,
  busy,
  maxWidth = 'sm',
  fullScreen,
  disablePadding,
  isAtEdge,
  children,
}: Props) {
  const isMobile = useIsMobile();
  const titleId = useId();
  const { close, watch } = useAskBeforeClosing(open, onClose);
  useCloseOnBack(open, close);

  return (
    <Dialog
      open={open}
      onClose={(event) => isSecondClick(event) || close()}
      fullScreen={fullScreen || isMobile}
      fullWidth
      maxWidth={maxWidth}
      aria-labelledby={titleId}
      slots={{ transition: SlideIn }}
      transitionDuration={use(AppearsAtOnce) ? 0 : undefined}
      slotProps={{
        // Centred, it would move under the pointer whenever a section opens or a list arrives.
        container: { sx: { alignItems: 'flex-start' } },
        paper: { sx: [paper, isMobile ? clearOfNotch : !!isAtEdge && { marginLeft: 'auto' }] },
      }}
    >
      <TitleRow
        id={titleId}
        title={title}
        closeLabel={closeLabel}
        onClose={close}
        onHelp={onHelp}
        tint={tint}
      />
      <DialogContent sx={[{ overflowX: 'hidden' }, !!disablePadding && { padding: 0 }]}>
        <WhileSaving busy={busy}>{watch(children)}</WhileSaving>
      </DialogContent>
      {actions && (
        <DialogActions sx={{ paddingBlock: 1.5, borderTop: 1, borderColor: 'hairline' }}>
          {actions}
        </DialogActions>
      )}
    </Dialog>
  );
}

// The page's ground, so that cards stand out in a dialog as they do on a screen.
const paper = { backgroundColor: 'backPrimary', color: 'pageText', minHeight: 250 };
const clearOfNotch = { padding: 'env(safe-area-inset-top) 0 env(safe-area-inset-bottom)' };

function TitleRow({
  id,
  title,
  closeLabel,
  onClose,
  onHelp,
  tint,
}: Pick<Props, 'tint' | 'title' | 'closeLabel' | 'onClose' | 'onHelp'> & { id: string }) {
  const { titleText, titleLink, infoItem, ...row } = useTheme().styles.dialogTitle;
  return (
    <Box
      sx={{ ...row, display: 'flex', flex: 'none', alignItems: 'center', gap: 1, padding: 1, zIndex: 1 }}
      style={tintedTop(tint)}
    >
      <IconButton aria-label="Close dialog" onClick={() => onClose()}>
        <CloseIcon />
      </IconButton>
      <Typography id={id} component="h2" sx={{ ...titleText, flex: 1 }}>
        {title}
      </Typography>
      {onHelp ? (
        <IconButton aria-label="Help" onClick={() => onHelp()}>
          <HelpIcon />
        </IconButton>
      ) : (
        <Button variant="outlined" onClick={() => onClose()} sx={{ ...titleLink, paddingInline: 1.5 }}>
          {closeLabel}
        </Button>
      )}
    </Box>
  );
}
