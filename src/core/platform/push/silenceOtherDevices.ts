import { lookUpAccount } from '@/core/data/gateway/accounts';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { transaction } from '@/core/data/gateway/database';
import { awaitsProof } from '@/core/data/session/proveEmail';
import { attempt } from '../attempt';
import { withoutOtherDevices } from './ownToken';

/**
 * A lost phone would go on showing the coach's words. So the push tokens of other devices go with the old password, also
 * when it was changed by mail: call this after each sign-in, too. Never fails.
 */
export const silenceOtherDevices = (gateway: FirebaseGateway, uid: string): Promise<void> =>
  attempt('look for a new password', async () => {
    const { passwordChangedAt } = await lookUpAccount(gateway);
    if (!passwordChangedAt) return;
    await transaction(gateway, async (step) => {
      const record = await step.get(gateway.user(uid));
      // A proof looks first whether the record has heard of this password, and then notes it.
      if (!record || record.passwordChangedAt === passwordChangedAt || awaitsProof(gateway, record)) return;
      step.update(gateway.user(uid), { passwordChangedAt, ...withoutOtherDevices(record) });
    });
  });
