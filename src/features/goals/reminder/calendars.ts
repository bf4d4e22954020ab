import type { SvgIconComponent } from '@mui/icons-material';
import ReminderIcon from '@mui/icons-material/AddAlarmRounded';
import CalendarIcon from '@mui/icons-material/CalendarMonthRounded';
import DownloadIcon from '@mui/icons-material/FileDownloadOutlined';
import { type CalendarEvent, google, ics, office365, outlook, yahoo } from 'calendar-link';
import type { ComponentType } from 'react';
import { isBrowser } from '@/core/platform/flavour';
import { openExternal } from '@/core/platform/openExternal';
import { AppGlyphIcon } from '@/core/widgets/pictures/AppGlyphIcon';

export interface Calendar {
  label: string;
  Icon?: SvgIconComponent | ComponentType;
  /** For a calendar outside the app: how it gets the event, and what is said then. */
  outside?: { hand(event: CalendarEvent): void; text: string };
}

const linked = (label: string, link: (event: CalendarEvent) => string, name: string): Calendar => ({
  label,
  Icon: ReminderIcon,
  outside: {
    hand: (event) => openExternal(link(event)),
    text: `${name} calendar link opened in new window!`,
  },
});

/** The library leaves line breaks as they are, and each would begin a property of the writer's choice. */
const oneLine = (text = '') => text.replace(/[\r\n]+/g, ' ');

/** As a data address. A goal's words may be a creator's or a coach's. */
export const calendarFile = (event: CalendarEvent) =>
  ics({ ...event, title: oneLine(event.title), description: oneLine(event.description) });

/** Browsers refuse to open a data address in a window, but they save one. */
function download(event: CalendarEvent) {
  Object.assign(document.createElement('a'), { href: calendarFile(event), download: 'reminder.ics' }).click();
}

const FILES: Calendar[] = [
  {
    label: 'Apple Calendar',
    Icon: CalendarIcon,
    outside: { hand: download, text: 'Calendar file downloaded!' },
  },
  {
    label: 'Download .ics file',
    Icon: DownloadIcon,
    outside: { hand: download, text: 'Email calendar link opened in new window!' },
  },
];

export const NO_CALENDAR: Calendar = { label: 'Add to Calendar:' };

/** Each of them stores the app's own reminder as well. */
export const calendars = (): Calendar[] => [
  NO_CALENDAR,
  linked('Google Calendar', google, 'Google'),
  linked('Yahoo Calendar', yahoo, 'Yahoo'),
  linked('Office 365', office365, 'Office365'),
  linked('Outlook.com', outlook, 'Outlook'),
  ...(isBrowser() ? FILES : []),
  { label: 'App Reminder', Icon: AppGlyphIcon },
];

export const eventOf = (message: string, context: string, start: Date): CalendarEvent => ({
  title: message,
  description: `Velmo - ${context} - ${message}`,
  start,
  duration: [1, 'hour'],
  busy: true,
});
