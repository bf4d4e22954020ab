export interface ListedUser {
  name: string;
  email: string;
  code: string;
}

/** Spreadsheets save in UTF-8 or, on Windows, in the old Western code page. */
export function decodeList(file: ArrayBuffer): string {
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(file);
  } catch {
    return new TextDecoder('windows-1252').decode(file);
  }
}

/** A whole cell in quotes, which may hold separators and line breaks, and each quote twice. */
const QUOTED_CELL = /(?<=^|[,;\n][ \t]*)"([^"]*(?:""[^"]*)*)"(?=[ \t]*(?:[,;\r\n]|$))/g;

/** The first that gives a line its columns counts: in a list with semicolons, a name may hold a comma. */
const SEPARATORS = [/[,;]/, /;/, /,/];

/** The columns' names, and each further line as cells. A line with more or fewer cells than columns is empty. */
function readTable(text: string): string[][] {
  const quoted: string[] = [];
  const lines = text.replace(QUOTED_CELL, (_, cell) => `"${quoted.push(cell) - 1}"`).split(/\r?\n/);
  const textOf = (cell: string) =>
    cell
      .trim()
      .replace(/^"(\d+)"$/, (_, place) => quoted[place]?.replaceAll('""', '"') ?? '')
      .replace(/\s+/g, ' ')
      .trim();

  const width = lines[0]?.split(/[,;]/).length;
  return lines.map((line) => {
    const readings = SEPARATORS.map((separator) => line.split(separator));
    return (readings.find((cells) => cells.length === width) ?? []).map(textOf);
  });
}

/** Reads a CSV list of people to invite into these teams. One faulty row, and none is accepted. */
export function readUserList(text: string, ownCodes: string[]): { users: ListedUser[]; status: string } {
  const [columns = [], ...rows] = readTable(text);
  const users = new Map<string, ListedUser>();
  const refuse = (reason: string) => ({ users: [], status: `Error - ${reason}` });

  for (const [index, cells] of rows.entries()) {
    // Spreadsheets keep emptied rows as lines of separators.
    if (cells.every((cell) => !cell)) continue;
    const [name, email, team] = ['first_name', 'email', 'team_code'].map(
      (column) => cells[columns.indexOf(column)],
    );
    if (!name || !email || !team) return refuse(`Missing user information in row: ${index + 1}`);

    const code = `#${team.replace(/\W/g, '').toUpperCase()}`;
    if (!ownCodes.includes(code)) return refuse(`Team Code not available: ${code}`);
    if (users.has(email)) return refuse(`Duplicate email: ${email}`);
    users.set(email, { name, email, code });
  }
  return { users: [...users.values()], status: `${users.size} new user accounts found in the list!` };
}
