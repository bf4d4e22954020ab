/*
 * Puts sanitized rich text into a box as DOM nodes rather than through React, and catches clicks
 * on its links with one handler on that box.
 */
import Box from '@mui/material/Box';
import type { SxProps, Theme } from '@mui/material/styles';
import { type MouseEvent, useLayoutEffect, useRef } from 'react';
import { openExternal } from '@/core/platform/openExternal';
import { sanitizeHtml } from './sanitizeHtml';

interface Props {
  html: string | undefined;
  sx?: SxProps<Theme>;
}

/** The only way to draw stored rich text. Its links open outside the app. */
export function SafeHtml({ html = '', sx = [] }: Props) {
  const frame = useRef<HTMLDivElement>(null);

  // Runs before the browser paints, so the box is not seen empty first. A null result clears it.
  useLayoutEffect(() => {
    frame.current?.replaceChildren(sanitizeHtml(html) ?? '');
  }, [html]);

  return <Box ref={frame} onClick={openLink} sx={[(theme: Theme) => theme.styles.innerHTML, sx].flat()} />;
}

function openLink(event: MouseEvent) {
  // A tap may land on bold text or a picture within the link, so the search goes upwards from
  // there.
  const link = event.target instanceof Element && event.target.closest('a');
  if (!link) return;
  event.preventDefault();
  openExternal(link.getAttribute('href') ?? undefined);
}
