import type { ReactNode } from 'react';
import type { Person } from '@/core/data/records/user';
import { fullName, isAnonymous } from '@/features/support/teams/clientName';
import { Fact, Heading } from '../texts';

interface Props {
  user: Person;
  name?: string;
  /** Further facts. */
  children?: ReactNode;
}

/** Who a dialog or a card is about. */
export function ClientHeading({ user, name = fullName(user), children }: Props) {
  return (
    <div>
      <Heading>{name}</Heading>
      <Fact label="Email:">{isAnonymous(user) ? 'Anonymous' : user.email}</Fact>
      {children}
    </div>
  );
}
