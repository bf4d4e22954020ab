/*
 * Shows a client's name and email with optional facts below; for an anonymous client the word
 * 'Anonymous' replaces the address, even if the record holds one.
 */
import type { ReactNode } from 'react';
import type { Person } from '@/core/data/records/user';
import { clientName, isAnonymous } from '@/features/support/teams/clientName';
import { Fact, Heading } from '../texts';

interface Props {
  user: Person;
  /** Further facts. */
  children?: ReactNode;
}

/** Who a dialog or a card is about. */
export function ClientHeading({ user, children }: Props) {
  return (
    <div>
      <Heading>{clientName(user)}</Heading>
      <Fact label="Email:">{isAnonymous(user) ? 'Anonymous' : user.email}</Fact>
      {children}
    </div>
  );
}
