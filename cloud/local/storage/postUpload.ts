/** An upload as the client sends it, for tests. */
export function postUpload(url: string, name: string, file: Blob, token?: string): Promise<Response> {
  const part = (type: string) => `--part\r\nContent-Type: ${type}\r\n\r\n`;
  const metadata = JSON.stringify({ contentType: file.type });
  return fetch(`${url}/v0/b/bucket/o?name=${encodeURIComponent(name)}`, {
    method: 'POST',
    headers: {
      'content-type': 'multipart/related; boundary=part',
      'x-goog-upload-protocol': 'multipart',
      ...(token && { authorization: `Firebase ${token}` }),
    },
    body: new Blob([part('application/json'), metadata, '\r\n', part(file.type), file, '\r\n--part--']),
  });
}
