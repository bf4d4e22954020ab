/** An address from its first "?" on, wherever that stands: hash routes carry their query after the "#". */
export function queryOf(address: string): string {
  const start = address.indexOf('?');
  return start < 0 ? '' : address.slice(start);
}
