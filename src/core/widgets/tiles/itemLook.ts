import type { ReactElement } from 'react';
import { findByValue } from '@/core/data/catalogue/lookups';
import { defaultItemImage, sproutImage } from '../media';

interface Entry {
  value: string;
  valueID?: string;
  text?: string;
  backgroundColor?: string;
  icon?: string;
  url?: string;
}

/** A program or module, named by its value, or a picture given directly. */
export interface Item {
  item?: string;
  /** The programs or modules in which `item` is looked up. */
  dict?: readonly Entry[];
  /** An address, or an icon. */
  image?: string | ReactElement;
  backgroundColor?: string;
}

export interface Look {
  picture: string | ReactElement;
  color: string | undefined;
}

/** The entry's icon on its colour. A given colour wins; a given picture only together with a colour. */
export function avatarLook({ item, dict, image, backgroundColor }: Item, unknownColor: string): Look {
  const needsLookup = dict && !(image && backgroundColor);
  const entry = needsLookup ? findByValue(dict, item) : undefined;
  return {
    picture: entry?.icon || image || sproutImage,
    color: backgroundColor || entry?.backgroundColor || (needsLookup ? unknownColor : undefined),
  };
}

/** The entry's large picture and its colour, which both win over what is given. */
export function squareLook({ item, dict, image, backgroundColor }: Item, unknownColor: string): Look {
  const entry = findByValue(dict, item);
  return {
    picture: entry?.url || image || defaultItemImage,
    color: entry?.backgroundColor || backgroundColor || (dict && unknownColor),
  };
}

/** Names a picture. Nobody wants to hear a value. */
export const itemTitle = ({ item, dict }: Item): string | undefined => findByValue(dict, item)?.text;

/** The entry's title, else the given one. A list of fewer than two entries is a placeholder, and is not asked. */
export function itemLabel({ item, dict = [] }: Item, textBlock?: string): string {
  if (dict.length < 2) return textBlock || item || '';
  return itemTitle({ item, dict }) ?? (textBlock || item || 'Other');
}
