import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { showNotice } from '@/core/data/notice';
import { loadPatiently } from '@/core/platform/connection/loadPatiently';
import { isReplaced } from '@/core/platform/connection/newRelease';

const OVERDUE_AFTER_MS = 10_000;
/** Without a connection it is certain at once. What the phone has on board arrives sooner. */
const OVERDUE_OFFLINE_MS = 1000;
const OVERDUE_TEXT = 'This part of the app has not arrived yet. If you are online, please reload the page.';

type PropsOf<C> = C extends ComponentType<infer P> ? P & object : never;

interface Code<Props> {
  /** Missing while the code is on its way. */
  outcome?: { Component: ComponentType<Props> } | { error: unknown };
  preload(): Promise<void>;
  placeholder: ReactNode;
}

/**
 * A component whose code is fetched when it is first drawn, or earlier by `preload`. Unlike React's `lazy` it
 * outlasts a lost connection, needs no `Suspense`, and shows as soon as its code is there.
 */
export function lazyComponent<Module, Name extends keyof Module>(
  load: () => Promise<Module>,
  name: Name,
  placeholder: ReactNode = null,
) {
  type Props = PropsOf<Module[Name]>;
  const code: Code<Props> = { preload, placeholder };
  let loading: Promise<void> | undefined;

  async function fetchCode() {
    try {
      code.outcome = { Component: (await loadPatiently(load))[name] as ComponentType<Props> };
    } catch (error) {
      code.outcome = { error };
    }
  }

  function preload() {
    loading ??= fetchCode();
    return loading;
  }

  return Object.assign((props: Props) => <WhenLoaded code={code} props={props} />, {
    preload,
    isLoaded: () => code.outcome !== undefined,
  });
}

function WhenLoaded<Props extends object>({ code, props }: { code: Code<Props>; props: Props }) {
  const [outcome, setOutcome] = useState(code.outcome);
  useEffect(() => {
    code.preload().then(() => setOutcome(code.outcome));
  }, [code]);

  // Without a placeholder nothing else would say so, and with one it would turn for ever once the code is gone.
  const isGone = useStore(isReplaced);
  const needsWord = !outcome && (isGone || !code.placeholder);
  useEffect(() => {
    if (!needsWord) return;
    const patience = navigator.onLine ? OVERDUE_AFTER_MS : OVERDUE_OFFLINE_MS;
    const timer = setTimeout(() => showNotice(OVERDUE_TEXT), patience);
    return () => clearTimeout(timer);
  }, [needsWord]);

  if (!outcome) return code.placeholder;
  if ('error' in outcome) throw outcome.error;
  return <outcome.Component {...props} />;
}
