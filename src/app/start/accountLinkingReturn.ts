import { queryOf } from '@/core/platform/queryOf';
import { ROUTES } from '@/core/routes';

/**
 * The voice assistant sends people back to the bare address with a query. Gives the address of the profile, which
 * completes the linking, or nothing when this is no such return.
 */
export function accountLinkingReturn(address: string): string | undefined {
  const query = queryOf(address);
  const parameters = new URLSearchParams(query);
  const isReturn =
    parameters.get('scope') === 'alexa::skills:account_linking' &&
    parameters.get('code') &&
    parameters.get('state');
  return isReturn ? `/#${ROUTES.PROFILE}${query}` : undefined;
}
