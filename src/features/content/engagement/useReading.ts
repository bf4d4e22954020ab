/*
 * Joins gateway, signed-in person and item into a fresh object per render, under the rules of
 * hooks.
 */
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import type { ContentItem } from '../ContentItem';
import type { Reading } from './Reading';

export const useReading = (item: ContentItem): Reading => ({
  gateway: useGateway(),
  user: useSessionUser(),
  item,
});
