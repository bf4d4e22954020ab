/** The time of the local cloud. A test can set it; it goes on from there. */
export function createClock() {
  let offset = 0;
  return {
    now: () => new Date(Date.now() + offset),
    /** Without a time, the clock is the machine's again. */
    set(time?: Date) {
      offset = time ? time.getTime() - Date.now() : 0;
    },
  };
}

export type SettableClock = ReturnType<typeof createClock>;
