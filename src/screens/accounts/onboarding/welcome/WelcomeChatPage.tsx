/*
 * Runs the welcome pages as a chat: usePages supplies them, useStepper holds the place, and the
 * answers gather in local state. Each answer moves one page on, except on the last page, where the
 * whole list goes to keepWelcomeAnswers before the sign-up opens. The bar above the chat steps
 * back, or leaves for the sign-in from the first page.
 */
import { useState } from 'react';
import { useNavigate } from 'react-router';
import { useBrand } from '@/core/data/brand/useBrand';
import { NO_NAME } from '@/core/data/user/names';
import { useScreenView } from '@/core/platform/useScreenView';
import { ROUTES } from '@/core/routes';
import { type Forward, StepperBar } from '@/features/tutorials/pages/StepperBar';
import { keepWelcomeAnswers } from '@/screens/accounts/welcomeAnswers';
import { BotPages } from '../stepper/BotPages';
import { PageAnswer } from '../stepper/PageAnswer';
import { StepperFrame } from '../stepper/StepperFrame';
import { usePages } from '../stepper/usePages';
import { useStepper } from '../stepper/useStepper';
import { answersOf, brandedPage } from './welcomeChat';

/** The bot introduces the app to a visitor, and hands the answers on to the sign-up. */
export function WelcomeChatPage() {
  const navigate = useNavigate();
  const brand = useBrand();
  const pages = usePages('welcomePages');
  const stepper = useStepper(pages.data.length);
  const { step } = stepper;
  const [answers, setAnswers] = useState<string[]>([]);
  useScreenView('PageWelcome');

  function answer(value: string) {
    // The new state is seen only at the next render, so the last page has to hand on this local
    // list; `answers` would still lack the value just chosen.
    const given = [...answers, value];
    setAnswers(given);
    if (!stepper.isLast) return stepper.goTo(step + 1);
    keepWelcomeAnswers(given);
    navigate(ROUTES.SIGN_UP);
  }

  function forward(): Forward | undefined {
    // Passed pages count as typed, so Skip shows only on the furthest page. Once that is typed
    // there is no button and an answer is the only way on. Back at step 0 with `furthest` at 1, 0
    // < 1 gives Next, and step + 1 is a page already reached.
    if (!stepper.isTyped(step)) return { label: 'Skip', onClick: stepper.skip };
    return stepper.isPassed ? { label: 'Next', onClick: () => stepper.goTo(step + 1) } : undefined;
  }

  return (
    <StepperFrame pages={pages} step={step} name={NO_NAME} end={ROUTES.SIGN_UP}>
      <StepperBar
        steps={pages.data.length}
        step={step}
        onBack={() => (step > 0 ? stepper.goTo(step - 1) : navigate(ROUTES.SIGN_IN))}
        forward={forward()}
      />
      <BotPages pages={pages.data.map((page) => brandedPage(page, brand))} stepper={stepper}>
        {(page) =>
          answersOf(page, brand).map(({ value, label }) => (
            <PageAnswer key={value} onClick={() => answer(value)}>
              {label}
            </PageAnswer>
          ))
        }
      </BotPages>
    </StepperFrame>
  );
}
