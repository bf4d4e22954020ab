import { expect, test } from 'vitest';
import { ratingLabel } from '@/screens/chat/transcript/ratings';
import { ratingOf } from './readAnswer';

test.each(['mood', 'assessment', 'progress'] as const)(
  'what the app calls a rating of the %s is read as one',
  (scale) => {
    const ratings = [1, 2, 3, 4, 5];
    expect(ratings.map((rating) => ratingOf(ratingLabel(scale, rating)))).toEqual(ratings);
  },
);
