import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { unlessRefused } from '@/core/data/unlessRefused';
import { recentRating, type Subject, saveRating } from './measurements';
import { SatisfactionSlider } from './SatisfactionSlider';

/** The dial of a module or of the vision. Key it by its subject. */
export function SubjectRating({ subject, hideText }: { subject: Subject; hideText?: boolean }) {
  const gateway = useGateway();
  const user = useSessionUser();
  const [value, setValue] = useState(() => recentRating(user.uid, subject.key));

  function rate(rating: number) {
    setValue(rating);
    const saved = saveRating(gateway, user, subject, rating);
    saved.catch(() => setValue(value));
    unlessRefused(gateway, saved, 'saveRating');
  }

  return (
    <SatisfactionSlider
      question={subject.question}
      text={hideText ? undefined : subject.text}
      value={value}
      onRate={rate}
    />
  );
}
