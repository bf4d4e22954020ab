import { createContext } from 'react';

/** True for a dialog that takes the place of its empty frame, and so does not slide in once more. */
export const AppearsAtOnce = createContext(false);
