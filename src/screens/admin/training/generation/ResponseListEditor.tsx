/*
 * Extends the list editor with two optional tools: one generates further entries, the other moves
 * a response to an intent of another kind. Both work on the field's draft and report through its
 * message. Generated sentences are appended to the draft, while a move first writes to the target
 * intent and then blanks the text here. A ticked row is noted in the draft, which is how the row's
 * checkbox tells the action bar to show the move controls.
 */
import GenerateIcon from '@mui/icons-material/AutoAwesome';
import RefusedIcon from '@mui/icons-material/Block';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Checkbox from '@mui/material/Checkbox';
import IconButton from '@mui/material/IconButton';
import Tooltip from '@mui/material/Tooltip';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { valueAt } from '@/core/data/storedValues';
import { ChoiceSelect, choicesOf } from '@/features/editors/choices/ChoiceSelect';
import type { ListDraft } from '@/features/editors/frame/ListDraft';
import type { Member, OpenField } from '@/features/editors/frame/Member';
import { settingEditor } from '@/features/editors/frame/settingEditor';
import { optionsOf } from '@/features/editors/options';
import { openTexts } from '@/features/editors/texts/decideList';
import { type ListProps, ListRows, listMember } from '@/features/editors/texts/ListSettingEditor';
import { tooLongText } from '@/features/editors/texts/lengthLimit';
import { giveResponseTo, MOVE_TARGETS, splitForMove } from './moveResponse';
import {
  canGenerateFrom,
  GENERATION_FAILED_TEXT,
  moreEntries,
  NOTHING_GENERATED_TEXT,
} from './sentenceClient';

interface Props extends ListProps {
  /** Offers to generate further entries from the stored ones. */
  addNewButton?: boolean;
  /** The name of the edited intent. With it, a response can move to another intent of the same topic. */
  addMoveIntent?: string;
}

interface Draft extends ListDraft {
  /**
   * Index of the row ticked for moving, undefined for none. Being a single number, it lets a new
   * tick replace the former one within a field.
   */
  rowToMove?: number;
}

/** The list editor with the tools for the bot's responses. */
export const ResponseListEditor = settingEditor<Props, Draft>(function useMember(props): Member<Draft> {
  // Set when generation is refused, and not reset here: the icon then stands in for the button
  // while this editor stays mounted.
  const [isRefused, setIsRefused] = useState(false);
  const source = splitForMove(props.addMoveIntent);
  // Entries as stored, from all edited params together. Generation goes by these, so unsaved rows
  // in the draft do not count.
  const stored = props.params.flatMap((name) => openTexts(valueAt(props.content, name)).entries);

  return {
    ...listMember(props),
    input: (field) => (
      <>
        {props.addNewButton &&
          (isRefused ? (
            <RefusedIcon color="error" titleAccess="Sentences are generated from 1 to 59 stored entries" />
          ) : (
            <GenerateButton field={field} stored={stored} onRefuse={() => setIsRefused(true)} />
          ))}
        <ListRows
          {...props}
          field={field}
          beforeRow={source && ((row) => <MoveBox field={field} row={row} />)}
        />
      </>
    ),
    // A tool's failure is told, but does not stand in the way of saving.
    maySave: ({ message }) => message !== tooLongText(props.max),
    actions({ cancel, save }, { fields }) {
      // Compared with undefined because row 0 is a valid choice. If several fields have a ticked
      // row, the first one gets the controls, and saving is not offered until no tick is left.
      const field = fields.find(({ draft }) => draft.rowToMove !== undefined);
      return (
        <>
          {cancel}
          {source && field ? <MoveControls field={field} {...source} /> : save}
        </>
      );
    },
  };
});

function GenerateButton(props: { field: OpenField<Draft>; stored: string[]; onRefuse(): void }) {
  const { field, stored } = props;
  const gateway = useGateway();
  const [isRunning, setIsRunning] = useState(false);

  async function generate() {
    if (!canGenerateFrom(stored)) return props.onRefuse();
    setIsRunning(true);
    try {
      const sentences = await moreEntries(gateway, stored);
      // The function form appends to the draft as it is when the reply arrives, so typing done
      // during the request is kept. An empty reply leaves the entries alone and only sets the
      // message.
      field.change(
        (draft) => ({ ...draft, entries: [...draft.entries, ...sentences] }),
        sentences.length > 0 ? '' : NOTHING_GENERATED_TEXT,
      );
    } catch {
      field.say(GENERATION_FAILED_TEXT);
    }
    // Reached after a failure too, since the catch does not throw again.
    setIsRunning(false);
  }

  return (
    <Tooltip title="Generate sentences">
      <IconButton loading={isRunning} onClick={generate} sx={{ alignSelf: 'start', color: 'accentText' }}>
        <GenerateIcon />
      </IconButton>
    </Tooltip>
  );
}

/**
 * The tick is read from the draft, so it vanishes by itself when a move ends and clears rowToMove.
 */
function MoveBox({ field: { draft, change }, row }: { field: OpenField<Draft>; row: number }) {
  return (
    <Checkbox
      edge="start"
      checked={draft.rowToMove === row}
      onChange={(_, checked) => change({ ...draft, rowToMove: checked ? row : undefined })}
      slotProps={{ input: { 'aria-label': `Move response ${row}` } }}
    />
  );
}

/**
 * The empty value of "None" is the same as no target, which disables the move button.
 */
const TARGETS = choicesOf([...optionsOf(MOVE_TARGETS), { value: '', text: 'None' }]);

/**
 * Builds the target's name from the chosen kind and the topic. For "inform_activity_sport" the
 * prefix is "inform_activity" and the topic "_sport"; choosing "inform_challenge" gives
 * "inform_challenge_sport".
 */
function MoveControls({ field, prefix, topic }: { field: OpenField<Draft>; prefix: string; topic: string }) {
  const gateway = useGateway();
  // Empty until another kind is chosen. Choosing the intent's own kind also sets it to empty, so a
  // response cannot be moved to where it already is.
  const [target, setTarget] = useState('');
  const [isMoving, setIsMoving] = useState(false);

  async function move() {
    // The default of 0 only satisfies the type, as these controls are shown only while a row is
    // ticked.
    const { rowToMove = 0, entries } = field.draft;
    // A generated row has no stored text.
    const response = openTexts(field.value).entries[rowToMove] ?? entries[rowToMove];
    if (!response?.trim()) return field.say('Failure with Selection');

    const intent = target + topic;
    field.say(`Searching for: ${intent}`);
    setIsMoving(true);
    try {
      // False means that no record has this name. The tick then stays, so another target can be
      // tried at once.
      if (await giveResponseTo(gateway, intent, response)) {
        // The text is blanked rather than removed, so the rows below keep their index. Equal
        // entries are blanked along with it.
        field.change((draft) => ({
          ...draft,
          entries: draft.entries.map((entry) => (entry === response ? '' : entry)),
          rowToMove: undefined,
        }));
      } else field.say(`Not intent with class: ${intent}`);
    } catch {
      // Clears the tick but keeps the entries, so the response is still here and the save button
      // can return.
      field.change(
        (draft) => ({ ...draft, rowToMove: undefined }),
        `The response could not be moved to ${intent}.`,
      );
    }
    setIsMoving(false);
  }

  return (
    <Box sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'end', gap: 1 }}>
      <Button variant="contained" disabled={!target} loading={isMoving} onClick={move}>
        Move Response to:
      </Button>
      <Box sx={{ flex: '0 1 200px', minWidth: 0 }}>
        <ChoiceSelect
          name="Target"
          choices={TARGETS}
          value={target}
          onChange={(chosen) => setTarget(chosen === prefix ? '' : String(chosen))}
        />
      </Box>
    </Box>
  );
}
