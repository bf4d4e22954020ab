/*
 * Shows a rich text setting, opens it for editing in a dialog and decides what is stored. `open`
 * turns the stored value into a draft, which the visual editor and the raw HTML field both change
 * through the field's `change`. The draft's `stage` moves from untouched to edited, and to
 * processed once the text has been cleaned; the buttons read it to tell whether there is something
 * to save. `html` follows the newest text, while `loaded` is replaced only when the widget has to
 * show a text that it didn't produce itself.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import { useMemo } from 'react';
import { cutText } from '@/core/data/cutText';
import { inWriting } from '@/core/data/storedValues';
import { CancelButton } from '@/core/widgets/dialogs/CancelButton';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { Panel } from '@/core/widgets/settings/Panel';
import { SafeHtml } from '@/core/widgets/text/SafeHtml';
import type { Member, OpenDialog, OpenField } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { ValueRow } from '../frame/ValueRow';
import { cleanRichText, plainText } from './cleanRichText';
import { decideRichText, isEdited, newestText, type RichDraft } from './decideRichText';

/**
 * The dynamic import lets the widget and its editor library be fetched apart from this module.
 */
const RichTextWidget = lazyComponent(() => import('./RichTextWidget'), 'RichTextWidget');

interface Props {
  /** Also writes the number of words, into the field's name followed by "WordCount". */
  addWordCount?: boolean;
  /** Other texts that the author can start from. */
  contentVariants?: readonly string[];
  /** Follows the stored write, with the position of the variant that the text came from. */
  updateVariants?(change: Record<string, unknown>, variant: number): void;
}

export const ChangeRichTextSetting = settingEditor<Props, RichDraft>(
  (props): Member<RichDraft> => ({
    dialogTitle: 'Change Rich Text',
    show: ({ value, shownLabel }) => (
      <ValueRow label={shownLabel}>{Boolean(value) && <Beginning html={inWriting(value)} />}</ValueRow>
    ),
    showWhole: ({ value }) => <SafeHtml html={inWriting(value)} />,
    // `html` and `loaded` start out equal and part on the first edit, since only `html` follows
    // the typing. Variant 0 counts as the source, so its button starts out disabled.
    open: (value) => ({
      html: inWriting(value),
      loaded: { html: inWriting(value) },
      stage: 'untouched',
      variant: 0,
    }),
    input: (field, dialog) => (
      <RichTextInput field={field} dialog={dialog} variants={props.contentVariants} />
    ),
    // Leaves the decision to `decide`, which skips a text that is blank or unchanged.
    maySave: () => true,
    // Save appears as soon as one field has left the untouched stage, which the take-over button
    // brings about even without an edit.
    actions: ({ cancel, save }, dialog) => (
      <>
        {cancel}
        <TakeOverButton dialog={dialog} />
        {dialog.fields.some(({ draft }) => draft.stage !== 'untouched') && save}
      </>
    ),
    decide(opened, draft, name) {
      // The record goes along because the size limit applies to it as a whole, with the new text
      // in place of the old.
      const verdict = decideRichText({ name, opened, record: props.content }, draft, props.addWordCount);
      if (verdict.kind !== 'write') return verdict;
      // Only a write gets this follow-up, so a skipped or refused text leaves the variants alone.
      return { ...verdict, after: (change) => props.updateVariants?.(change, draft.variant) };
    },
  }),
);

/**
 * Parsing runs again only when `html` changes, not on each render of the row.
 */
function Beginning({ html }: { html: string }) {
  // With its pictures a text may weigh a megabyte.
  const text = useMemo(() => cutText(plainText(html), 150), [html]);
  return (
    <Box component="span" sx={{ color: 'text.secondary', fontWeight: 400 }}>
      {text} ...
    </Box>
  );
}

function TakeOverButton({ dialog }: { dialog: OpenDialog<RichDraft> }) {
  function takeOver() {
    // Edited and processed drafts keep their stage, as "taken" would make `isEdited` false and
    // their text would be skipped at Save.
    for (const { change } of dialog.fields)
      change((draft) => (isEdited(draft) ? draft : { ...draft, stage: 'taken' }));
  }
  return (
    <Button variant="outlined" onClick={takeOver}>
      Takeover changes
    </Button>
  );
}

/** Cleans a text that comes from outside the widget, and has the widget show it. */
function load(draft: RichDraft, text: string): RichDraft {
  // A blank text only drops `raw`, so the raw field falls back to `draft.html` and shows the
  // former text again.
  if (!text.trim()) return { ...draft, raw: undefined };
  const html = cleanRichText(text);
  // The new `loaded` object is what makes the widget replace its content. A new `html` alone would
  // not reach it.
  return { ...draft, html, raw: undefined, loaded: { html }, stage: 'processed' };
}

interface InputProps {
  field: OpenField<RichDraft>;
  dialog: OpenDialog<RichDraft>;
  variants?: readonly string[];
}

function RichTextInput({ field, dialog, variants = [] }: InputProps) {
  const { name, label, value, draft, change } = field;

  // One element for two places, the widget's source view and the panel below it. Typing goes to
  // `raw` until the field is left, so half-written markup is neither cleaned nor loaded on the
  // way.
  const rawField = (
    <TextField
      fullWidth
      multiline
      rows={12}
      label={name}
      value={draft.raw ?? draft.html}
      onChange={({ target }) => change({ ...draft, raw: target.value, stage: 'edited' })}
      onBlur={() => draft.raw !== undefined && change(load(draft, draft.raw))}
    />
  );

  // The row with Save is hidden on the narrowest screens. Its Save needs a real edit that differs
  // from the stored value, so the stage "taken" is not enough here. When the widget is left, the
  // text is cleaned without a new `loaded`, so what the widget shows isn't replaced.
  return (
    <>
      {variants.length > 0 && (
        <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1 }}>
          {variants.map((text, variant) => (
            <Button
              // biome-ignore lint/suspicious/noArrayIndexKey: a variant is known by its position
              key={variant}
              size="small"
              disabled={variant === draft.variant}
              onClick={() => change({ ...load(draft, inWriting(text)), variant })}
            >
              Variant {variant}
            </Button>
          ))}
        </Box>
      )}
      <Box sx={{ display: { xs: 'none', sm: 'flex' }, justifyContent: 'end', gap: 1 }}>
        <CancelButton busy={dialog.busy} onClick={dialog.close} />
        <TakeOverButton dialog={dialog} />
        <Button
          type="submit"
          variant="contained"
          disabled={!isEdited(draft) || newestText(draft) === value || dialog.busy}
        >
          Save
        </Button>
      </Box>
      <RichTextWidget
        label={label}
        loaded={draft.loaded}
        sourceView={rawField}
        onEdit={(html) => change((before) => ({ ...before, html, stage: 'edited' }))}
        onLeave={() =>
          draft.stage === 'edited' &&
          change((before) => ({ ...before, html: cleanRichText(before.html), stage: 'processed' }))
        }
      />
      <Box>
        <Panel label="HTML Editor">
          <Box sx={{ padding: 1 }}>{rawField}</Box>
        </Panel>
      </Box>
      <Typography role="status" sx={{ color: 'successText', minHeight: 24 }}>
        {draft.stage === 'processed' && 'Processed changes!'}
      </Typography>
    </>
  );
}
