/*
 * Defines two cards for a person's record and the component that lays any such table of cards over
 * that record.
 */
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Person, UserRecord } from '@/core/data/records/user';
import { EditedRecord } from '@/features/editors/EditedRecord';
import { type CardTable, EditorCards } from '@/features/editors/EditorCards';

export const REBUILD_CARD = {
  editor: 'boolean',
  title: 'Notification set initiated? Reset with a False',
  params: ['mobileNotificationsInitiated', 'emailNotificationsInitiated'],
  setUpdate: true,
} as const;

export const GOALS_CARD = {
  editor: 'text',
  title: 'Goals, CTA',
  params: ['ctaText', 'achievementGoal'],
  // A filled goal also sets `hasOwnVision`. An emptied one adds nothing, so the flag is not taken
  // back here.
  updateExtraChange: ({ achievementGoal }: UserRecord) => (achievementGoal ? { hasOwnVision: true } : {}),
} as const;

/** A table of cards on the record of the inspected person. */
export function PersonCards({ user, cards }: { user: Person; cards: CardTable<UserRecord> }) {
  // Content and write link come from the same `user`, so an edit lands on the person shown.
  return (
    <EditedRecord<UserRecord> content={user} dbUpdateLink={useGateway().user(user.uid)}>
      <EditorCards cards={cards} />
    </EditedRecord>
  );
}
