/*
 * Wraps the quiz, imported dynamically under its export name, as a lazy dialog.
 */
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';

export const LazyQuiz = lazyDialog(() => import('./ProgramRecommendationQuiz'), 'ProgramRecommendationQuiz');
