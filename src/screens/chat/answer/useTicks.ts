import { useEffect, useState } from 'react';

/** Counts up by one each interval, while it runs. */
export function useTicks(milliseconds: number, isRunning: boolean): number {
  const [ticks, setTicks] = useState(0);
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setTicks((count) => count + 1), milliseconds);
    return () => clearInterval(timer);
  }, [milliseconds, isRunning]);
  return ticks;
}
