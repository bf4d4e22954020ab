/*
 * Runs every service's address through `externalAddress` and checks the decoded parameters.
 */
import { expect, test } from 'vitest';
import { externalAddress } from '@/core/platform/openExternal';
import { shareAddresses } from './shareAddresses';

// The sample feedback holds "&", "#" and "?", which would cut a query short if left unencoded.
test.each(Object.entries(shareAddresses('Calm & clear #1?')))(
  '%s gets the whole feedback and a marked link',
  (_, address) => {
    const sent = [...(externalAddress(address)?.searchParams.values() ?? [])].join(' ');
    expect(sent).toContain('coaching experience! Calm & clear #1?');
    expect(sent).toMatch(/https:\/\/velmo\.example\?share=[A-Z]{2}B/);
    // Tested on the raw address, since `searchParams` would turn a "+" into a space unnoticed.
    expect(address).not.toContain('+');
  },
);
