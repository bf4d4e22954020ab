/*
 * Renders what a program entry tells about its coach, leaving out the texts that are empty. A
 * video or a picture stands between the name and the other texts, and the contact gets a button
 * only if externalAddress accepts its URL.
 */
import OpenInNewIcon from '@mui/icons-material/OpenInNew';
import IconButton from '@mui/material/IconButton';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import type { ProgramEntry } from '@/core/data/catalogue/entries';
import { externalAddress, openExternal } from '@/core/platform/openExternal';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { YoutubePlayer } from '@/core/widgets/players/YoutubePlayer';
import { SafeHtml } from '@/core/widgets/text/SafeHtml';

/** Who stands behind a program. Nothing for a program that does not say. */
export function CoachPage({ program }: { program: ProgramEntry }) {
  const { coach_name, coach_title, coach_text, coach_contact, coach_contact_url } = program;

  // When no child renders an element, :empty takes the stack out of the layout, so the spacing of
  // the page around it leaves no gap.
  return (
    <Stack spacing={1.5} sx={{ '&:empty': { display: 'none' } }}>
      {coach_name && (
        <Typography variant="h6" component="h3">
          {coach_name}
        </Typography>
      )}
      <Introduction program={program} />
      {coach_title && <Typography sx={{ fontWeight: 700 }}>{coach_title}</Typography>}
      {coach_text && <SafeHtml html={coach_text} />}
      {coach_contact && (
        <Typography>
          {coach_contact}
          {externalAddress(coach_contact_url) && (
            <IconButton aria-label={`Open ${coach_contact}`} onClick={() => openExternal(coach_contact_url)}>
              <OpenInNewIcon fontSize="small" />
            </IconButton>
          )}
        </Typography>
      )}
    </Stack>
  );
}

/**
 * The video goes before the picture. coach_url is passed along with the video, or serves as the
 * picture's source when there is no youtubeId.
 */
function Introduction({ program: { youtubeId, text, coach_url } }: { program: ProgramEntry }) {
  // An empty text also falls back to the title "Intro".
  if (youtubeId) return <YoutubePlayer contentData={{ youtubeId, title: text || 'Intro', url: coach_url }} />;
  return (
    <OutsidePicture
      src={coach_url}
      alt="My Coach"
      sx={({ styles }) => ({ ...styles.dialogImage, maxHeight: 320, objectFit: 'cover' })}
    />
  );
}
