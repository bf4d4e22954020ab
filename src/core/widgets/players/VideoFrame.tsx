import PlayIcon from '@mui/icons-material/PlayCircleRounded';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import { useState } from 'react';
import { cssUrl } from '@/core/data/storedText';
import { openExternal } from '@/core/platform/openExternal';
import { loginBackground } from '../media';
import { type PlayerProps, SCREEN } from './Media';
import { frameAddress, type Provider, watchAddress } from './videoSource';

/** Shows a poster until it is pressed, so that the video service hears nothing of people who only pass by. */
export function VideoFrame({
  provider,
  id,
  contentData = {},
  enabled = true,
}: PlayerProps & { provider: Provider; id: string }) {
  const { title = 'Video', url } = contentData;
  const [startedId, setStartedId] = useState<string>();

  function start() {
    // YouTube plays in no page without a web address, such as the app's own on iOS.
    const canPlayHere = provider !== 'youtube' || location.protocol.startsWith('http');
    if (canPlayHere) setStartedId(id);
    else openExternal(watchAddress(id));
  }

  return startedId === id ? (
    <Box
      component="iframe"
      title={title}
      src={frameAddress(provider, id)}
      allow="autoplay; encrypted-media; fullscreen; picture-in-picture"
      sx={SCREEN}
    />
  ) : (
    <ButtonBase
      aria-label={`Play ${title}`}
      disabled={!enabled}
      onClick={start}
      sx={{ ...SCREEN, background: `${cssUrl(url || loginBackground)} center / cover` }}
    >
      <PlayIcon sx={{ fontSize: 72, borderRadius: '50%', color: 'white', backgroundColor: 'black' }} />
    </ButtonBase>
  );
}
