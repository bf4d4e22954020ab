/*
 * Draws the formatting tools and turns clicks into Tiptap commands. Most of them act on the
 * selection at once, while links and pictures take a detour through state of their own: a typed
 * address, a chosen file or the picture being edited. Pressed states are read from the editor
 * while rendering, so they are as fresh as the last render, which the widget brings about on each
 * transaction. Full size and source view belong to the caller and arrive as a flag with its
 * toggle.
 */
import SourceIcon from '@mui/icons-material/Code';
import CropIcon from '@mui/icons-material/Crop';
import SymbolIcon from '@mui/icons-material/EmojiSymbols';
import AlignIcon from '@mui/icons-material/FormatAlignLeft';
import BoldIcon from '@mui/icons-material/FormatBold';
import ClearIcon from '@mui/icons-material/FormatClear';
import ColorIcon from '@mui/icons-material/FormatColorText';
import OutdentIcon from '@mui/icons-material/FormatIndentDecrease';
import IndentIcon from '@mui/icons-material/FormatIndentIncrease';
import ItalicIcon from '@mui/icons-material/FormatItalic';
import BulletsIcon from '@mui/icons-material/FormatListBulleted';
import NumbersIcon from '@mui/icons-material/FormatListNumbered';
import StyleIcon from '@mui/icons-material/FormatSize';
import UnderlineIcon from '@mui/icons-material/FormatUnderlined';
import FullSizeIcon from '@mui/icons-material/Fullscreen';
import ImageIcon from '@mui/icons-material/ImageOutlined';
import LinkIcon from '@mui/icons-material/Link';
import TableIcon from '@mui/icons-material/TableChartOutlined';
import Box from '@mui/material/Box';
import { useTheme } from '@mui/material/styles';
import TextField from '@mui/material/TextField';
import type { Editor } from '@tiptap/core';
import { useRef, useState } from 'react';
import { showNotice } from '@/core/data/notice';
import { EditDialog } from '@/core/widgets/dialogs/EditDialog';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { asDataUri, loadPicture } from '../pictures/loadPicture';
import { shrink } from '../pictures/redraw';
import { indent } from './extensions';
import { ToolButton, ToolMenu } from './ToolButton';
import { alignments, paragraphStyles, symbols, tableChoices, textColors } from './toolChoices';

/**
 * The dynamic import lets the dialog and its crop library be fetched apart from the toolbar.
 */
const PictureEditor = lazyComponent(() => import('./PictureEditor'), 'PictureEditor');

interface View {
  isOn: boolean;
  toggle(): void;
}

export function Toolbar({ editor, fullSize, source }: { editor: Editor; fullSize: View; source: View }) {
  const { palette } = useTheme();
  // A function, because a chain gathers the steps of one transaction and ends with `run`, so each
  // click needs a new one. `focus` brings the cursor back into the text.
  const chain = () => editor.chain().focus();
  // Gives a button its pressed state together with its click. `type` has to be the name of a mark
  // or node as the editor's schema knows it.
  const toggle = (type: string, run: () => unknown) => ({ isOn: editor.isActive(type), onClick: run });
  // While the source is shown only the two view buttons remain, since the others would act on the
  // hidden editor.
  return (
    <Box
      role="group"
      aria-label="Formatting"
      sx={{
        position: 'sticky',
        top: 0,
        zIndex: 2,
        display: 'flex',
        flexWrap: 'wrap',
        padding: 0.5,
        borderBottom: 1,
        borderColor: 'hairline',
        borderRadius: 'inherit',
        borderEndStartRadius: 0,
        borderEndEndRadius: 0,
        backgroundColor: 'backPaper',
      }}
    >
      <ToolButton name="Full size" Icon={FullSizeIcon} isOn={fullSize.isOn} onClick={fullSize.toggle} />
      {!source.isOn && (
        <>
          <ToolMenu name="Paragraph style" Icon={StyleIcon} choices={paragraphStyles(editor)} />
          <ToolButton name="Bold" Icon={BoldIcon} {...toggle('bold', () => chain().toggleBold().run())} />
          <ToolButton
            name="Underline"
            Icon={UnderlineIcon}
            {...toggle('underline', () => chain().toggleUnderline().run())}
          />
          <ToolButton
            name="Italic"
            Icon={ItalicIcon}
            {...toggle('italic', () => chain().toggleItalic().run())}
          />
          <ToolMenu name="Alignment" Icon={AlignIcon} choices={alignments(editor)} />
          <ToolButton name="Indent" Icon={IndentIcon} onClick={() => indent(editor, 1)} />
          <ToolButton name="Outdent" Icon={OutdentIcon} onClick={() => indent(editor, -1)} />
          <ToolButton
            name="Bulleted list"
            Icon={BulletsIcon}
            {...toggle('bulletList', () => chain().toggleBulletList().run())}
          />
          <ToolButton
            name="Numbered list"
            Icon={NumbersIcon}
            {...toggle('orderedList', () => chain().toggleOrderedList().run())}
          />
          <ToolMenu name="Special symbols" Icon={SymbolIcon} choices={symbols(editor)} columns={6} />
          <ToolButton
            name="Remove formatting"
            Icon={ClearIcon}
            onClick={() => chain().unsetAllMarks().clearNodes().run()}
          />
          <ToolMenu name="Text color" Icon={ColorIcon} choices={textColors(editor, palette)} />
          <LinkTool editor={editor} />
          <ToolMenu name="Table" Icon={TableIcon} choices={tableChoices(editor)} />
          <PictureTool editor={editor} />
        </>
      )}
      <ToolButton name="HTML source" Icon={SourceIcon} isOn={source.isOn} onClick={source.toggle} />
    </Box>
  );
}

function LinkTool({ editor }: { editor: Editor }) {
  // Undefined means closed, while an empty string is an open dialog without an address. A plain
  // truth test would confuse the two.
  const [typed, setTyped] = useState<string>();

  // Being async, it turns the error thrown below into a rejected promise for `EditDialog`.
  async function save(address: string) {
    // Widens the selection to the whole link, so a link is changed or removed as one even if the
    // cursor merely stands in it.
    const chain = editor.chain().focus().extendMarkRange('link');
    if (!address) return chain.unsetLink().run();
    const href = /^[a-z]+:/i.test(address) ? address : `https://${address}`;
    // Other schemes, such as `javascript:`, are refused here. The chain begun above hasn't run
    // yet, so the text stays unchanged.
    if (!/^(https?|mailto|tel):/i.test(href)) throw new Error('Please enter a web, e-mail or phone address.');
    // Selected text or an existing link keeps its wording and only gets the address.
    if (!editor.state.selection.empty || editor.isActive('link')) return chain.setLink({ href }).run();
    // Here no text is there to carry the link, so the address is inserted as typed, and only
    // `href` has the added scheme.
    return chain
      .insertContent({ type: 'text', text: address, marks: [{ type: 'link', attrs: { href } }] })
      .run();
  }

  return (
    <>
      <ToolButton
        name="Link"
        Icon={LinkIcon}
        isOn={editor.isActive('link')}
        onClick={() => setTyped(editor.getAttributes('link').href ?? '')}
      />
      {typed !== undefined && (
        <EditDialog title="Link" onSave={() => save(typed.trim())} onClose={() => setTyped(undefined)}>
          <TextField
            autoFocus
            label="Address"
            helperText="An empty address removes the link."
            value={typed}
            onChange={({ target }) => setTyped(target.value)}
          />
        </EditDialog>
      )}
    </>
  );
}

/** Inserts a picture, or edits the selected one. */
function PictureTool({ editor }: { editor: Editor }) {
  // Lets the visible button open the hidden file input, which looks different in each browser.
  const chooser = useRef<HTMLInputElement>(null);
  // The position is noted on opening, so that saving finds the same picture whatever is selected
  // by then. It holds as long as the text before the picture doesn't change.
  const [edited, setEdited] = useState<{ position: number; src: string }>();

  async function insert(file: File) {
    try {
      // As a data URI the picture becomes part of the text and needs no storage of its own. A file
      // that can't be loaded as a picture ends in the `catch`.
      const picture = await loadPicture(await asDataUri(file));
      // A data URI of up to 250,000 characters is inserted unchanged. For a larger one 4000 px
      // wide, `shrink` tries 1000 px, then a JPEG of 1000, 800, 640 px and so on until it fits.
      editor
        .chain()
        .focus()
        .setImage({ src: shrink(picture) })
        .run();
    } catch {
      showNotice('This file is not a picture.');
    }
  }

  // Only the button changes with the selection. The file input stays mounted in both cases.
  return (
    <>
      {editor.isActive('image') ? (
        <ToolButton
          name="Edit image"
          Icon={CropIcon}
          onClick={() =>
            setEdited({ position: editor.state.selection.from, src: editor.getAttributes('image').src })
          }
        />
      ) : (
        <ToolButton name="Image" Icon={ImageIcon} onClick={() => chooser.current?.click()} />
      )}
      <input
        ref={chooser}
        hidden
        type="file"
        accept="image/png,image/jpeg,image/gif"
        onChange={({ target }) => {
          // The list can be empty, and then nothing is inserted. `insert` catches its own
          // failures, so its promise needs no waiting for.
          if (target.files?.[0]) void insert(target.files[0]);
          // Without this, choosing the same file a second time would raise no change event.
          target.value = '';
        }}
      />
      {edited && (
        <PictureEditor
          src={edited.src}
          onClose={() => setEdited(undefined)}
          onSave={(src) => {
            // `updateAttributes` works on the selection, so the picture is selected first. Unlike
            // the other tools this one doesn't ask for focus, as the dialog is still open.
            editor.chain().setNodeSelection(edited.position).updateAttributes('image', { src }).run();
            // The dialog goes on with the new picture, so a crop can be followed by a resize.
            setEdited({ ...edited, src });
          }}
        />
      )}
    </>
  );
}
