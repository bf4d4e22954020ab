/*
 * Hands one gateway down the React tree; `useGateway` throws without a provider, so its callers
 * never handle `undefined`.
 */
import { createContext, useContext } from 'react';
import type { FirebaseGateway } from './createGateway';

export const GatewayContext = createContext<FirebaseGateway | undefined>(undefined);

export function useGateway(): FirebaseGateway {
  const gateway = useContext(GatewayContext);
  if (!gateway) throw new Error('useGateway needs a GatewayContext above it');
  return gateway;
}
