import Link, { type LinkProps } from '@mui/material/Link';
import { externalAddress, openExternal } from '@/core/platform/openExternal';

/** A link that opens in a new tab, or in the phone's browser. */
export function OutsideLink({ href, ...look }: LinkProps & { href: string }) {
  return (
    <Link
      {...look}
      href={externalAddress(href)?.href}
      onClick={(event) => {
        event.preventDefault();
        openExternal(href);
      }}
    />
  );
}
