import type { Speech } from '@/features/conversation/speech/createSpeech';

export interface ViewProps {
  speech: Speech | undefined;
  /** Without a connection a view offers nothing that answers. */
  isOnline: boolean;
}
