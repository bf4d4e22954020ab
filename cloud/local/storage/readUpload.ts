import type { IncomingMessage } from 'node:http';
import { buffer } from 'node:stream/consumers';
import * as v from 'valibot';
import { checked } from '../http/body';
import { HttpError } from '../http/HttpError';

/** Well above what the rules allow, so that it is they who refuse a picture that is a little too large. */
const LARGEST_BODY = 5 * 1024 * 1024;
const BLANK_LINE = '\r\n\r\n';

/** Both come back as headers of a download. */
const HeaderText = v.pipe(v.string(), v.regex(/^[ -~]*$/));
const Claims = v.object({
  contentType: v.optional(HeaderText, 'application/octet-stream'),
  cacheControl: v.optional(HeaderText),
});

/** An upload in one request has two parts: its metadata as JSON, then the bytes. */
export async function readUpload(request: IncomingMessage) {
  const { headers } = request;
  const boundary = /boundary="?([^";]+)/.exec(headers['content-type'] ?? '')?.[1];
  if (headers['x-goog-upload-protocol'] !== 'multipart' || !boundary) {
    throw new HttpError(400, 'Only uploads in one multipart request are served.');
  }
  if (!headers['content-length']) throw new HttpError(411, 'An upload must name its length.');
  if (Number(headers['content-length']) > LARGEST_BODY) throw new HttpError(413, 'The upload is too large.');

  const body = await buffer(request).catch(() => {
    throw new HttpError(400, 'The upload was broken off.');
  });
  const mark = `\r\n--${boundary}`;
  const claimsStart = body.indexOf(BLANK_LINE);
  const claimsEnd = body.indexOf(mark, claimsStart);
  const bytesStart = body.indexOf(BLANK_LINE, claimsEnd) + BLANK_LINE.length;
  const bytesEnd = body.lastIndexOf(`${mark}--`);
  if (claimsStart < 0 || claimsEnd < 0 || bytesStart < claimsEnd || bytesEnd < bytesStart) {
    throw new HttpError(400, 'The upload does not have its two parts.');
  }
  const claims = checked(Claims, jsonIn(body.toString('utf8', claimsStart, claimsEnd)));
  return { claims, bytes: body.subarray(bytesStart, bytesEnd) };
}

function jsonIn(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new HttpError(400, 'The metadata are not JSON.');
  }
}
