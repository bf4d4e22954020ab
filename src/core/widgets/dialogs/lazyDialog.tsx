import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { whenIdle } from '@/core/platform/whenIdle';
import { lazyComponent } from '../lazyComponent';
import { AppearsAtOnce } from './AppearsAtOnce';

/** For code that arrives sooner, an empty frame would only flicker. */
const UNNOTICED_MS = 150;
/** A frame that still slides in is not taken away. */
const SLIDING_MS = 250;

const EmptyDialog = lazyComponent(() => import('./EmptyDialog'), 'EmptyDialog');

interface Opening {
  open: boolean;
  onClose(): void;
}

/**
 * A dialog whose code is fetched at its first opening, while an empty frame stands in for it. From then on it stays
 * mounted, so that it can slide away.
 */
export function lazyDialog<Module, Name extends keyof Module>(load: () => Promise<Module>, name: Name) {
  const Dialog = lazyComponent(load, name);
  return (props: ComponentProps<typeof Dialog> & Opening) => {
    const [wasOpened, setWasOpened] = useState(false);
    if (props.open && !wasOpened) setWasOpened(true);
    // The frame is small, but must be there before the first tap.
    useEffect(() => void whenIdle().then(EmptyDialog.preload), []);

    return (
      wasOpened && (
        <Arrival code={Dialog} open={props.open} onClose={props.onClose}>
          <Dialog {...props} />
        </Arrival>
      )
    );
  };
}

type Code = Pick<typeof EmptyDialog, 'preload' | 'isLoaded'>;

function Arrival({ code, children, ...opening }: Opening & { code: Code; children: ReactNode }) {
  const stage = useStage(code);
  if (stage === 'awaited') return null;
  if (stage === 'framed') return <EmptyDialog {...opening} />;
  return <AppearsAtOnce value={stage === 'replacing'}>{children}</AppearsAtOnce>;
}

function useStage(code: Code) {
  const [stage, setStage] = useState<'awaited' | 'framed' | 'replacing' | 'there'>(
    code.isLoaded() ? 'there' : 'awaited',
  );
  useEffect(() => {
    async function follow() {
      const arrival = code.preload();
      await Promise.race([arrival, pause(UNNOTICED_MS)]);
      if (!code.isLoaded()) {
        setStage('framed');
        await Promise.all([arrival, pause(SLIDING_MS)]);
        setStage('replacing');
        await pause(SLIDING_MS);
      }
      setStage('there');
    }
    void follow();
  }, [code]);
  return stage;
}

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
