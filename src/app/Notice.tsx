import { useStore } from 'zustand';
import { clearNotice, noticeStore } from '@/core/data/notice';
import { InfoAlert } from '@/core/widgets/status/InfoAlert';

/** Draws what `showNotice` was told. */
export function Notice() {
  const { text } = useStore(noticeStore);
  return text && <InfoAlert alertText={text} alertOpenEvent closeHandler={clearNotice} openOnClick />;
}
