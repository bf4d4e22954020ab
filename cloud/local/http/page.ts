import { reply } from './Reply';

class Markup {
  readonly text: string;

  constructor(text: string) {
    this.text = text;
  }
}

type Content = Markup | string | false | undefined | Content[];

function render(content: Content): string {
  if (content instanceof Markup) return content.text;
  if (Array.isArray(content)) return content.map(render).join('');
  return (content || '').replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}

/** A template in which every value is escaped, unless it is such a template itself. */
export function html(parts: TemplateStringsArray, ...values: Content[]) {
  return new Markup(parts.map((part, index) => part + render(values[index])).join(''));
}

const STYLE = html`<style>
  :root { color-scheme: light dark; --accent: light-dark(#0b6b78, #7fd3df); }
  * { box-sizing: border-box; }
  body { max-width: 40rem; margin: 0 auto; padding: 1.5rem 1rem; font: 1rem/1.5 system-ui, sans-serif;
    background: light-dark(#f3f5f6, #14181a); overflow-wrap: anywhere; }
  h1 { margin: 0 0 1rem; font-size: 1.6rem; }
  h2 { margin: 0.25rem 0; font-size: 1.15rem; }
  article, form { margin: 1rem 0; padding: 1rem 1.25rem; border-radius: 0.75rem;
    background: light-dark(#fff, #22282b); box-shadow: 0 1px 3px #0003; }
  article p { margin: 0.5rem 0; white-space: pre-line; }
  small { color: light-dark(#566065, #aab4b9); }
  a { color: var(--accent); }
  input { display: block; width: 100%; margin: 0.25rem 0 0.75rem; padding: 0.6rem; font: inherit; }
  button, .button { display: inline-block; margin: 0.25rem 0.5rem 0.25rem 0; padding: 0.55rem 1.1rem; border: 0;
    border-radius: 2rem; font: inherit; font-weight: 600; text-decoration: none; cursor: pointer;
    color: light-dark(#fff, #14181a); background: var(--accent); }
  [role='alert'] { color: light-dark(#b3261e, #ffb4ab); }
</style>`;

/** One of the few pages that the local cloud shows by itself. */
export function page(title: string, content: Content, status = 200) {
  const document = html`<!doctype html>
    <html lang="en">
      <meta charset="utf-8">
      <meta name="viewport" content="width=device-width, initial-scale=1">
      <link rel="icon" href="data:,">
      <title>${title}</title>
      ${STYLE}
      <main><h1>${title}</h1>${content}</main>
    </html>`;
  return reply('text/html', document.text, status);
}
