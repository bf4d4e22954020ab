/** The one place that reads the device's clock. Tests move it with fake timers, journeys with the browser's. */
export const now = (): Date => new Date();
