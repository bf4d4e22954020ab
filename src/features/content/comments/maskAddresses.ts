const GENERIC =
  'aero arpa asia biz cat com coop edu gov info int jobs mil mobi museum name net org pro tel travel';
const COUNTRIES = `a[cdefgilmnoqrstuwxz] b[abdefghijmnorstvwyz] c[acdfghiklmnoruvxyz] d[ejkmoz] e[cegrstu] f[ijkmor]
  g[abdefghilmnpqrstuwy] h[kmnrtu] i[delmnoqrst] j[emop] k[eghimnrwyz] l[abcikrstuvy] m[acdghklmnopqrstuvwxyz]
  n[acefgilopruz] om p[aefghklmnrstwy] qa r[eouw] s[abcdeghijklmnortuvyz] t[cdfghjklmnoprtvwz] u[agkmsyz] v[aceginu]
  w[fs] y[etu] z[amw]`;

const ESCAPE = '%[0-9a-f]{2}';
const LOGIN_CHARACTER = `(?:[a-z0-9$_.+!*'(),;?&=-]|${ESCAPE})`;
const SCHEME = `(?:https?|rtsp)://(?:${LOGIN_CHARACTER}{1,64}(?::${LOGIN_CHARACTER}{1,25})?@)?`;
/** A name is tried from its beginning alone, or a text made of dots would hold its readers up for minutes. */
const BEGINNING = '(?<![a-z0-9]-{0,64}\\.?)';
const NAME = `${BEGINNING}(?:[a-z0-9][a-z0-9-]{0,64}\\.)+(?:${`${GENERIC} ${COUNTRIES}`.split(/\s+/).join('|')})`;
const NOT_ZERO = '25[0-5]|2[0-4]\\d|[01]\\d\\d|[1-9]\\d?';
const IP_ADDRESS = `(?:${NOT_ZERO})(?:\\.(?:${NOT_ZERO}|0)){3}`;
const PATH = `/(?:[a-z0-9;/?:@&=#~.+!*'(),_-]|${ESCAPE})*`;

const TYPED_URL_PATTERN = new RegExp(
  `(?:${SCHEME})?(?:${NAME}|${IP_ADDRESS})(?::\\d{1,5})?(?:${PATH})?(?:\\b|$)`,
  'gi',
);

/** What strangers get to read holds no web addresses: each becomes one "*". */
export const maskAddresses = (text: string): string => text.replace(TYPED_URL_PATTERN, '*');
