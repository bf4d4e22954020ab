/*
 * Draws a fixed tile for booking a call. A tap passes the booking link from the settings to
 * `openExternal`, so a change of the address needs no change here.
 */
import VideoIcon from '@mui/icons-material/VideocamRounded';
import { openExternal } from '@/core/platform/openExternal';
import { settings } from '@/core/settings';
import { Badge_hotline } from '@/core/widgets/media';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';

export function BookingTile() {
  return (
    <ImageTile
      title="Book 1-on-1"
      subtitle="Service Call"
      strongSubtitle
      image={Badge_hotline}
      backgroundColor="white"
      button={
        <>
          <VideoIcon fontSize="small" sx={{ marginRight: 0.5 }} />
          Zoom
        </>
      }
      onClick={() => openExternal(settings.links.booking)}
    />
  );
}
