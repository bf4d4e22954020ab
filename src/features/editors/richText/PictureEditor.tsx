/*
 * Opens a dialog in which one picture is cropped or given a new width, and hands the result to
 * `onSave` as a data URI. The picture is loaded first, and its natural size gives the ratio from
 * which both tabs derive a single pair of `width` and `height`. That pair is displayed, checked
 * against the limits and passed to `redraw`, so the status line tells the size that gets drawn.
 * Saving doesn't close the dialog; a changed `src` loads the picture anew and resets crop and
 * width.
 */
import 'react-image-crop/dist/ReactCrop.css';
import Button from '@mui/material/Button';
import Dialog from '@mui/material/Dialog';
import DialogActions from '@mui/material/DialogActions';
import DialogContent from '@mui/material/DialogContent';
import DialogTitle from '@mui/material/DialogTitle';
import Stack from '@mui/material/Stack';
import Tab from '@mui/material/Tab';
import Tabs from '@mui/material/Tabs';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import { useEffect, useState } from 'react';
import ReactCrop, { type PercentCrop } from 'react-image-crop';
import { useCloseOnBack } from '@/core/platform/back/useCloseOnBack';
import { loadPicture } from '../pictures/loadPicture';
import { redraw, WHOLE } from '../pictures/redraw';

interface Props {
  src: string;
  onSave(src: string): void;
  onClose(): void;
}

/**
 * The lower limit for both sides of the result.
 */
const SMALLEST_PX = 20;
/**
 * Equal percentages on both sides keep the picture's ratio: of 1000 × 500 px this takes 700 × 350
 * px.
 */
const FIRST_CROP: PercentCrop = { unit: '%', x: 15, y: 15, width: 70, height: 70 };

/** Crops and resizes, keeping the ratio. It draws a new picture, since the cleaning turns every `width` into "100%". */
export function PictureEditor({ src, onSave, onClose }: Props) {
  // Undefined until the first picture has loaded. The tools appear, and Save can be enabled, only
  // with an element here.
  const [picture, setPicture] = useState<HTMLImageElement | 'failed'>();
  const [mode, setMode] = useState<'crop' | 'resize'>('crop');
  const [crop, setCrop] = useState(FIRST_CROP);
  // Kept as text so that the field can be emptied while typing. An empty field counts as width 0,
  // which is not usable.
  const [typedWidth, setTypedWidth] = useState('');
  useCloseOnBack(true, onClose);

  // Runs again when the caller passes a saved picture back as `src`. Until that has loaded, the
  // former one stays in place.
  useEffect(() => {
    loadPicture(src).then(
      (loaded) => {
        setPicture(loaded);
        // Crop and width belong to the former picture. A width typed for that one could exceed the
        // new one.
        setCrop(FIRST_CROP);
        setTypedWidth(String(loaded.naturalWidth));
      },
      () => setPicture('failed'),
    );
  }, [src]);

  const loaded = picture === 'failed' ? undefined : picture;
  // Before loading, the defaults of 1 keep the arithmetic below defined. Nothing computed from
  // them is shown, since the output waits for `loaded`.
  const { naturalWidth = 1, naturalHeight = 1 } = loaded ?? {};
  const ratio = naturalWidth / naturalHeight;
  // On a picture of 1200 × 800 px a crop 50% wide gives a width of 600, and then a height of 600 /
  // 1.5 = 400.
  const width = Math.round(mode === 'crop' ? (naturalWidth * crop.width) / 100 : Number(typedWidth));
  // The width alone is enough, because `aspect` holds the crop to the same ratio.
  const height = Math.round(width / ratio);
  // Enlarging is ruled out. A width that is not a number fails the comparisons, so it is not
  // usable either.
  const isUsable = Math.min(width, height) >= SMALLEST_PX && width <= naturalWidth;
  // Both tabs show this element. It follows the typed width only while that is usable, so a
  // half-typed number doesn't shrink it to almost nothing.
  const shown = (
    <img
      src={src}
      alt=""
      style={{
        display: 'block',
        maxWidth: '100%',
        maxHeight: '50vh',
        width: mode === 'resize' && isUsable ? width : undefined,
        objectFit: 'contain',
      }}
    />
  );

  return (
    <Dialog
      open
      onClose={onClose}
      maxWidth={false}
      slotProps={{ paper: { sx: { width: '85%', height: '85%', margin: 0 } } }}
    >
      <DialogTitle>Edit Image</DialogTitle>
      <Tabs
        value={mode}
        onChange={(_, chosen) => setMode(chosen)}
        textColor="inherit"
        indicatorColor="secondary"
        centered
      >
        <Tab value="crop" label="Crop" />
        <Tab value="resize" label="Resize" />
      </Tabs>
      <DialogContent>
        {picture === 'failed' && (
          <Typography role="alert" sx={{ color: 'errorText' }}>
            This picture lies elsewhere and can't be edited here. Please insert it as a file.
          </Typography>
        )}
        {loaded && (
          <Stack sx={{ alignItems: 'center', gap: 2, paddingTop: 1 }}>
            {mode === 'crop' ? (
              <ReactCrop keepSelection aspect={ratio} crop={crop} onChange={(_, percent) => setCrop(percent)}>
                {shown}
              </ReactCrop>
            ) : (
              <>
                <TextField
                  type="number"
                  size="small"
                  label="Width"
                  value={typedWidth}
                  onChange={({ target }) => setTypedWidth(target.value)}
                />
                {shown}
              </>
            )}
            <Typography role="status" sx={{ color: isUsable ? 'mutedText' : 'errorText' }}>
              {width} × {height} px
              {!isUsable &&
                ` (from ${SMALLEST_PX} × ${SMALLEST_PX} to ${naturalWidth} × ${naturalHeight} px)`}
            </Typography>
          </Stack>
        )}
      </DialogContent>
      <DialogActions>
        <Button variant="outlined" onClick={onClose}>
          Close
        </Button>
        <Button
          variant="contained"
          disabled={!loaded || !isUsable}
          onClick={() => loaded && onSave(redraw(loaded, mode === 'crop' ? crop : WHOLE, width, height))}
        >
          Save
        </Button>
      </DialogActions>
    </Dialog>
  );
}
