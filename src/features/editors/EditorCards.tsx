import { type ComponentType, isValidElement, type ReactElement, useState } from 'react';
import { Contained } from '@/core/widgets/status/Contained';
import { ArraySetting } from './choices/ArraySetting';
import { ChangeModuleSetting } from './choices/ChangeModuleSetting';
import { MapSetting } from './choices/MapSetting';
import { MultiSelectSettingEditor } from './choices/MultiSelectSettingEditor';
import { SelectSettingEditor } from './choices/SelectSettingEditor';
import { type AnyRecord, useBinding } from './EditedRecord';
import { OpeningContext } from './frame/SettingDialog';
import type { CardProps, SettingEditor } from './frame/settingEditor';
import { ImageUploadSetting } from './pictures/ImageUploadSetting';
import { ChangeRichTextSetting } from './richText/ChangeRichTextSetting';
import { DictListSettingEditor } from './texts/DictListSettingEditor';
import { ListSettingEditor } from './texts/ListSettingEditor';
import { ObjectListSettingEditor } from './texts/ObjectListSettingEditor';
import { TextSettingEditor } from './texts/TextSettingEditor';
import { BooleanSettingEditor } from './values/BooleanSettingEditor';
import { ChangeColorSetting } from './values/ChangeColorSetting';
import { ChangeNumberSetting } from './values/ChangeNumberSetting';
import { TimeSettingEditor } from './values/TimeSettingEditor';

const EDITORS = {
  text: TextSettingEditor,
  list: ListSettingEditor,
  number: ChangeNumberSetting,
  time: TimeSettingEditor,
  boolean: BooleanSettingEditor,
  select: SelectSettingEditor,
  multiSelect: MultiSelectSettingEditor,
  module: ChangeModuleSetting,
  array: ArraySetting,
  map: MapSetting,
  objectList: ObjectListSettingEditor,
  dictList: DictListSettingEditor,
  color: ChangeColorSetting,
  image: ImageUploadSetting,
  richText: ChangeRichTextSetting,
};
type Editors = typeof EDITORS;
type OwnProps<Editor> = Editor extends SettingEditor<infer Own> ? Own : never;

/** A card as data: the name of its editor, and that editor's props. */
export type EditorCard<T> = {
  [Name in keyof Editors]: CardProps<T> &
    OwnProps<Editors[Name]> & {
      editor: Name;
      /** Whether the card shows. Given but undefined, as a flag that the record lacks, it hides the card. */
      when?: boolean | ((record: T) => unknown);
    };
}[keyof Editors];

/** Cards in their order. Between them may stand any element, and what `&&` leaves of one. */
export type CardTable<T> = readonly (EditorCard<T> | ReactElement | false | null | undefined)[];

/** Draws a table of cards on the `EditedRecord` around it. */
export function EditorCards<T>({ cards }: { cards: CardTable<T> }) {
  const { content } = useBinding({});
  const [opened, setOpened] = useState<ReactElement>();
  if (!content) return null;

  const shown = cards.map((row, position) => {
    if (!row) return null;
    if (isValidElement(row)) return <Contained key={row.key ?? position}>{row}</Contained>;

    const { editor, when, ...props } = row as EditorCard<AnyRecord>;
    const isShown = typeof when === 'function' ? when(content) : when || !('when' in row);
    const Editor = EDITORS[editor] as ComponentType<CardProps<AnyRecord>>;
    if (!isShown) return null;
    const card: ReactElement = (
      <OpeningContext
        key={[props.title, ...props.params].join()}
        value={(isOpen) => setOpened(isOpen ? card : undefined)}
      >
        <Contained>
          <Editor {...props} />
        </Contained>
      </OpeningContext>
    );
    return card;
  });
  // A card whose dialog is open stays, though what somebody else has stored would hide it.
  return opened && !shown.some((card) => card?.key === opened.key) ? [...shown, opened] : shown;
}
