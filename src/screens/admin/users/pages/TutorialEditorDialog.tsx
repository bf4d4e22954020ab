/*
 * Edits one onboarding page as a table of cards, each bound to the fields in its params. The cards
 * are made from the stored record, because the range of one of them depends on the record's own
 * value. Pictures are kept in a folder named after the page's id.
 */
import { documentIn } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { OnboardingPageRecord } from '@/core/data/records/onboardingPage';
import type { CardTable } from '@/features/editors/EditorCards';
import { CopyButton } from '@/screens/admin/frames/record/CopyButton';
import { type EditorProps, RecordDialog } from '@/screens/admin/frames/record/RecordDialog';
import { AUTHOR_CARD, pictureCard, VIDEO_CARD } from '@/screens/admin/frames/record/sharedCards';

/**
 * The categories come from the list page, which knows those in use. The upper limit of the
 * engagement counter moves with the stored value: a counter of 60 may go up to 110, while 0, 1 or
 * a missing one may go up to 50. A fixed limit of 50 would shut out the value that a later page
 * already has.
 */
export function TutorialEditorDialog({ id, categories, ...dialog }: EditorProps & { categories: string[] }) {
  const gateway = useGateway();
  // Serves twice: the edited page is looked up in it by id, and the copy button writes the
  // duplicate into it.
  const pages = gateway.onboardingContents();

  // biome-ignore format: one line a card
  const cards = ({ engagementCounter = 0 }: OnboardingPageRecord): CardTable<OnboardingPageRecord> => [
    { editor: 'boolean', title: 'Active', params: ['active'] },
    { editor: 'text', title: 'Intro section', params: ['h1', 'h2'], emptyOption: true },
    { editor: 'text', title: 'Text if available', params: ['text'], emptyOption: true },
    { editor: 'text', title: 'Main section', params: ['h3', 'h4'], emptyOption: true },
    { editor: 'text', title: 'Extended section', params: ['h5', 'h6'], emptyOption: true },
    pictureCard('Main Image (for single image use)', 'imageMain', gateway.storageImages(`Tutorials/${id}`)),
    { ...VIDEO_CARD, emptyOption: true },
    { editor: 'list', title: 'Image rotary', params: ['images'], emptyOption: true },
    { editor: 'list', title: 'Page Features', params: ['features'], emptyOption: true },
    { editor: 'text', title: 'Button', params: ['button', 'buttonLandingPage'], emptyOption: true },
    { editor: 'number', title: 'Page Position', params: ['page'], min: 0, max: 20 },
    { editor: 'number', title: 'Engagement Counter', params: ['engagementCounter'], min: 0, max: engagementCounter > 1 ? engagementCounter + 50 : 50 },
    { editor: 'list', title: 'Program listings', params: ['programs'], emptyOption: true },
    { editor: 'select', title: 'Content category (tutorial/welcome/...)', params: ['category'], selectOptions: categories },
    { editor: 'text', title: 'Badge Family e.g. total', params: ['badgeFamily'] },
    AUTHOR_CARD,
    <CopyButton key="copy" into={pages} doneText="Copied page inactive" />,
  ];

  return (
    <RecordDialog
      {...dialog}
      title="Modify Tutorials"
      heading="Tutorial Page"
      reference={documentIn(pages, id)}
      cards={cards}
    />
  );
}
