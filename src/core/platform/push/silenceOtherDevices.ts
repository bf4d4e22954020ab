import { passwordChangedAt } from '@/core/data/gateway/accounts';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { transaction } from '@/core/data/gateway/database';
import { attempt } from '../attempt';
import { withoutOtherDevices } from './ownToken';

/**
 * A lost phone would go on showing the coach's words. So the push tokens of other devices go with the old password, also
 * when it was changed by mail: call this after each sign-in, too. Never fails.
 */
export const silenceOtherDevices = (gateway: FirebaseGateway, uid: string): Promise<void> =>
  attempt('look for a new password', async () => {
    const changedAt = await passwordChangedAt(gateway);
    if (!changedAt) return;
    await transaction(gateway, async (step) => {
      const record = await step.get(gateway.user(uid));
      if (!record || record.passwordChangedAt === changedAt) return;
      step.update(gateway.user(uid), { passwordChangedAt: changedAt, ...withoutOtherDevices(record) });
    });
  });
