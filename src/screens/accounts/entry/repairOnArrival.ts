import type { Account } from '@/core/data/gateway/accounts';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { repairRecord } from './createRecord';
import { entryProgress } from './entryProgress';
import { problemOf } from './problemOf';
import { Refusal } from './storeRecord';

/**
 * Repairs the record of an account that arrives signed in. The session tries again after a failure; the dialog
 * names it, but does not come back for the same failure once it is closed.
 */
export async function repairOnArrival(gateway: FirebaseGateway, account: Account): Promise<void> {
  try {
    await repairRecord(gateway, account);
    entryProgress.setState({ isDialogOpen: false }, true);
  } catch (error) {
    const problem = problemOf(error);
    if (error instanceof Refusal) {
      entryProgress.setState({ isDialogOpen: false, refusal: problem.message }, true);
    } else if (problem.message !== entryProgress.getState().problem?.message) {
      entryProgress.setState({ isDialogOpen: true, problem }, true);
    }
    throw error;
  }
}
