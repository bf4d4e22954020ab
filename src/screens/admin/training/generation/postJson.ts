/** Posts JSON and gives the reply's JSON, unchecked. Fails for a status outside 200 to 299. */
export async function postJson(address: string, body: object): Promise<unknown> {
  const response = await fetch(address, {
    method: 'POST',
    mode: 'cors',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`The service answered with status ${response.status}.`);
  return response.json();
}
