/*
 * Draws one group of questions as nested levels: its sections, their utterance classes and at last
 * the cards of one class. It keeps no state of its own. `place` says how deep the group is open,
 * and each button answers with a whole new place through `onPlace`, after which the parent renders
 * again. Group and section headings show without waiting, while the class lists appear once
 * `sectionLoad` lets them.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import ButtonBase from '@mui/material/ButtonBase';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { findByValue, lookupValueField } from '@/core/data/catalogue/lookups';
import type { Live } from '@/core/data/live/useLive';
import { Loaded } from '@/core/widgets/status/Loaded';
import { ItemAvatarChip } from '@/core/widgets/tiles/ItemAvatarChip';
import type { Item } from '@/core/widgets/tiles/itemLook';
import { UTTERANCE_CLASS_INFO } from '@/features/conversation/vocabulary/utteranceClasses';
import { TextButton } from '../TextButton';
import { type ListSettings, QuestionItems } from './QuestionItems';
import { type Place, type QuestionGroup, RESPONSE_SECTION } from './useQuestionGroups';

/**
 * Entries for looking up the titles and looks of groups and sections. A key without an entry gets
 * an empty title, not an error.
 */
export interface Names {
  programs: NonNullable<Item['dict']>;
  modules: NonNullable<Item['dict']>;
}

interface Props {
  group: QuestionGroup;
  /** Empty while this group is closed. */
  place: Place;
  /**
   * Takes the complete new place, not a change to it. Whatever level is left out is thereby
   * closed, so `{}` closes the group.
   */
  onPlace(place: Place): void;
  names: Names;
  sectionLoad: Live<unknown>;
  settings: ListSettings;
}

/** A program or a group of follow-ups. Each level that is opened hides its siblings. */
export function GroupBlock(props: Props) {
  const { group, place, onPlace, names, settings } = props;
  const name = lookupValueField(names.programs, group.key) ?? '';
  const chip = (label: string) => <Chip dict={names.programs} value={group.key} label={label} />;
  // With place `{ group: 'p', section: 'm1' }` this is just `['m1']`, so the sibling sections
  // vanish. With `{ group: 'p' }` all sections of the group are listed, each with its Show button.
  const sections = place.section ? [place.section] : group.sections;

  return (
    <Box
      component="section"
      aria-label={name}
      sx={{ marginBlock: 1.5, paddingInline: 2, borderRadius: 1, border: 1, borderColor: 'hairline' }}
    >
      <Row action={!place.group && <Show what="Modules" onClick={() => onPlace({ group: group.key })} />}>
        <ButtonBase disabled={!place.group} onClick={() => onPlace({})} sx={{ maxWidth: '100%' }}>
          {chip(settings.intent ? `Follow-Ups: ${group.key}` : name)}
        </ButtonBase>
      </Row>
      {place.group &&
        sections.map((section) => {
          // The response section belongs to the program as a whole, so its row repeats the
          // program's chip. Under an intent the chip is left out, since the group then stands for
          // follow-ups.
          const isProgram = section === RESPONSE_SECTION;
          const title = lookupValueField(names.modules, section) ?? '';
          return (
            <Box key={section} component="section" aria-label={title} sx={ruled}>
              <Row
                action={
                  !place.section && <Show what="Section" onClick={() => onPlace({ ...place, section })} />
                }
              >
                <Typography>{isProgram ? 'Bot Program Questions' : 'Bot Module Questions'}:</Typography>
                <Chip dict={names.modules} value={section} label={title} />
                {isProgram && !settings.intent && chip(name)}
              </Row>
              {place.section && (
                <ClassLists {...props} section={section} groupName={name} sectionName={title} />
              )}
            </Box>
          );
        })}
    </Box>
  );
}

/**
 * Lists the classes of one open section. It is mounted only when `place.section` is set, so
 * `group.lists` is not asked for closed sections.
 */
function ClassLists(props: Props & { section: string; groupName: string; sectionName: string }) {
  const { group, section, sectionName, place, onPlace, settings } = props;
  const lists = group.lists(section);
  // Set only for a real module section of a program. The response section and groups without a
  // program leave it undefined, and QuestionItems then offers no Create button.
  const module =
    group.program && section !== RESPONSE_SECTION ? { key: section, title: sectionName } : undefined;
  const loading = (
    <Typography sx={{ color: 'errorText', paddingBottom: 1 }}>loading ... {section}</Typography>
  );

  return (
    <Loaded live={props.sectionLoad} what="The questions" loading={loading}>
      {(place.utteranceClass ? [place.utteranceClass] : [...lists.keys()]).map((utteranceClass) => {
        // A class that the table does not know is shown under its raw key as 'Questions', with no
        // description.
        const {
          type = 'Questions',
          name = utteranceClass,
          description,
        } = UTTERANCE_CLASS_INFO[utteranceClass] ?? {};
        // An open class is drawn even when the lists do not hold it, because
        // `place.utteranceClass` takes precedence over their keys. It then shows a count of 0 and
        // an empty list instead of closing under the user.
        const lines = lists.get(utteranceClass) ?? [];
        // Keeps group and section and adds the class. On a class that is already open it yields
        // the same place again.
        const expand = () => onPlace({ ...place, utteranceClass });
        return (
          <Box key={utteranceClass} component="section" aria-label={name} sx={ruled}>
            <Row action={!place.utteranceClass && <Show what="Items" onClick={expand} />}>
              <Typography component="div">
                <TextButton onClick={() => onPlace({ group: group.key })}>
                  {type} ({lines.length}): {props.groupName}
                </TextButton>
                {' > '}
                <TextButton onClick={() => onPlace({ group: group.key, section })}>{sectionName}</TextButton>
                {' > '}
                <TextButton tone="successText" onClick={expand}>
                  <b>{name}</b>
                </TextButton>
                <ClassPurpose text={description} />
              </Typography>
            </Row>
            {place.utteranceClass && (
              <QuestionItems
                // "Find questions +" looks past the life stage, so a change of that ends the finds.
                key={settings.stage}
                {...settings}
                path={[group.key, section, utteranceClass].join('/')}
                utteranceClass={utteranceClass}
                lines={lines}
                module={module}
              />
            )}
          </Box>
        );
      })}
    </Loaded>
  );
}

export function ClassPurpose({ text }: { text: string | undefined }) {
  return (
    <Typography
      component="span"
      variant="body2"
      sx={{ display: 'block', fontWeight: 700, color: 'errorText' }}
    >
      {text}
    </Typography>
  );
}

const ruled = { borderTop: 1, borderColor: 'hairline' };
const line = { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1 };

/**
 * The content asks for 240px and may shrink below its natural width because of `minWidth: 0`. When
 * both do not fit side by side, the action wraps below. An `action` of `false` draws nothing.
 */
function Row({ action, children }: { action: ReactNode; children: ReactNode }) {
  return (
    <Box sx={{ ...line, justifyContent: 'end', paddingBlock: 1.25 }}>
      <Box sx={{ ...line, flex: '1 1 240px', minWidth: 0 }}>{children}</Box>
      {action}
    </Box>
  );
}

function Show({ what, onClick }: { what: string; onClick(): void }) {
  return (
    <Button size="small" onClick={onClick}>
      Show {what}
    </Button>
  );
}

/**
 * Serves programs and modules alike, as both dictionaries have the same type. Without an entry the
 * chip keeps its label but gets no image or colour. The doubled `&&` raises the selector's
 * specificity, so that the zero margin wins over the chip's own.
 */
function Chip({ dict, value, label }: { dict: Names['programs']; value: string; label: string }) {
  const entry = findByValue(dict, value);
  return (
    <Box component="span" sx={{ display: 'flex', minWidth: 0, '&& > *': { margin: 0 } }}>
      <ItemAvatarChip
        image={entry?.icon}
        backgroundColor={entry?.backgroundColor}
        textBlock={label}
        squareSize={20}
      />
    </Box>
  );
}
