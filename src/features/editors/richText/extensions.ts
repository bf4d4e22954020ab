/*
 * Sets up what the editor can contain and adds an indent to Tiptap's own extensions. The indent is
 * a whole-number level on paragraphs and headings, written to HTML as a left margin and read back
 * from there. `indent` changes that level, or the nesting when the cursor is in a list.
 */
import { type Editor, Extension } from '@tiptap/core';
import Image from '@tiptap/extension-image';
import { TableKit } from '@tiptap/extension-table';
import TextAlign from '@tiptap/extension-text-align';
import { Color, TextStyle } from '@tiptap/extension-text-style';
import { CharacterCount } from '@tiptap/extensions';
import StarterKit from '@tiptap/starter-kit';

const BLOCKS = ['paragraph', 'heading'];
const INDENT_PX = 20;
const DEEPEST_INDENT = 10;

const Indent = Extension.create({
  name: 'indent',
  addGlobalAttributes: () => [
    {
      types: BLOCKS,
      attributes: {
        indent: {
          default: 0,
          // A margin of 40px gives level 2. Without a margin `parseInt` yields NaN, which becomes
          // 0.
          parseHTML: ({ style }) => Math.round(Number.parseInt(style.marginLeft, 10) / INDENT_PX) || 0,
          renderHTML: ({ indent }) => (indent > 0 ? { style: `margin-left: ${indent * INDENT_PX}px` } : {}),
        },
      },
    },
  ],
});

/** Moves the selected blocks in or out. In a list the item changes its level. */
export function indent(editor: Editor, step: 1 | -1) {
  const chain = editor.chain().focus();
  if (editor.isActive('listItem')) {
    return (step > 0 ? chain.sinkListItem('listItem') : chain.liftListItem('listItem')).run();
  }
  return chain
    .command(({ tr }) => {
      tr.doc.nodesBetween(tr.selection.from, tr.selection.to, (node, position) => {
        // A bare `return` still descends into the children, so a paragraph inside a quote is
        // reached.
        if (!BLOCKS.includes(node.type.name)) return;
        // Level 0 can't go further out nor level 10 further in, which caps the margin at 200px.
        const depth = Math.min(Math.max(node.attrs.indent + step, 0), DEEPEST_INDENT);
        // Setting an attribute shifts no positions, so those of the ongoing walk stay right.
        if (depth !== node.attrs.indent) tr.setNodeAttribute(position, 'indent', depth);
      });
      return true;
    })
    .run();
}

/** Only what `sanitizeHtml` lets through to a reader. */
export const EXTENSIONS = [
  // A paragraph that the widget appends by itself would count as an edit.
  StarterKit.configure({ trailingNode: false, link: { openOnClick: false } }),
  TableKit,
  Image.configure({ inline: true, allowBase64: true }),
  TextAlign.configure({ types: BLOCKS }),
  Indent,
  TextStyle,
  Color,
  CharacterCount,
];
