import { showNotice } from '../notice';
import { reasonOf } from './reasonOf';

/** For `catch`, where no status line is there to say it. */
export const tellRefusal = (error: unknown) => showNotice(reasonOf(error));
