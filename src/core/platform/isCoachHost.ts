import { settings } from '@/core/settings';

/** Whether the page was served from one of the hosts for coaches and staff. */
export const isCoachHost = (): boolean => settings.coachHosts.includes(window.location.hostname);
