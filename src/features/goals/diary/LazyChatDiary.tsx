import { lazyComponent } from '@/core/widgets/lazyComponent';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';

export const LazyChatDiary = lazyComponent(
  () => import('./ChatDiary'),
  'ChatDiary',
  <LoadingProgress type="LoadingPageAnimated" loadingText="loading diary" />,
);
