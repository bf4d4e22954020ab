// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { cleanPaste, cleanRichText, countWords, plainText } from './cleanRichText';

// Input, cleaned text and word count. The count includes tags: `<p>two words</p>` becomes " two
// words ", which splits at its blanks into four pieces, the outer two empty.
test.each([
  ['<p>two words</p>', '<p>two words</p>', 4],
  ['<p>a<strong>b</strong>c<em>d</em></p>', '<p>a <strong> b</strong> c <em> d</em> </p>', 13],
  ['<p>it&rsquo;s&nbsp;&nbsp;so<br>\nthen</p>', "<p>it's so then</p>", 5],
  ['<img src="a" WIDTH="300" height="200">', '<img src="a" width="100%" height="auto">', 2],
  ['<p onclick="alert(1)">a<script>alert(1)</script></p>', '<p>a</p>', 3],
])('cleans and counts %s', (html, cleaned, words) => {
  expect(cleanRichText(html)).toBe(cleaned);
  expect(countWords(cleaned)).toBe(words);
  // A text is cleaned when its input is left, and again at Save.
  expect(cleanRichText(cleaned)).toBe(cleaned);
});

test('pasted headings become small ones', () => {
  // Levels 1 and 3 become 5 and 6, and level 5 stays. The class and the script fall to the
  // sanitizing.
  expect(cleanPaste('<H1 class="a">a</H1><h3>b</h3><h5>c</h5><script>d</script>')).toBe(
    '<h5>a</h5><h6>b</h6><h5>c</h5>',
  );
});

test('the plain text keeps blocks apart', () => {
  // The inline `<b>` must not split "two", and the escaped one is text, not a tag.
  expect(plainText('<h5>One</h5><p>t<b>w</b>o<br>three &lt;b&gt;</p>')).toBe('One two three <b>');
});
