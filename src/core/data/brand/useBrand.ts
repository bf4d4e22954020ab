import { useStore } from 'zustand';
import type { DefaultSet } from '../records/signupCode';
import { brandStore } from './brandStore';

/** The branding set in force; empty for the unbranded app. */
export const useBrand = (): DefaultSet => useStore(brandStore, (brand) => brand.set);

/** Whether the set of a host name or link is still on its way. */
export const useBrandPending = (): boolean => useStore(brandStore, (brand) => brand.pending);

/** The code of the edition that the page belongs to, also where its branding could not be read. */
export const usePageEdition = (): string | undefined =>
  useStore(brandStore, ({ unread, set }) => unread ?? set.programCode);
