/*
 * Checks which stars and text a new review starts with, given the ratings and the member's
 * profile.
 */
import { expect, test } from 'vitest';
import type { Rating } from '@/api/businesses';
import { ownReview } from './ownReview';

const asha = { name: 'Asha', profile_pic_thumbnail: '/asha.png', profile_pic_original: null, profile_url: null };
/**
 * The stars are text here but a number in `user_rating`, so the two must be compared as numbers.
 */
const review = { id: 1, name: 'Asha', image_url: '/asha.png', rating: '4', review: 'Good yarn' };
type Reviews = Rating['reviews'];

// In the first row, the other reviews differ in one respect each, stars or picture, and that alone
// must rule them out.
test.each([
  ['the one that is theirs', [review, { ...review, rating: '5' }, { ...review, image_url: '/other.png' }], 'Good yarn'],
  // Two members may have the same name and stars, and no picture.
  ['unknown where two could be', [review, { ...review, review: 'Bad yarn' }], null],
])('a new review begins with the text of the last: %s', (_, reviews, text) => {
  expect(ownReview({ user_rating: 4, reviews: reviews as Reviews }, asha)).toEqual({ stars: 4, text });
});
