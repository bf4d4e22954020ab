import { useEffect, useMemo } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { serviceAddresses } from '@/core/settings';
import { createSpeech, type Speech } from './createSpeech';
import { fetchSpeech } from './fetchSpeech';
import { playAudio } from './playAudio';

/**
 * The coach's voice, as the person has set it; nothing where the deployment has no speech. Call it once for the
 * screen, and hand it to the view that has the word.
 */
export function useSpeech(): Speech | undefined {
  const gateway = useGateway();
  const { muteAudio = false, features } = useSessionUser();

  const speech = useMemo(() => {
    if (!serviceAddresses(gateway.localCloud).speech) return undefined;
    return createSpeech({ fetchAudio: (...request) => fetchSpeech(gateway, ...request), play: playAudio });
  }, [gateway]);

  // Not in an effect: a view asks for its pauses while it is first drawn.
  speech?.setMuted(muteAudio);
  speech?.setVoiceId(features?.voiceId);

  useEffect(() => speech?.cancel, [speech]);
  return speech;
}
