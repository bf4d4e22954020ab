import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { MemoryRouter } from 'react-router';
import { onTestFinished } from 'vitest';
import { createStore } from 'zustand';
import { AppThemeProvider } from '@/app/theme/AppThemeProvider';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { GatewayContext } from '@/core/data/gateway/GatewayContext';
import type { UserRecord } from '@/core/data/records/user';
import type { Session } from '@/core/data/session/createSession';
import { SessionContext } from '@/core/data/session/SessionContext';
import { trackConnection } from '@/core/platform/connection/trackConnection';
import { connectionWatches } from '@/core/platform/connection/useConnection';

// The page of the tests has no layout, so no size ever changes.
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

// What a widget waits for may arrive after the last test, when the page is gone. React still asks its window then.
Object.assign(Object.getPrototypeOf(globalThis), { window: {} });

/** Draws a widget for the length of a test. The file needs the line "@vitest-environment jsdom". */
export function draw(widget: ReactNode): void {
  const frame = document.body.appendChild(document.createElement('div'));
  const root = createRoot(frame);
  onTestFinished(() => {
    root.unmount();
    frame.remove();
  });
  flushSync(() =>
    root.render(
      <MemoryRouter>
        <AppThemeProvider>{widget}</AppThemeProvider>
      </MemoryRouter>,
    ),
  );
}

/**
 * The same on the device of a signed-in person, such as `testCloud().person` makes. Her record stays as it is given,
 * and she stays connected.
 */
export function drawAs(
  { gateway, user }: { gateway: FirebaseGateway; user: UserRecord },
  widget: ReactNode,
): void {
  const connection = trackConnection(() => {});
  connection.report(true);
  connectionWatches.set(gateway, connection.store);
  draw(
    <GatewayContext value={gateway}>
      <SessionContext value={createStore(() => ({ user })) as unknown as Session}>{widget}</SessionContext>
    </GatewayContext>,
  );
}

export const pageText = () => document.body.textContent;

/** Presses the button of that name. */
export function press(name: string): void {
  const button = [...document.querySelectorAll('button')].find(
    (candidate) => (candidate.getAttribute('aria-label') ?? candidate.textContent) === name,
  );
  if (!button) throw new Error(`No button is named "${name}"`);
  flushSync(() => button.click());
}

/** Presses Escape in the uppermost dialog. */
export function pressEscape(): void {
  const dialog = [...document.querySelectorAll('[role=dialog]')].at(-1);
  flushSync(() => dialog?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true })));
}

/** Fills a field, as a keyboard would. */
export function typeInto(field: HTMLInputElement | HTMLTextAreaElement | null | undefined, text: string) {
  if (!field) throw new Error('There is no such field');
  // React listens on the element itself, and would take an assigned text for its own.
  Reflect.set(Object.getPrototypeOf(field), 'value', text, field);
  flushSync(() => field.dispatchEvent(new Event('input', { bubbles: true })));
}
