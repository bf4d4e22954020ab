import { useState } from 'react';
import { InfoAlert } from './InfoAlert';

/** A banner that answers a tap: draw `alert`, and `tell` it what to say. To outlive the component, take `showNotice`. */
export function useAlert() {
  // The text stays while the banner fades.
  const [{ text, isOpen }, setShown] = useState({ text: '', isOpen: false });
  const close = () => setShown((shown) => ({ ...shown, isOpen: false }));
  return {
    tell: (text: string) => setShown({ text, isOpen: true }),
    alert: <InfoAlert openOnClick alertText={text} alertOpenEvent={isOpen} closeHandler={close} />,
  };
}
