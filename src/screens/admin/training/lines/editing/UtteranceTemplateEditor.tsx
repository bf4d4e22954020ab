/*
 * Shows what a line says as a card and edits it in a dialog as one draft. Opening turns the stored
 * template into a TemplateDraft, the inputs replace that draft through `change`, and
 * decideTemplate turns it back into a template or refuses it. The texts, the button rows and the
 * advanced offers each copy the current draft and replace only their own part of it. None of them
 * writes to the line; that is left to the verdict of `decide`.
 */
import ButtonsIcon from '@mui/icons-material/SmartButton';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import InputBase from '@mui/material/InputBase';
import Stack from '@mui/material/Stack';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import type { UtteranceTemplate } from '@/core/data/records/training';
import { Panel } from '@/core/widgets/settings/Panel';
import type { Member, OpenField } from '@/features/editors/frame/Member';
import { settingEditor } from '@/features/editors/frame/settingEditor';
import { ValueRow } from '@/features/editors/frame/ValueRow';
import { ButtonsMark } from '../cards/LineMarks';
import { classAt, type Line } from '../Line';
import {
  type ButtonRow,
  buttonRowsOf,
  buttonsOf,
  decideTemplate,
  openTemplate,
  ratingButtons,
  type TemplateDraft,
  withTitle,
} from './templateDraft';

interface Props {
  line: Line;
  /** Offers the ratings' buttons and the event that ends a chat. */
  hasAdvanced: boolean;
}

type Field = OpenField<TemplateDraft>;

/**
 * Made once, outside any render: a component created while rendering would be a new type each
 * time, and React would throw away its state.
 */
const TemplateCard = settingEditor<Props, TemplateDraft>(
  ({ line, hasAdvanced }): Member<TemplateDraft> => ({
    dialogTitle: 'Change Utterance',
    show: () => (
      <>
        <ValueRow label="Text" emptyStage="n/a">
          {line.template?.text}
        </ValueRow>
        {/* In the light type of a missing value. */}
        <ValueRow label="Explanation" emptyStage={line.template?.attachment?.explanation || 'n/a'} />
        <Box sx={{ textAlign: 'right' }}>
          <ButtonsMark line={line} />
        </Box>
      </>
    ),
    // A line without a template opens with empty texts and five empty rows.
    open: (value) => openTemplate(value as UtteranceTemplate | undefined),
    input: (field) => <TemplateInput field={field} line={line} hasAdvanced={hasAdvanced} />,
    // decideTemplate needs `opened` beside the draft to tell which buttons and which event are
    // unchanged. The class is taken from the line's reference, so a save stores the class that the
    // line stands in.
    decide: (opened, draft) =>
      decideTemplate(opened as UtteranceTemplate | undefined, draft, classAt(line.ref)),
  }),
);

/** The card for what a line says: text, explanation, answer buttons and event. */
export function UtteranceTemplateEditor(props: Props & { title: string }) {
  // The template is one field here, so text, attachment and buttons are saved together and not
  // each under a path of its own.
  return <TemplateCard<Line> {...props} params={['template']} subject={undefined} />;
}

/**
 * Keeps no state of its own; what the inputs show comes from the draft. The mark "Available" goes
 * by the draft too, but whether rows are offered goes by the stored line: one without a template
 * has to be saved with a text first.
 */
function TemplateInput({ field, line, hasAdvanced }: Props & { field: Field }) {
  const { draft, change } = field;
  return (
    <>
      <TextField
        autoFocus
        multiline
        label="Text or Question"
        value={draft.text}
        onChange={({ target }) => change({ ...draft, text: target.value })}
      />
      <TextField
        multiline
        label="Explanation or Inspiration"
        value={draft.explanation}
        onChange={({ target }) => change({ ...draft, explanation: target.value })}
      />
      <Box>
        <Panel
          label={
            <>
              Buttons/Answers
              {buttonsOf(draft.rows).length > 0 && (
                <Typography
                  component="span"
                  variant="body2"
                  sx={{ display: 'flex', gap: 0.5, color: 'accentText' }}
                >
                  <ButtonsIcon fontSize="small" /> Available
                </Typography>
              )}
            </>
          }
        >
          <Stack sx={{ gap: 1.5, padding: 2, paddingTop: 0 }}>
            {line.template ? <ButtonRows field={field} /> : <Typography>Cannot add buttons</Typography>}
          </Stack>
        </Panel>
        {hasAdvanced && (
          <Panel label="Advanced Features">
            <Advanced field={field} line={line} />
          </Panel>
        )}
      </Box>
    </>
  );
}

const chatButton = {
  flex: '0 0 40%',
  paddingInline: 1.5,
  borderRadius: 5,
  color: 'onSecondary',
  backgroundColor: 'secondary.main',
  '& input': { textAlign: 'center' },
};

/**
 * Draws the empty rows as well, and has no control to add or remove one. A button is removed by
 * emptying both of its inputs, since buttonsOf drops such a row.
 */
function ButtonRows({ field: { draft, change } }: { field: Field }) {
  // `with` returns a copy, so the array of the current draft is not changed in place. Rows must
  // not shift, because their position is also their key.
  const setRow = (position: number, row: ButtonRow) =>
    change({ ...draft, rows: draft.rows.with(position, row) });
  return (
    <>
      <Typography variant="body2" color="textSecondary">
        A short text in the button text and the same word in the payload.
        <br />
        Alternatively add a long text in the payload to influence the chat progress.
      </Typography>
      {draft.rows.map((row, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows keep their places while the dialog is open
        <Box key={position} sx={{ display: 'flex', gap: 1 }}>
          <InputBase
            placeholder="Button text"
            value={row.title}
            onChange={({ target }) => setRow(position, withTitle(row, target.value))}
            inputProps={{ 'aria-label': `Button ${position + 1}` }}
            sx={chatButton}
          />
          <TextField
            fullWidth
            size="small"
            label={`Payload ${position + 1}`}
            value={row.payload}
            onChange={({ target }) => setRow(position, { ...row, payload: target.value })}
          />
        </Box>
      ))}
    </>
  );
}

/** What is offered goes by the stored line, not by the draft. */
function Advanced({ field: { draft, change }, line }: { field: Field; line: Line }) {
  const event = line.template?.attachment?.event;
  // A line without a list of agents counts as not of the evening and is offered the energy slot.
  const isEvening = line.agent?.includes('reflection');
  const preset = ratingButtons(isEvening ? 'satisfaction_slot' : 'energy_slot');
  // Replaces all rows at once, so buttons typed before are gone. For a removal these are five
  // empty rows, of which buttonsOf leaves nothing.
  const setRows = (rows: ButtonRow[]) => () => change({ ...draft, rows });
  // The empty text stands for a removal and differs from undefined, which means that nothing was
  // chosen. That is why the offer counts as taken for both '' and 'dialogue_end'.
  const setEvent = (next: string) => () => change({ ...draft, event: next });
  // Counts what a save would keep, so rows emptied by hand mark the removal as taken too.
  const hasButtons = buttonsOf(draft.rows).length > 0;

  // The preset is recognised by the number 1 as its first title. A 1 typed into the row is the
  // text '1' and does not count.
  return (
    <Stack sx={{ gap: 1, padding: 2, paddingTop: 0 }}>
      {line.template?.buttons ? (
        <Offer label="Remove Buttons" isTaken={!hasButtons} onClick={setRows(buttonRowsOf())}>
          Remove
        </Offer>
      ) : (
        <Offer label="Add Buttons" isTaken={draft.rows[0]?.title === 1} onClick={setRows(preset)}>
          {isEvening ? 'Satisfaction Slot' : 'Energy Slot'}
        </Offer>
      )}
      <Offer
        label={event ? 'Remove Event' : 'Add Event'}
        isTaken={draft.event !== undefined}
        onClick={setEvent(event ? '' : 'dialogue_end')}
      >
        {event ? `Remove "${event}"` : 'dialogue_end'}
      </Offer>
    </Stack>
  );
}

/**
 * `aria-pressed` tells assistive technology what the filled button shows to the eye.
 */
function Offer(props: { label: string; isTaken: boolean; onClick(): void; children: ReactNode }) {
  return (
    <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: 1 }}>
      {props.label}&nbsp;
      <Button
        size="small"
        color="secondary"
        variant={props.isTaken ? 'contained' : 'outlined'}
        aria-pressed={props.isTaken}
        onClick={props.onClick}
      >
        {props.children}
      </Button>
    </Box>
  );
}
