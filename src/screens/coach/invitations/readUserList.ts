export interface ListedUser {
  name: string;
  email: string;
  code: string;
}

const cellsOf = (line: string) => line.split(/[,;]/).map((cell) => cell.trim());

/** Reads a CSV list of people to invite into these teams. One faulty row, and none is accepted. */
export function readUserList(text: string, ownCodes: string[]): { users: ListedUser[]; status: string } {
  const [columns = [], ...lines] = text.split(/\r?\n/).map(cellsOf);
  const users = new Map<string, ListedUser>();
  const refuse = (reason: string) => ({ users: [], status: `Error - ${reason}` });

  for (const [index, cells] of lines.entries()) {
    if (cells.length !== columns.length) continue;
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
