import Stack from '@mui/material/Stack';
import { keyframes } from '@mui/material/styles';
import { type MouseEvent, type ReactNode, useRef } from 'react';
import type { OnboardingPageRecord } from '@/core/data/records/onboardingPage';
import { scrollBehavior } from '@/core/platform/screen/motion';
import { MessageBlocks } from '@/features/conversation/messages/MessageBlocks';
import { PagedView } from '@/features/tutorials/pages/PagedView';
import type { Stepper } from './useStepper';

const rise = keyframes({ from: { opacity: 0, transform: 'translateY(8px)' } });

interface Props {
  pages: OnboardingPageRecord[];
  stepper: Stepper;
  /** What a page offers once the bot has finished. */
  children(page: OnboardingPageRecord): ReactNode;
}

/** Pages on which the bot types its sentences and the person answers. */
export function BotPages({ pages, stepper, children }: Props) {
  return (
    <PagedView pages={pages} step={stepper.step}>
      {(page, index) =>
        (index === stepper.step || stepper.isTyped(index)) && (
          <BotPage
            page={page}
            isInSight={index === stepper.step}
            isTyped={stepper.isTyped(index)}
            onTyped={() => stepper.finishTyping(index)}
          >
            {children(page)}
          </BotPage>
        )
      }
    </PagedView>
  );
}

interface PageProps {
  page: OnboardingPageRecord;
  isInSight: boolean;
  isTyped: boolean;
  onTyped(): void;
  children: ReactNode;
}

function BotPage({ page, isInSight, isTyped, onTyped, children }: PageProps) {
  const answers = useRef<HTMLDivElement>(null);
  const text = [page.h3, page.h4, page.h5, page.h6].flatMap((sentence) => sentence || []);

  function finish() {
    // A neighbour that is built again on the way back reports as well.
    if (!isInSight) return;
    onTyped();
    requestAnimationFrame(() => reveal(answers.current));
  }

  return (
    <Stack sx={{ gap: 2.5 }}>
      <MessageBlocks
        messages={[{ uid: `page ${page.page}`, isCoach: true, text }]}
        typingBotFinishTypingNow={isTyped}
        typingDoneHandler={finish}
      />
      {isTyped && (
        <Stack
          ref={answers}
          onClickCapture={dropSecondClick}
          sx={{
            gap: 1.25,
            '@media (prefers-reduced-motion: no-preference)': { animation: `${rise} 300ms ease-out` },
          }}
        >
          {children}
        </Stack>
      )}
    </Stack>
  );
}

/** The second half of a double click would answer the next page, unread. Dialogs that an answer opens are spared. */
function dropSecondClick(event: MouseEvent) {
  const isAnswer = event.target instanceof Node && event.currentTarget.contains(event.target);
  if (isAnswer && event.detail === 2) event.stopPropagation();
}

/** Scrolls the answers into sight, but of a long list only the start: the question has to stay readable. */
function reveal(answers: HTMLElement | null) {
  if (!answers) return;
  const { top, bottom } = answers.getBoundingClientRect();
  const distance = Math.min(bottom + 24 - window.innerHeight, top - window.innerHeight / 2);
  if (distance > 0) window.scrollBy({ top: distance, behavior: scrollBehavior() });
}
