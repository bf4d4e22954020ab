/*
 * Wraps a Tiptap editor with its toolbar, a count of characters and words, a full-size mode and a
 * switch to the raw source. The first text goes in when the editor is created, later ones through
 * the effect that watches `loaded`. Changes go out as HTML through `onEdit`, and `onLeave` follows
 * when the editor loses its focus. A text set from outside is not reported as an edit, which keeps
 * the two directions from feeding each other.
 */
import Box from '@mui/material/Box';
import Stack from '@mui/material/Stack';
import type { Theme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { EditorContent, useEditor } from '@tiptap/react';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { cleanPaste, safeHtml } from './cleanRichText';
import { EXTENSIONS } from './extensions';
import { Toolbar } from './Toolbar';

interface Props {
  label: string;
  /** The text to show. It is taken anew whenever this object changes. */
  loaded: { html: string };
  /** Takes the text's place while the source is shown. */
  sourceView: ReactNode;
  onEdit(html: string): void;
  onLeave(): void;
}

const sheet = (theme: Theme) => ({
  flex: 1,
  overflowY: 'auto',
  '& .tiptap': {
    ...theme.styles.innerHTML,
    minHeight: '100%',
    padding: 2,
    outline: 'none',
    '& :is(td, th)': { minWidth: 40 },
    '& :is(.ProseMirror-selectednode, .selectedCell)': { outline: `2px solid ${theme.palette.accentText}` },
  },
});

export function RichTextWidget({ label, loaded, sourceView, onEdit, onLeave }: Props) {
  const [isFullSize, setIsFullSize] = useState(false);
  const [showsSource, setShowsSource] = useState(false);
  // As state this is computed once, not on each of the many renders that typing causes.
  const [content] = useState(() => safeHtml(loaded.html));
  // Kept in state so that the editor gets the same object on each render. A later change of
  // `label` therefore doesn't reach it.
  const [editorProps] = useState({
    attributes: { role: 'textbox', 'aria-multiline': 'true', 'aria-label': label },
    transformPastedHTML: cleanPaste,
  });
  // Rendering on each transaction keeps the toolbar's pressed buttons and the counts in step with
  // the text and the selection.
  const editor = useEditor({
    extensions: EXTENSIONS,
    content,
    editorProps,
    shouldRerenderOnTransaction: true,
    // An empty editor still yields `<p></p>`, which would pass for a text, so an empty string is
    // reported instead.
    onUpdate: ({ editor }) => onEdit(editor.isEmpty ? '' : editor.getHTML()),
    onBlur: onLeave,
  });

  // Holds the object that the editor shows. At first it equals `loaded`, so the initial content
  // isn't set twice.
  const shown = useRef(loaded);
  useEffect(() => {
    // Objects are compared, not texts, so an equal text in a new object is set again too.
    // Reporting this as an update would turn a processed draft back into an edited one.
    if (shown.current !== loaded) editor.commands.setContent(safeHtml(loaded.html), { emitUpdate: false });
    shown.current = loaded;
  }, [editor, loaded]);

  const { characters, words } = editor.storage.characterCount;
  // While the source is shown the editor is hidden but stays mounted, so it keeps its state.
  return (
    <Stack
      onKeyDown={(event) => {
        if (event.key !== 'Escape' || !isFullSize) return;
        // Else it would close the dialog, and the text would be lost.
        event.stopPropagation();
        setIsFullSize(false);
      }}
      sx={{
        backgroundColor: 'backPaper',
        border: 1,
        borderColor: 'divider',
        '&:has(.ProseMirror-focused)': { borderColor: 'accentText' },
        ...(isFullSize ? { position: 'fixed', inset: 0, zIndex: 'modal' } : { height: 600, borderRadius: 1 }),
      }}
    >
      <Toolbar
        editor={editor}
        fullSize={{ isOn: isFullSize, toggle: () => setIsFullSize(!isFullSize) }}
        source={{ isOn: showsSource, toggle: () => setShowsSource(!showsSource) }}
      />
      {showsSource && <Box sx={{ flex: 1, padding: 2 }}>{sourceView}</Box>}
      <Box component={EditorContent} editor={editor} hidden={showsSource} sx={sheet} />
      <Typography
        variant="caption"
        color="textSecondary"
        sx={{ paddingInline: 2, paddingBlock: 0.5, textAlign: 'right' }}
      >
        Characters: {characters()} · Words: {words()}
      </Typography>
    </Stack>
  );
}
