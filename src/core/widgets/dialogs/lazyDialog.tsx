import { type ComponentProps, type ReactNode, useState } from 'react';
import { lazyComponent } from '../lazyComponent';

/** A dialog whose code is fetched at its first opening. From then on it stays mounted, so that it can slide away. */
export function lazyDialog<Module, Name extends keyof Module>(load: () => Promise<Module>, name: Name) {
  const Dialog = lazyComponent(load, name);
  return (props: ComponentProps<typeof Dialog> & { open: boolean }) => (
    <OnceOpened open={props.open}>
      <Dialog {...props} />
    </OnceOpened>
  );
}

function OnceOpened({ open, children }: { open: boolean; children: ReactNode }) {
  const [wasOpened, setWasOpened] = useState(false);
  if (open && !wasOpened) setWasOpened(true);
  return wasOpened && children;
}
