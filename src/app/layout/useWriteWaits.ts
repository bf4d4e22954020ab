import { useEffect, useState } from 'react';
import { pendingWritesSent } from '@/core/data/gateway/doSignOut';
import { useGateway } from '@/core/data/gateway/GatewayContext';

const LOOK_EVERY_MS = 1000;

/** Whether a write waits on this device. The database only tells when none does, so this keeps asking. */
export function useWriteWaits(): boolean {
  const gateway = useGateway();
  const [waits, setWaits] = useState(false);

  useEffect(() => {
    let isAsking = false;
    function look() {
      setWaits(isAsking);
      if (isAsking) return;
      isAsking = true;
      const answered = () => {
        isAsking = false;
      };
      pendingWritesSent(gateway).then(answered, answered);
    }
    look();
    const timer = setInterval(look, LOOK_EVERY_MS);
    return () => clearInterval(timer);
  }, [gateway]);

  return waits;
}
