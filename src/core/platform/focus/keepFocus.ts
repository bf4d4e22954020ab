import { isMobile } from '../screen/isMobile';

const CONTROLS = 'a[href], button, input, select, textarea, [tabindex="0"], [contenteditable="true"]';
/** Of any type: each opens a phone's keyboard. */
const TEXT_FIELDS = ':read-write';

const isAble = (element: Element) =>
  element.isConnected && !element.matches(':disabled') && !element.closest('[inert]');

const isInSight = (element: Element) =>
  !element.closest('[aria-hidden="true"]') &&
  element.checkVisibility?.({ visibilityProperty: true }) !== false;

/** At work, and soon able again or gone. */
const isBusy = (element: Element) =>
  element.isConnected && Boolean(element.closest('[inert]') ?? element.querySelector('[role="progressbar"]'));

const controlsIn = (frame: Element) =>
  [...frame.querySelectorAll<HTMLElement>(CONTROLS)].filter(
    (control) => isAble(control) && isInSight(control) && control.tabIndex >= 0,
  );

/**
 * Where a control vanishes or is disabled under the person's finger, the browser drops the focus, and an open dialog
 * takes it back to its start. This hands it to what took the control's place, or else to its nearest neighbour.
 */
export function keepFocus(): void {
  let holder: HTMLElement | undefined;
  /** What keeps the holder's place while that is busy. */
  let stand: HTMLElement | undefined;
  let page = location.hash;
  let wasHandedOn = false;

  const hasNobody = () => {
    const { activeElement } = document;
    return !activeElement || [document.body, holder, stand].includes(activeElement as HTMLElement);
  };

  document.addEventListener('focusin', ({ target }) => {
    if (target === stand) return;
    holder = target as HTMLElement;
    stand = undefined;
    page = location.hash;
  });
  // Who taps beside everything has dropped the focus herself.
  document.addEventListener('focusout', ({ relatedTarget }) => {
    if (relatedTarget) return;
    queueMicrotask(() => {
      if (document.activeElement === document.body && holder && isAble(holder)) holder = undefined;
    });
  });

  // The key that has answered, or is still held, would press the next control as well.
  document.addEventListener('keypress', (event) => wasHandedOn && event.preventDefault(), true);
  document.addEventListener(
    'keydown',
    (event) => {
      if (!event.repeat) wasHandedOn = false;
      else if (wasHandedOn) event.preventDefault();
    },
    true,
  );

  new MutationObserver((changes) => {
    if (!holder || (isAble(holder) && !stand)) return;
    // A new page begins at its own start.
    if (!hasNobody() || location.hash !== page) {
      holder = undefined;
      stand = undefined;
    } else if (isAble(holder)) {
      holder.focus({ preventScroll: true });
      stand = undefined;
      wasHandedOn = true;
    } else if (isBusy(holder)) {
      stand ??= standBeside(holder);
      rest(stand);
    } else {
      const heir = holder.isConnected ? neighbourOf(holder) : successorOf(holder, changes);
      holder = undefined;
      stand = undefined;
      if (heir) rest(heir);
      wasHandedOn = Boolean(heir);
    }
  }).observe(document.body, {
    subtree: true,
    childList: true,
    attributes: true,
    attributeFilter: ['disabled', 'inert'],
  });
}

/** Focuses also what takes no focus by itself, for as long as it has it. */
function rest(element: HTMLElement) {
  if (!element.matches(CONTROLS) && !element.hasAttribute('tabindex')) {
    element.tabIndex = -1;
    element.addEventListener('blur', () => element.removeAttribute('tabindex'), { once: true });
  }
  element.focus({ preventScroll: true });
}

function standBeside(busy: HTMLElement) {
  const inert = busy.closest('[inert]');
  return (inert ?? busy).parentElement ?? document.body;
}

/** After sending, the text field; for an arrow at its end, the other arrow. */
function neighbourOf(control: HTMLElement) {
  const frame = control.closest('button[type="submit"]') ? control.closest('form') : control.parentElement;
  const field = frame && controlsIn(frame).find((each) => each.matches(TEXT_FIELDS));
  return field || nearestControl(control.parentElement, control);
}

function nearestControl(start: HTMLElement | null, place: Node | null): HTMLElement | undefined {
  const edge = start?.closest('[role="dialog"]')?.parentElement ?? document.body;
  for (let frame: HTMLElement | null = start; frame && frame !== edge; frame = frame.parentElement) {
    const controls = controlsIn(frame);
    const isBehind = (control: Element) =>
      !place || Boolean(place.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_FOLLOWING);
    const nearest = controls.find(isBehind) ?? controls.at(-1);
    // Nobody has asked for a field, and a phone's keyboard.
    if (nearest) return nearest.matches(TEXT_FIELDS) ? (start ?? undefined) : nearest;
  }
  return undefined;
}

function successorOf(gone: Node, changes: MutationRecord[]): HTMLElement | undefined {
  let removal: MutationRecord | undefined;
  for (let node = gone; !node.isConnected; node = removal.target) {
    removal = changes.find(({ removedNodes }) => [...removedNodes].some((removed) => removed.contains(node)));
    if (!removal) return undefined;
  }
  // A closed dialog has given the focus back already.
  if (!removal || removal.target === document.body) return undefined;

  const frame = removal.target as HTMLElement;
  const added = new Set(changes.flatMap(({ addedNodes }) => [...addedNodes]));
  const heir = [...frame.children].find((child) => added.has(child) && isInSight(child)) as
    | HTMLElement
    | undefined;
  if (!heir) return nearestControl(frame, removal.previousSibling);

  const control = heir.matches(CONTROLS) ? heir : controlsIn(heir)[0];
  // A phone's keyboard would cover what has just appeared.
  const next = !control || (isMobile() && control.matches(TEXT_FIELDS)) ? heir : control;
  // Far below, there is a long text to be read first.
  return next.getBoundingClientRect().top > window.innerHeight ? frame : next;
}
