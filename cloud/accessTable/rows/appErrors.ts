import { add, list } from '../operations';
import { allowed, type Family, refused } from '../Row';

const report = (userId: string) => add('appErrors', { userId, errorMessage: 'It broke' });

export const APP_ERRORS: Family = {
  name: 'error reports',
  rows: [
    allowed('ulla', 'reports an error', report('ulla')),
    allowed('ulla', 'reports an error without her uid', report('not available')),
    refused('ulla', "reports an error in Vera's name", report('vera')),
    refused('visitor', 'reports an error', report('not available')),
    refused('ulla', 'reads the reports', list('appErrors')),
  ],
};
