// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { sanitizeHtml } from './sanitizeHtml';

/**
 * A fragment has no `innerHTML`, so it is moved into a detached div and read back as text.
 */
function sanitized(html: string) {
  const frame = document.createElement('div');
  frame.append(sanitizeHtml(html) ?? '');
  return frame.innerHTML;
}

test('keeps formatting, lists, pictures and links', () => {
  const html =
    '<h2>Hi</h2><ul><li><b>a</b> <a href="https://a.example">b</a></li></ul><img src="https://a.example/c.png" alt="c">';
  expect(sanitized(html)).toBe(html);
});

// Each pair is an input and what must be left of it. A script goes with its content, while a form
// leaves its text behind. Of the styles, `margin-left: 40px` stays but `-900px` goes, as the
// pattern admits no minus sign; when no declaration is left, the attribute goes too. Kept ones are
// joined anew, which drops the final semicolon.
test.each([
  ['<p>a<script>alert(1)</script></p>', '<p>a</p>'],
  ['<img src="x" onerror="alert(1)">', '<img src="x">'],
  ['<a href="javascript:alert(1)">a</a>', '<a>a</a>'],
  ['<p style="position:fixed" class="MuiDialog-root" id="pageroot">a</p>', '<p>a</p>'],
  [
    '<p style="text-align: center; position: fixed; margin-left: 40px; color: rgb(1, 2, 3);">a</p>',
    '<p style="text-align: center; margin-left: 40px; color: rgb(1, 2, 3)">a</p>',
  ],
  ['<p style="color: url(https://a.example); margin-left: -900px; background-color: red">a</p>', '<p>a</p>'],
  ['<p>a</p><style>body{display:none}</style><iframe src="https://a.example"></iframe>', '<p>a</p>'],
  ['<form action="https://a.example">Password: <input name="password"></form>', 'Password: '],
])('disarms %s', (html, expected) => {
  expect(sanitized(html)).toBe(expected);
});
