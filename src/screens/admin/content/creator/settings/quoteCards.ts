/*
 * Builds the card table for a quote's settings. The quote itself is kept in the title and its
 * author in the subtitle, which is why blocksOf judges a quote by its subtitle and asks for no
 * text. Unlike an article, the quote shows nearly its whole table at once.
 */
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { asText } from '@/core/data/storedText';
import { PROMOTION_CARD } from '@/screens/admin/content/articles/contentCards';
import { pictureCard } from '@/screens/admin/frames/record/sharedCards';
import { heading } from '../headings';
import { type Cards, commitmentsHelp, modulesCards, visibilityCards } from './commonCards';
import type { Form } from './Form';
import { blocksOf } from './whatShows';

/**
 * The activation flag holds back just the switch for active; the switch for public follows its own
 * rule in visibilityCards, so an admin sees it even before an author is entered.
 */
export function quoteCards(form: Form): Cards {
  const { gateway, id, item, places } = form;
  // biome-ignore format: one line a card
  return [
    { editor: 'text', title: 'Quote', params: ['title', 'subtitle'], labels: ['Quote (no quotation marks)', 'Author'], max: 100 },
    ...visibilityCards(form, 'Active and public Content', blocksOf(item).activation),
    { ...pictureCard('Quote Image', 'url', gateway.storageImages(`content/${id}`)), noLabel: true, imgFormat: 'square', imgMinWidth: 400, imgDef: 'Square format, min 400px width, keep 30% padding on top and bottom, JPG or GIF, max. 250kb' },
    commitmentsHelp('Actions'),
    { editor: 'list', title: 'Define 2-4 actions related to the learning with: "I will..."', params: ['actions'], noLabel: true, max: 80 },
    heading(`Program: ${item.program === PUBLIC_EDITION ? 'Public Programs of Velmo' : asText(item.program)}`),
    { editor: 'select', title: 'Choose the main assigned category', params: ['leadership_category'], labels: ['Program Main Module'], selectOptions: places.programs },
    ...modulesCards(form, 'Related to modules (multiple possible)'),
    PROMOTION_CARD,
  ];
}
