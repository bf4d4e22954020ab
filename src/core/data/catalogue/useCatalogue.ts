/*
 * Connects React components to one shared catalogue per gateway, telling it whom to serve and
 * rerendering when its store changes.
 */
import { useEffect } from 'react';
import { useStore } from 'zustand';
import { useConnection } from '@/core/platform/connection/useConnection';
import type { FirebaseGateway } from '../gateway/createGateway';
import { useGateway } from '../gateway/GatewayContext';
import { useSessionUser } from '../session/useSessionUser';
import { type Catalogue, createCatalogue } from './createCatalogue';

const catalogues = new WeakMap<FirebaseGateway, ReturnType<typeof createCatalogue>>();

/**
 * A gateway holds one catalogue at a time: another uid replaces it, so no person sees the lists of
 * the one before.
 */
function catalogueOf(gateway: FirebaseGateway, uid: string) {
  const known = catalogues.get(gateway);
  const catalogue = known?.uid === uid ? known : createCatalogue(gateway, uid);
  catalogues.set(gateway, catalogue);
  return catalogue;
}

/** The programs and modules of the signed-in person. All callers share one load and one pair of lists. */
export function useCatalogue(): Catalogue {
  const user = useSessionUser();
  const { connections } = useConnection();
  const { store, serve } = catalogueOf(useGateway(), user.uid);

  // A changed connection count makes a new demand, which lets a failed load run again.
  useEffect(() => {
    void serve(user, connections);
  }, [serve, user, connections]);

  return useStore(store);
}
