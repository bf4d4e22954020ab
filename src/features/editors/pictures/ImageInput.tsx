/*
 * Lets a person pick an image, checks it, uploads it and puts the resulting address into the
 * field's draft. A file passes `fileFault` before it is read and `sizeFault` after it has been
 * decoded; what survives reading is kept in `chosen`, which decides whether the drop zone or the
 * choice of grounds is shown. Uploading changes only the draft: the record gets the new address
 * when the submit button is used. Messages go through the field's `say`, where an empty text
 * clears the last one.
 */
import UploadIcon from '@mui/icons-material/CloudUploadOutlined';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import { type ReactNode, useState } from 'react';
import { useDropzone } from 'react-dropzone';
import { codeOf } from '@/core/data/errors/codeOf';
import type { ImageFolder } from '@/core/data/gateway/createGateway';
import { isAdmin } from '@/core/data/session/roles';
import { useSession } from '@/core/data/session/useSession';
import { inWriting } from '@/core/data/storedValues';
import { useSave } from '@/core/data/useSave';
import { now } from '@/core/platform/clock';
import type { OpenField } from '../frame/Member';
import { NOT_AVAILABLE } from '../frame/ValueRow';
import { Swatch } from '../values/Swatch';
import { asDataUri, loadPicture } from './loadPicture';
import { PictureOnGround } from './PictureOnGround';
import {
  extensionsOf,
  fileFault,
  objectName,
  type PictureRules,
  type PictureSize,
  sizeFault,
  sizeHint,
} from './pictureChecks';

interface Props extends PictureRules {
  field: OpenField<string>;
  uploadDatabase: ImageFolder;
  /**
   * Replaces the hint that `sizeHint` makes from the rules.
   */
  imgDef?: string;
  showLink?: boolean;
  /**
   * Hides the line about the previous URL, though not from an admin.
   */
  noLabel?: boolean;
  isSaving: boolean;
}

/** A file that has been read as a picture, and checked. */
interface Chosen extends PictureSize {
  /**
   * This is what gets uploaded; `preview` is only its data URI for display.
   */
  file: File;
  preview: string;
  /**
   * Set by `sizeFault` only. While it is there, the picture is shown but its upload button is
   * disabled.
   */
  fault?: string;
  isUploaded?: boolean;
}

/**
 * Not among `GROUNDS`, so no button is marked as pressed until the person picks one.
 */
const FIRST_GROUND = '#d4d4cf';
/**
 * Each entry is both the button's label and the CSS color handed on as the ground, so it must stay
 * a valid color name.
 */
const GROUNDS = ['White', 'Grey', 'Blue', 'Black'];
/**
 * Heights for the fixed width of 150 px in `PictureOnGround`: 150 × 9 / 16 = 84.375. Without a
 * format no height is set.
 */
const PREVIEW_HEIGHTS = { square: 150, rectangle: 84.375 };

export function ImageInput({ field, uploadDatabase, imgDef, showLink, noLabel, isSaving, ...rules }: Props) {
  const { name, draft, change, say } = field;
  const admin = isAdmin(useSession().user);
  const [chosen, setChosen] = useState<Chosen>();
  const [ground, setGround] = useState(FIRST_GROUND);
  // Separate from `isSaving`: this one covers the upload to the folder, the other the saving of
  // the field.
  const uploading = useSave();
  const stored = inWriting(field.value);
  // An address typed by hand counts as new just like an uploaded one. A draft that is blank or
  // equal to the stored text does not, and so offers no button to take it over.
  const isNew = draft.trim() !== '' && draft !== stored;

  async function choose(file: File) {
    // Goes first, so that a refused file does not leave the previous choice on show beside its
    // message.
    setChosen(undefined);
    const refusal = fileFault(file, rules);
    if (refusal) return say(refusal);
    try {
      const preview = await asDataUri(file);
      // Decoding is the real test for a picture, whatever the file's extension says, and it yields
      // the size for the next check.
      const { naturalWidth: width, naturalHeight: height } = await loadPicture(preview);
      const fault = sizeFault({ width, height }, rules);
      // A picture of the wrong size is kept as well. A 400 by 401 file under "square" still shows
      // its preview and measures, and the drop zone stays for another try.
      setChosen({ file, preview, width, height, fault });
      say(fault ?? '');
    } catch {
      say('This file is not a picture.');
    }
  }

  async function upload(picture: Chosen) {
    say('');
    try {
      // The draft changes only once the upload has succeeded. The object's name carries field,
      // time and size: field logo, time 1000 and a.png of 400 by 300 give logo_1000_400x300_a.png.
      change(await uploadDatabase.upload(objectName(name, now(), picture, picture.file.name), picture.file));
      // Takes the upload button away, so that the same choice is not stored twice. After a failure
      // it stays for another attempt.
      setChosen({ ...picture, isUploaded: true });
    } catch (error) {
      console.error('Upload error', error);
      const isRefused = codeOf(error) === 'storage/unauthorized';
      say(`The upload failed. ${isRefused ? 'You may not upload this picture here.' : 'Please try again.'}`);
    }
  }

  return (
    <>
      {chosen && !chosen.fault ? (
        <Box>
          <Typography sx={{ fontWeight: 700 }}>Image Preview</Typography>
          <Typography variant="body2">Click on background example:</Typography>
          {GROUNDS.map((color) => (
            <Button
              key={color}
              color="inherit"
              sx={{ paddingInline: 0.5 }}
              aria-pressed={ground === color}
              onClick={() => setGround(color)}
            >
              <Swatch color={color} />
              {color}
            </Button>
          ))}
        </Box>
      ) : (
        <DropZone hint={imgDef ?? sizeHint(rules)} extensions={extensionsOf(rules)} onFile={choose} />
      )}
      <Box
        sx={{
          display: 'grid',
          gridTemplateColumns: 'repeat(auto-fit, 150px)',
          justifyContent: 'space-between',
          gap: '16px 4px',
        }}
      >
        <Column title="Original">
          {stored && <PictureOnGround src={stored} alt="Original" ground={ground} />}
        </Column>
        <Column title="Preview Image">
          {isNew && <PictureOnGround src={draft} alt="Preview Image" ground={ground} />}
        </Column>
        <Column title="Preview Upload">
          {chosen && (
            <>
              <PictureOnGround
                src={chosen.preview}
                alt="Preview Upload"
                ground={ground}
                height={rules.imgFormat && PREVIEW_HEIGHTS[rules.imgFormat]}
              />
              {chosen.width > 0 && (
                <Typography variant="caption">
                  Width: {chosen.width}px, Height {chosen.height}px
                </Typography>
              )}
              {!chosen.isUploaded && (
                <Button
                  variant="contained"
                  disabled={Boolean(chosen.fault)}
                  loading={uploading.busy}
                  onClick={() => uploading.save(() => upload(chosen))}
                >
                  Upload
                </Button>
              )}
            </>
          )}
        </Column>
      </Box>
      {isNew && (
        <Button type="submit" variant="contained" loading={isSaving}>
          Take over new picture
        </Button>
      )}
      {(admin || !noLabel) && (
        <Typography variant="body2" color="textSecondary">
          {stored ? 'Previous URL:' : NOT_AVAILABLE}
        </Typography>
      )}
      {(admin || showLink) && (
        <TextField
          fullWidth
          size="small"
          label={name}
          value={draft}
          onChange={({ target }) => change(target.value)}
        />
      )}
    </>
  );
}

/**
 * Uses `||` because callers pass an empty text or false when there is no picture, and both must
 * give the placeholder.
 */
function Column({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Stack sx={{ gap: 0.5 }}>
      <Typography variant="body2" sx={{ fontWeight: 700 }}>
        {title}
      </Typography>
      {children || <Typography color="textSecondary">{NOT_AVAILABLE}</Typography>}
    </Stack>
  );
}

/**
 * The chooser opens by the button alone, as clicks and keys on the zone itself are switched off.
 */
function DropZone(props: { hint: string; extensions: readonly string[]; onFile(file: File): void }) {
  // Every file is handed on, so that a refusal can be explained. `accept` only narrows the file chooser.
  const { getRootProps, getInputProps, isDragActive, open } = useDropzone({
    noClick: true,
    noKeyboard: true,
    // Several files can be dropped at once; the first is taken and the others are ignored. A drop
    // without a file does nothing.
    onDrop: ([file]) => file && props.onFile(file),
  });
  return (
    <Stack
      {...getRootProps()}
      sx={{
        alignItems: 'center',
        gap: 1,
        padding: 2,
        border: '2px dashed',
        borderColor: isDragActive ? 'accentText' : 'hairline',
        borderRadius: 1,
        textAlign: 'center',
      }}
    >
      <input
        {...getInputProps({ accept: props.extensions.join(), multiple: false, 'aria-label': 'Image file' })}
      />
      <UploadIcon sx={{ fontSize: 40, color: 'accentText' }} />
      <Typography variant="body2" color="textSecondary">
        {props.hint}
      </Typography>
      <Button variant="contained" onClick={open}>
        Choose image
      </Button>
    </Stack>
  );
}
