import { settings } from '@/core/settings';

/** Whether the page was served from one of the hosts for coaches and staff, or from a host below one. */
export const isCoachHost = (): boolean =>
  settings.coachHosts.some((host) => `.${window.location.hostname}`.endsWith(`.${host}`));
