import type { WriteDuty } from '../Duty';
import { teamCode } from './teamCode';

/** A sign-up reads only `signupCodes`, which the app never writes. Each active team has its record there. */
export const keepTeamCode: WriteDuty = {
  on: 'write',
  path: 'groups/{code}',
  run(backend, { params: { code = '' }, after }) {
    const path = `signupCodes/${code}`;
    if (after?.active === true) backend.set(path, teamCode(code, after));
    else backend.remove(path);
  },
};
