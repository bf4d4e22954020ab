import Alert from '@mui/material/Alert';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Portal from '@mui/material/Portal';
import Snackbar from '@mui/material/Snackbar';
import type { ReactNode, SyntheticEvent } from 'react';
import { Link } from 'react-router';
import { setCache } from '@/core/data/cache';

const DEFAULT_TEXT =
  'Velmo is a digital coaching chatbot and will ask you questions about mindful personal development';
const SHOWN_FOR_MS = 8000;
const REMEMBERED_FOR_MINUTES = 30;

interface Props {
  alertText?: string;
  /** The banner is open while this is true; `closeHandler` has to reset it. */
  alertOpenEvent?: boolean;
  closeHandler?: () => void;
  buttonText?: string;
  /** The route that the button leads to. */
  buttonLink?: string;
  /** For an answer to something the person did: its closing is not noted on the device. */
  openOnClick?: boolean;
  alertName?: string;
  userId?: string;
  /** A button that helps. With one, time does not close the banner. */
  remedy?: ReactNode;
}

/** The yellow banner near the bottom of the screen. Any tap closes it, and so does time. */
export function InfoAlert({
  alertText,
  alertOpenEvent = false,
  closeHandler,
  buttonText,
  buttonLink = '',
  openOnClick,
  alertName = 'general',
  userId = 'allusers',
  remedy,
}: Props) {
  function close(clickedAwayCounter: number) {
    if (!openOnClick) {
      const counters = { shownAlertCounter: 0, clickedAwayCounter };
      setCache(`infoalert_${alertName}${userId}`, counters, REMEMBERED_FOR_MINUTES);
    }
    closeHandler?.();
  }

  // React hands a click on through the portal, to whatever card holds this alert.
  const closeOnClick = (clickedAwayCounter: number) => (event: SyntheticEvent) => {
    event.stopPropagation();
    close(clickedAwayCounter);
  };

  return (
    <Portal>
      <Snackbar
        open={alertOpenEvent}
        autoHideDuration={remedy ? null : SHOWN_FOR_MS}
        onClose={() => close(0)}
        anchorOrigin={{ vertical: 'bottom', horizontal: 'center' }}
        sx={{ '&&': { bottom: 100, left: 10, right: 10, transform: 'none' } }}
        style={{ pointerEvents: 'none' }}
      >
        <Alert
          severity="info"
          variant="filled"
          elevation={10}
          onClick={closeOnClick(0)}
          onClose={closeOnClick(1)}
          sx={({ palette }) => ({
            '--focus-ring': palette.black,
            maxWidth: 400,
            backgroundColor: `${palette.themeNotice}F0`,
            color: palette.black,
            pointerEvents: 'auto',
          })}
        >
          {alertText || DEFAULT_TEXT}
          {buttonText && (
            <Button
              component={Link}
              to={buttonLink}
              variant="outlined"
              color="secondary"
              size="small"
              sx={{ display: 'flex', width: 'fit-content', margin: '10px auto 0', color: 'inherit' }}
            >
              {buttonText}
            </Button>
          )}
          {remedy && (
            <Box onClick={(event) => event.stopPropagation()} sx={{ marginTop: 1 }}>
              {remedy}
            </Box>
          )}
        </Alert>
      </Snackbar>
    </Portal>
  );
}
