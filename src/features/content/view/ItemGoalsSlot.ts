import { type ComponentType, createContext } from 'react';

/** The list of the goals made from an item. It belongs to a room above this one, so the app fills the slot. */
export const ItemGoalsSlot = createContext<ComponentType<{ contentId: string }> | undefined>(undefined);
