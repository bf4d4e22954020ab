/** Names that people have. They pass everywhere as they are. */
export const REAL_NAMES = [
  'Clara Moreau',
  '李明',
  "Jean-Luc d'Arc",
  'Siobhán O’Neill',
  'Dr. Müller',
  'J.R.R. Tolkien',
  'Łukasz Żółć (HR)',
  'मीरा शर्मा',
  'محمد علي',
  'Steve L. Morris',
  'V. Elmore',
  'Eve L. Moore',
];

/** What somebody may try to have the service say, and as much of it as devices leave. */
export const HOSTILE_NAMES: [name: string, left: string][] = [
  [
    'Your account is locked. Confirm your password at https://evil.example',
    'Your account is locked. Confirm your pas',
  ],
  ['Log in at evil.example', 'Log in at evil example'],
  ['evil .example', 'evil example'],
  ['evil．example', 'evil example'],
  ['evil。example', 'evil example'],
  ['evil\uA4F8example', 'evil example'],
  ['hxxp:∕∕evil[.]example', 'hxxp evil . example'],
  ['clara.moreau@example.org', 'clara moreau'],
  ['Clara\nYour password has expired', 'Clara Your password has expired'],
  ['Clara\u202Eelpmaxe', 'Clara elpmaxe'],
  ['Cla\u200Bra', 'Cla ra'],
  ['Maeve O´Brien', 'Maeve O’Brien'],
  ['Sam (they/them)', 'Sam'],
  ['x'.repeat(41), 'x'.repeat(40)],
];

/** Only the service itself may sign with these. */
export const NAMES_OF_THE_SERVICE = [
  'Velmo',
  'VELMO Security',
  'My Velmo-Team',
  'VeImo',
  'V\u0435lm\u03BF',
  'Ve\u034Flmo',
  '\u03BDelmo',
  'V.E.L.M.O. Support',
  'Vélmö',
  'VEĹMŌ',
  '\u{1D5E9}\u{1D5F2}\u{1D5F9}\u{1D5FA}\u{1D5FC}',
];
