import { useOpened } from '../dialogs/useOpened';
import { InfoAlert } from './InfoAlert';

/** A banner that answers a tap: draw `alert`, and `tell` it what to say. To outlive the component, take `showNotice`. */
export function useAlert() {
  const { subject: text, show, dialog } = useOpened('');
  return {
    tell: show,
    alert: (
      <InfoAlert openOnClick alertText={text} alertOpenEvent={dialog.open} closeHandler={dialog.onClose} />
    ),
  };
}
