/*
 * Offers pictures as a radio group and writes the tapped one to the given record. The mark follows
 * the `current` prop and not the tap, so the caller has to pass the stored value back in. The
 * app's own picture is put before the caller's choices and stands for having no picture stored.
 */
import Box from '@mui/material/Box';
import Radio from '@mui/material/Radio';
import Typography from '@mui/material/Typography';
import { type DocumentReference, deleteField, update } from '@/core/data/gateway/database';
import { placeholderImage } from '@/core/widgets/media';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { deedHandler } from './deedHandler';
import { ROW } from './layout';

/**
 * The address is what gets stored and compared. An empty one means the app's own picture.
 */
export type PictureChoice = [caption: string, address: string];

interface Props {
  label: string;
  /** A person or a team. */
  reference: DocumentReference<{ programLogo?: string }>;
  /**
   * Undefined counts as the empty address, which marks the app's own picture.
   */
  current: string | undefined;
  /** They follow the app's own picture. */
  choices: PictureChoice[];
  /** Follows the stored choice of one of them. */
  onChosen?(address: string): void;
}

const PICTURE = {
  width: 100,
  height: 100,
  objectFit: 'contain',
  padding: 1,
  borderRadius: 1,
  bgcolor: 'backPaperSecondary',
};

/** A row of pictures, of which a tap makes one the record's `programLogo`. */
export function PictureChoices({ label, reference, current = '', choices, onChosen }: Props) {
  // An empty address deletes the field instead of storing an empty string, so a record with the
  // app's own picture has no `programLogo`.
  const choose = (address: string) =>
    deedHandler(() => update(reference, { programLogo: address || deleteField() }), {
      // Going back to the app's own picture does not call onChosen; it only hears of real
      // addresses.
      onStored: () => address && onChosen?.(address),
    });

  // Each radio reacts to the click and not to a change, so tapping the marked picture writes it
  // once more.
  return (
    <Box role="radiogroup" aria-label={label} sx={{ ...ROW, gap: 2 }}>
      {[['Velmo', ''] as PictureChoice, ...choices].map(([caption, address]) => (
        <Box
          key={caption + address}
          component="label"
          sx={{ display: 'grid', justifyItems: 'center', cursor: 'pointer' }}
        >
          <Radio
            color="secondary"
            checked={address === current}
            slotProps={{ input: { onClick: choose(address) } }}
          />
          <Typography variant="body2">{caption}</Typography>
          <OutsidePicture src={address} fallback={placeholderImage} alt="" sx={PICTURE} />
        </Box>
      ))}
    </Box>
  );
}
