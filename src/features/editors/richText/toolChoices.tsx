/*
 * Builds the entries of the toolbar's menus. Each one goes through `choice`, which pairs a name
 * with editor commands and, for a format, with a flag that tells whether it is in force. Flags and
 * lists reflect the editor at the time of the call, so they have to be built anew when the
 * selection changes.
 */
import type { Theme } from '@mui/material/styles';
import type { ChainedCommands, Editor } from '@tiptap/core';
import { Swatch } from '../values/Swatch';
import type { ToolChoice } from './ToolButton';

/**
 * `steps` only adds commands to the chain. Starting and running it happens here, and not before
 * the entry is picked.
 */
const choice = (
  editor: Editor,
  name: string,
  steps: (chain: ChainedCommands) => ChainedCommands,
  isOn?: boolean,
): ToolChoice => ({ name, isOn, run: () => steps(editor.chain().focus()).run() });

export function paragraphStyles(editor: Editor) {
  const isQuote = editor.isActive('blockquote');
  // Headings and normal text replace a quote instead of standing inside it, so the quote is lifted
  // first.
  const unquoted = (chain: ChainedCommands) => (isQuote ? chain.unsetBlockquote() : chain);
  // Levels 5 and 6 are also the ones that `cleanPaste` gives to pasted headings.
  const heading = (name: string, level: 5 | 6) =>
    choice(
      editor,
      name,
      (chain) => unquoted(chain).setHeading({ level }),
      editor.isActive('heading', { level }),
    );
  // Text in a quote is a paragraph as well, so "Normal" also checks `isQuote`. Otherwise two
  // entries would be marked at once.
  return [
    heading('Heading', 5),
    heading('Heading2', 6),
    choice(
      editor,
      'Normal',
      (chain) => unquoted(chain).setParagraph(),
      editor.isActive('paragraph') && !isQuote,
    ),
    choice(editor, 'Quote', (chain) => chain.toggleBlockquote(), isQuote),
  ];
}

export const alignments = (editor: Editor) =>
  ['Left', 'Center', 'Right', 'Justify'].map((name) => {
    // The shown name doubles as the value, so "Justify" sets `justify`.
    const textAlign = name.toLowerCase();
    return choice(editor, name, (chain) => chain.setTextAlign(textAlign), editor.isActive({ textAlign }));
  });

/**
 * Spreading splits the string into its characters. The 30 symbols fill five rows of the toolbar's
 * six columns, and each must occur once, since it is also its entry's key.
 */
export const symbols = (editor: Editor) =>
  [...'–—…•«»©®™§°¶€£¥±×÷≈≠≤≥½∞←→↑↓✓★'].map((symbol) =>
    choice(editor, symbol, (chain) => chain.insertContent(symbol)),
  );

/** Middle tones, since readers see the text on a light ground or on a dark one. */
export function textColors(editor: Editor, palette: Theme['palette']): ToolChoice[] {
  const colors = {
    Red: palette.themeAlertRed,
    Orange: palette.themeAlertOrange,
    Green: palette.themeAlertGreen,
    Teal: palette.themeTeal,
    Blue: palette.themeBlue,
    Grey: palette.themeGrey,
  };
  // "Default" removes the color instead of setting one, so the text takes that of its surroundings
  // again.
  return [
    choice(editor, 'Default', (chain) => chain.unsetColor()),
    ...Object.entries(colors).map(([name, color]) => ({
      ...choice(editor, name, (chain) => chain.setColor(color)),
      look: (
        <>
          <Swatch color={color} />
          {name}
        </>
      ),
    })),
  ];
}

/**
 * Inside a table the entries change it. Elsewhere the only one inserts a new table of three rows
 * and two columns.
 */
export const tableChoices = (editor: Editor) =>
  editor.isActive('table')
    ? [
        choice(editor, 'Add row', (chain) => chain.addRowAfter()),
        choice(editor, 'Add column', (chain) => chain.addColumnAfter()),
        choice(editor, 'Delete row', (chain) => chain.deleteRow()),
        choice(editor, 'Delete column', (chain) => chain.deleteColumn()),
        choice(editor, 'Delete table', (chain) => chain.deleteTable()),
      ]
    : [choice(editor, 'Insert table', (chain) => chain.insertTable({ rows: 3, cols: 2 }))];
