/*
 * Shows one row of share buttons in the browser, or the store rating button elsewhere. The icon
 * table drives the row: its keys give the order, the spoken labels and the lookup of the address,
 * which is handed to `openExternal` on a click.
 */
import Email from '@mui/icons-material/Email';
import Facebook from '@mui/icons-material/Facebook';
import LinkedIn from '@mui/icons-material/LinkedIn';
import Reddit from '@mui/icons-material/Reddit';
import Twitter from '@mui/icons-material/Twitter';
import WhatsApp from '@mui/icons-material/WhatsApp';
import IconButton from '@mui/material/IconButton';
import Stack from '@mui/material/Stack';
import { isBrowser } from '@/core/platform/flavour';
import { openExternal } from '@/core/platform/openExternal';
import { AppRatingButton } from './AppRatingButton';
import { shareAddresses } from './shareAddresses';

/**
 * The names must match the keys that `shareAddresses` returns, because one service name indexes
 * both. A new service needs an entry in both places.
 */
const ICONS = { Twitter, LinkedIn, Email, Facebook, Reddit, WhatsApp };
/**
 * `Object.keys` is typed as plain strings, so the cast is what allows the lookups by service.
 */
const SERVICES = Object.keys(ICONS) as (keyof typeof ICONS)[];

/** Lets a person spread the word: by a post that quotes `feedback`, or in the phone app by a rating in the store. */
export function ShareButtons({ feedback = '' }: { feedback?: string }) {
  return (
    <Stack direction="row" sx={{ justifyContent: 'center', width: '100%' }}>
      {isBrowser() ? (
        SERVICES.map((service) => {
          // JSX takes a lower-case tag for an HTML element, hence the capitalised variable.
          const Icon = ICONS[service];
          // The address is built at the click, from the feedback of the latest render.
          return (
            <IconButton
              key={service}
              aria-label={`Share via ${service}`}
              sx={{ padding: 0.75 }}
              onClick={() => openExternal(shareAddresses(feedback)[service])}
            >
              <Icon
                sx={{
                  fontSize: 32,
                  padding: 0.75,
                  borderRadius: '50%',
                  bgcolor: 'secondary.main',
                  color: 'onSecondary',
                }}
              />
            </IconButton>
          );
        })
      ) : (
        <AppRatingButton />
      )}
    </Stack>
  );
}
