import EditIcon from '@mui/icons-material/EditOutlined';
import IconButton from '@mui/material/IconButton';
import Tooltip from '@mui/material/Tooltip';
import { Fragment, type ReactNode, useState } from 'react';
import { tellRefusal } from '@/core/data/errors/tellRefusal';
import { countsAsFilled } from '@/core/data/storedText';
import { valueAt } from '@/core/data/storedValues';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { type AnyRecord, type Binding, useBinding } from '../EditedRecord';
import type { Field, Member } from './Member';
import { SettingDialog } from './SettingDialog';
import { fieldStore } from './storeField';
import type { Write } from './Verdict';

type Name<T> = keyof T & string;

/** What every card says. The rest of the binding comes from the `EditedRecord` around it. */
export interface CardProps<T> extends Partial<Binding<T>> {
  title: string;
  /** The fields, or dotted paths into them. */
  params: readonly (Name<NoInfer<T>> | `${Name<NoInfer<T>>}.${string}`)[];
  /** One for each field; by default its name. */
  labels?: readonly string[];
  noLabel?: boolean;
  /** A line of help for each field of a text or boolean card. */
  infoText?: readonly string[];
  /** A second field that gets the same value in the same write. */
  updateCopyTo?: Name<NoInfer<T>>;
  /** Stands at the end of the dialog. */
  dialogEnd?: ReactNode;
}

export interface SettingEditor<Own> {
  <T extends object>(props: CardProps<T> & Own): ReactNode;
  /** Only a type: lets a table of cards find the editor's own props. */
  ownProps?: Own;
}

export type BoundCard = CardProps<AnyRecord> & Binding<AnyRecord>;

/** Puts a member into the frame. `useMember` may hold state: it lasts while the card shows the same record. */
export function settingEditor<Own extends object, Draft>(
  useMember: (props: Own & BoundCard) => Member<Draft>,
): SettingEditor<Own> {
  return (props) => <BoundFrame card={props as Own & CardProps<AnyRecord>} useMember={useMember} />;
}

interface FrameProps<Card, Own, Draft> {
  card: Card & Own;
  useMember(props: Own & BoundCard): Member<Draft>;
}

function BoundFrame<Own, Draft>({ card: own, useMember }: FrameProps<CardProps<AnyRecord>, Own, Draft>) {
  const card = useBinding(own);
  // By the key, an open draft never follows the host to another record.
  return card.content ? (
    <SettingFrame<Own, Draft> key={card.dbUpdateLink?.path} card={card} useMember={useMember} />
  ) : null;
}

function SettingFrame<Own, Draft>({ card, useMember }: FrameProps<BoundCard, Own, Draft>) {
  const member = useMember(card);
  const { title, params, labels, noLabel, infoText, content, access = true } = card;
  const [isOpen, setIsOpen] = useState(false);
  const fields = params.map((name, index) => ({
    name,
    label: labels?.[index] ?? name,
    value: valueAt(content, name),
  }));

  const saveNow =
    ({ name, value: opened }: Field) =>
    (write: Write) =>
      void fieldStore(card)({ ...write, name, opened }).catch(tellRefusal);

  const editButton = access && !member.hideEditButton && (
    <Tooltip title="Edit/Change">
      <IconButton
        aria-label={`Edit/Change ${title}`}
        onClick={() => setIsOpen(true)}
        sx={{ color: 'accentText' }}
      >
        <EditIcon fontSize="small" />
      </IconButton>
    </Tooltip>
  );

  return (
    <SettingsCard title={title} isCompact action={editButton}>
      {fields.map((field, index) => (
        <Fragment key={field.name}>
          {member.show({
            ...field,
            shownLabel: noLabel ? undefined : field.label,
            infoText: countsAsFilled(infoText?.[index]) ? infoText[index] : undefined,
            saveNow: access ? saveNow(field) : undefined,
          })}
        </Fragment>
      ))}
      {/* Who loses access meanwhile keeps what was typed. The database refuses it. */}
      {isOpen && (
        <SettingDialog card={card} member={member} fields={fields} onClose={() => setIsOpen(false)} />
      )}
    </SettingsCard>
  );
}
