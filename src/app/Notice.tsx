/*
 * Follows noticeStore and shows its text in an alert, with a reload button if offered; an empty
 * text draws nothing, and closing calls clearNotice.
 */
import { useStore } from 'zustand';
import { clearNotice, noticeStore } from '@/core/data/notice';
import { InfoAlert } from '@/core/widgets/status/InfoAlert';
import { ReloadButton } from '@/core/widgets/status/ReloadButton';

/** Draws what `showNotice` was told. */
export function Notice() {
  const { text, offersReload } = useStore(noticeStore);
  return (
    text && (
      <InfoAlert
        alertText={text}
        alertOpenEvent
        closeHandler={clearNotice}
        openOnClick
        remedy={offersReload && <ReloadButton />}
      />
    )
  );
}
