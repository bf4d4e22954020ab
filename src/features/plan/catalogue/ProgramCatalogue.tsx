import { type ComponentProps, useEffect } from 'react';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { arrayUnion, update } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';

const CatalogueDialogs = lazyDialog(() => import('./CatalogueDialogs'), 'CatalogueDialogs');

/**
 * Where a person picks a program and a main module. It writes the plan itself, and steps between its two dialogs by
 * itself: a host only holds `open`.
 */
export function ProgramCatalogue(props: ComponentProps<typeof CatalogueDialogs>) {
  useEditionForOldRecord();
  return <CatalogueDialogs {...props} />;
}

/** Old records name no edition. They get the public one before any opening, since the host's offers depend on it. */
function useEditionForOldRecord() {
  const gateway = useGateway();
  const { uid, programs, onSnapshotListener } = useSessionUser();
  const lacksEdition = onSnapshotListener && !programs?.length;

  useEffect(() => {
    if (!lacksEdition) return;
    const given = update(gateway.user(uid), { programs: arrayUnion(PUBLIC_EDITION) });
    inBackground(gateway, given, 'useEditionForOldRecord');
  }, [gateway, uid, lacksEdition]);
}
