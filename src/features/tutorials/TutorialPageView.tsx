/*
 * Lays out one tutorial page from top to bottom: headings, video, more text, picture, closing line
 * and link. Each part but the video decides for itself whether it has anything to show, so a
 * sparsely filled record leaves no gaps to handle here.
 */
import Stack from '@mui/material/Stack';
import type { OnboardingPageRecord } from '@/core/data/records/onboardingPage';
import { YoutubePlayer } from '@/core/widgets/players/YoutubePlayer';
import { PageLine } from './pages/PageLine';
import { PageLink } from './pages/PageLink';
import { PagePicture } from './pages/PagePicture';

interface Props {
  page: OnboardingPageRecord;
  name: string;
  /**
   * Turns the player's key from "true" to "false" and back, and React mounts a new player at each
   * turn.
   */
  isInSight: boolean;
  /**
   * Runs on a click on the page's link, beside the navigation itself.
   */
  onLeave?: () => void;
}

export function TutorialPageView({ page, name, isInSight, onLeave }: Props) {
  const { youtubeId, imageMain } = page;
  return (
    <Stack sx={{ alignItems: 'center', gap: 1.5, textAlign: 'center' }}>
      <PageLine text={page.h2} name={name} variant="h4" component="h4" />
      <PageLine text={page.h3} name={name} color="info" />
      <PageLine text={page.h4} name={name} />
      {youtubeId && (
        // Built anew when the page leaves, which stops the video.
        <YoutubePlayer
          key={String(isInSight)}
          contentData={{ youtubeId, title: 'Velmo Tutorials', url: imageMain }}
        />
      )}
      <PageLine text={page.h5} name={name} />
      <PagePicture page={page} alt="Tutorial" />
      <PageLine text={page.h6} name={name} color="textSecondary" />
      <PageLink page={page} name={name} onLeave={onLeave} />
    </Stack>
  );
}
