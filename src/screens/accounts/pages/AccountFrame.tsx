/*
 * Lays out a heading, the page's content and the footer links in one main column, on a ground
 * chosen by useGround or, for coaches, on their own picture. An edition adds a second box with
 * ProgramPanel in the same box style. The frame also reports the screen view, colours the status
 * bar and passes clicks in the column through a guard first.
 */
import Box from '@mui/material/Box';
import Stack from '@mui/material/Stack';
import { useTheme } from '@mui/material/styles';
import { type ReactNode, useEffect } from 'react';
import type { DefaultSet } from '@/core/data/records/signupCode';
import { setStatusBar } from '@/core/platform/phone/statusBar';
import { useIsMobile } from '@/core/platform/screen/isMobile';
import { useScreenView } from '@/core/platform/useScreenView';
import { AuthFooterLinks } from './AuthFooterLinks';
import { authPageStyles } from './authPageStyles';
import { ProgramPanel } from './ProgramPanel';
import { useGround } from './useGround';
import { useStrayClickGuard } from './useStrayClickGuard';

/**
 * From this width the root is a reversed row, so the main column, first in the markup and for
 * screen readers, stands on the right and the edition on its left. A frame that grows does not get
 * this row.
 */
const SIDE_BY_SIDE = '@media (min-width: 1000px)';
/**
 * The rows are heading, content and footer. The middle one takes the spare height and pushes the
 * footer down; the footer's div stays in place even when its links are hidden.
 */
const SPARE_HEIGHT_ABOVE_FOOTER = { gridTemplateRows: 'auto 1fr auto' };

interface Props {
  /** The screen's name and class for analytics. */
  screenView?: [name: string, screenClass?: string];
  forCoaches?: boolean;
  /** The edition to present beside the column, or under it on a narrow window. */
  program?: DefaultSet;
  hideFooter?: boolean;
  /** For a form that gains controls while somebody types: what is there already stays in its place. */
  grows?: boolean;
  heading: ReactNode;
  children: ReactNode;
}

/** The frame of all pages that are met before a sign-in. */
export function AccountFrame(props: Props) {
  const { screenView, forCoaches, program, hideFooter, grows = false, heading, children } = props;
  const theme = useTheme();
  const styles = authPageStyles(theme);
  const isMobile = useIsMobile();
  const ground = useGround();
  // The sheet has no background of its own, so it is only for phones outside the coach pages;
  // those keep the frosted card over their picture.
  const box = isMobile && !forCoaches ? styles.sheet : styles.card;
  // Attached in the capture phase, so it meets a click before the buttons and links inside the
  // column do.
  const dropStrayClick = useStrayClickGuard();
  // Without `screenView` both are undefined, yet the hook below is still called, as hooks may not
  // depend on a condition.
  const [name, screenClass] = screenView ?? [];

  useScreenView(name, screenClass);
  useEffect(() => setStatusBar(theme.palette.themeAltLoading), [theme]);

  return (
    <Box
      className={ground.className}
      sx={[
        forCoaches ? styles.rootSignupCoach : ground.sx,
        grows
          ? styles.rootGrowing
          : {
              [SIDE_BY_SIDE]: { flexFlow: 'row-reverse wrap', alignContent: 'center', alignItems: 'stretch' },
            },
      ]}
    >
      <Box component="main" sx={[box, SPARE_HEIGHT_ABOVE_FOOTER]} onClickCapture={dropStrayClick}>
        {heading}
        <Stack sx={{ gap: 2 }}>{children}</Stack>
        <div>{!hideFooter && <AuthFooterLinks />}</div>
      </Box>
      {program && (
        <Box
          component="aside"
          sx={[
            box,
            {
              alignContent: 'start',
              minHeight: 0,
              [SIDE_BY_SIDE]: { maxWidth: 'min(688px, 100vw - 600px)' },
            },
          ]}
        >
          <ProgramPanel program={program} />
        </Box>
      )}
    </Box>
  );
}
