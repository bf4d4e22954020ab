/*
 * Builds a settings card that shows stored pictures and edits them in a dialog. The member given
 * to `settingEditor` draws each field on its card, and its draft is the address as text, which
 * `ImageInput` changes and `decideText` judges on saving. The wish for a link field is state
 * shared between the dialog's actions and its input.
 */
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import type { ImageFolder } from '@/core/data/gateway/createGateway';
import { inWriting } from '@/core/data/storedValues';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import type { Member } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { ValueRow } from '../frame/ValueRow';
import { decideText } from '../texts/decideText';
import { isColor } from '../values/Swatch';
import { PictureOnGround } from './PictureOnGround';
import type { PictureRules } from './pictureChecks';

/**
 * Loaded on demand, so a page that only shows cards need not fetch the drop zone and upload code.
 */
const ImageInput = lazyComponent(() => import('./ImageInput'), 'ImageInput');

interface Props extends PictureRules {
  /** From `gateway.storageImages`. */
  uploadDatabase: ImageFolder;
  /** The drop zone's hint. */
  imgDef?: string;
  exampleImage?: string;
  /** The ground of the stored picture on the card. */
  backgroundColor?: string;
  /** Everybody gets the field for an address, not only ADMIN. */
  showLink?: boolean;
}

/**
 * Used when `backgroundColor` is missing or is no color by `isColor`.
 */
const CARD_GROUND = '#ecebe9';

export const ImageUploadSetting = settingEditor<Props, string>(function useMember(props): Member<string> {
  // Nothing sets it back, so the address field remains when the dialog is opened again on the same
  // record.
  const [wantsLink, setWantsLink] = useState(false);
  const { exampleImage = '', backgroundColor } = props;
  return {
    dialogTitle: 'Add/Change Image',
    // Runs once for each field, hence the comparison with the first param: the example appears
    // once on a card of several pictures.
    show: ({ name, value, shownLabel }) => (
      <>
        {exampleImage.length > 3 && name === props.params[0] && (
          <Box>
            <Typography variant="body2" color="textSecondary">
              &nbsp;Example:
            </Typography>
            <OutsidePicture src={exampleImage} alt="Example" sx={{ maxWidth: 200, maxHeight: 80 }} />
          </Box>
        )}
        <ValueRow label={shownLabel && name}>
          {Boolean(value) && (
            <PictureOnGround
              src={inWriting(value)}
              alt={name}
              ground={isColor(backgroundColor) ? backgroundColor : CARD_GROUND}
            />
          )}
        </ValueRow>
      </>
    ),
    open: inWriting,
    // All card props are passed on, which is how the picture rules reach the checks. The later
    // ones override the spread, so `showLink` also holds after a click on Link.
    input: (field, { busy }) => (
      <ImageInput {...props} field={field} isSaving={busy} showLink={props.showLink || wantsLink} />
    ),
    maySave: () => true,
    actions: ({ cancel }) => (
      <>
        <ButtonBase
          onClick={() => setWantsLink(true)}
          sx={{ marginRight: 'auto', padding: 1, typography: 'caption', color: 'mutedText' }}
        >
          Link
        </ButtonBase>
        {cancel}
      </>
    ),
    decide: (opened, draft) => decideText(opened, draft, {}),
  };
});
