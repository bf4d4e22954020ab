/** The local cloud's address as the clients' `connect…Emulator` functions take it. */
export function emulatorAt(localCloud: string): [host: string, port: number] {
  const { hostname, port } = new URL(localCloud);
  return [hostname, Number(port || 80)];
}
