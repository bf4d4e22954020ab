/*
 * Loads the active tutorial pages meant for the signed-in person and shows them as an accordion,
 * one section per topic. The query narrows the pages by program, tutorialTopics groups them and
 * moves the requested family to the front, and TutorialPageView draws each page. Every way out
 * that this dialog hands on goes through `close`.
 */
import ExpandMore from '@mui/icons-material/ExpandMoreRounded';
import Accordion from '@mui/material/Accordion';
import AccordionDetails from '@mui/material/AccordionDetails';
import AccordionSummary from '@mui/material/AccordionSummary';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { orderBy, query, update, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useQuery } from '@/core/data/useQuery';
import { LoadingProgress } from '@/core/widgets/LoadingProgress';
import { SideDialog } from '@/core/widgets/SideDialog';
import { TutorialPageView } from './TutorialPageView';
import { tutorialProgramKeys, tutorialTopics } from './tutorialTopics';

export function OpenTutorials({ badgeFamily, onClose }: { badgeFamily: string; onClose(): void }) {
  const gateway = useGateway();
  const user = useSessionUser();
  // tutorialProgramKeys caps its list at 30 values, which keeps this filter within its limit. The
  // order asked for here lasts: grouping keeps it within a topic, and the later sort is stable.
  const { data, status, retry } = useQuery(
    query(
      gateway.onboardingContents(),
      where('category', '==', 'tutorial'),
      where('active', '==', true),
      where('programs', 'array-contains-any', tutorialProgramKeys(user)),
      orderBy('engagementCounter'),
    ),
  );
  // Runs in every status, so `data` must be a list even while loading or after a failure.
  const topics = tutorialTopics(data, badgeFamily, user);
  // The name comes from a function because a plain replacement string would give "$&" in a name a
  // special meaning. Only the first placeholder in a text is filled.
  const personal = (text = '') => text.replace('{{username}}', () => user.username ?? '');

  // Also runs when a page's button leads elsewhere. The mark is written only while tutorialChecked
  // is undefined, and the dialog closes without waiting for it.
  function close() {
    if (user.tutorialChecked === undefined) {
      inBackground(gateway, update(gateway.user(user.uid), { tutorialChecked: true }), 'TutorialsDialog');
    }
    onClose();
  }

  // Titles can serve as keys since topics are grouped by them. Only the first topic starts open.
  return (
    <SideDialog open onClose={close} title="Tutorials & App Guide">
      {status === 'loading' && <LoadingProgress loadingText="loading" />}
      {status === 'failed' && (
        <Box role="alert" sx={(theme) => theme.styles.loadingCenterPadding}>
          The tutorials could not be loaded.
          <Button onClick={retry}>Try again</Button>
        </Box>
      )}
      {status === 'ready' && topics.length === 0 && (
        <Typography align="center">There are no tutorials yet.</Typography>
      )}
      {topics.map(({ title, pages }, index) => (
        <Accordion
          key={title}
          defaultExpanded={index === 0}
          slotProps={{ transition: { unmountOnExit: true } }}
        >
          <AccordionSummary expandIcon={<ExpandMore />}>{personal(title)}</AccordionSummary>
          <AccordionDetails>
            {pages.map((page) => (
              <TutorialPageView key={page.id} page={page} personal={personal} onLeave={close} />
            ))}
          </AccordionDetails>
        </Accordion>
      ))}
    </SideDialog>
  );
}
