import { useStore } from 'zustand';
import { clearNotice, noticeStore } from '@/core/data/notice';
import { lazyComponent } from '@/core/widgets/lazyComponent';

const InfoAlert = lazyComponent(() => import('@/core/widgets/InfoAlert'), 'InfoAlert');

/** Draws what `showNotice` was told. */
export function Notice() {
  const { text } = useStore(noticeStore);
  return text && <InfoAlert alertText={text} alertOpenEvent closeHandler={clearNotice} openOnClick />;
}
