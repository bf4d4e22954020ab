import { useEffect, useRef, useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { NluExampleResult } from '@/core/data/records/training';
import { askParser } from './askParser';
import { checkList, type Outcome, type Verdict } from './checkList';
import { keepResult, type ResultStore } from './resultStore';

export interface CheckReports {
  /** Once for a check that has come to its end without a failure. */
  onFigure?(figure: string): void;
  onInaccurate?(result: NluExampleResult, verdict: Exclude<Verdict, 'correct'>): unknown;
}

interface List extends CheckReports {
  entries: string[];
  intent: string | undefined;
  results: ResultStore;
}

export type CheckState = Outcome | { status: 'idle' | 'running' };

/** The check of one list: one run at a time, which stops when the component goes. */
export function useListCheck(list: List) {
  const gateway = useGateway();
  const [state, setState] = useState<CheckState>({ status: 'idle' });
  const running = useRef<AbortController>(undefined);
  const latest = useRef(list);
  useEffect(() => {
    latest.current = list;
  });
  useEffect(() => () => running.current?.abort(), []);

  async function start() {
    if (running.current) return;
    running.current = new AbortController();
    setState({ status: 'running' });
    const outcome = await checkList({
      entries: () => latest.current.entries,
      intent: list.intent,
      known: list.results.getState(),
      parse: (text) => askParser(gateway, text),
      async onResult(result, verdict) {
        keepResult(list.results, result);
        if (verdict !== 'correct') await latest.current.onInaccurate?.(result, verdict);
      },
      signal: running.current.signal,
    });
    running.current = undefined;
    setState(outcome);
    if (outcome.status === 'done' && outcome.figure) latest.current.onFigure?.(outcome.figure);
  }

  return { state, start };
}
