import type { Rating, Reviews } from '@/api/businesses';
import type { UserProfileData } from '@/api/profile';
import { numberOf, textOf } from '@/core/record';

type Member = Pick<UserProfileData, 'name' | 'profile_pic_thumbnail' | 'profile_pic_original' | 'profile_url'>;

/**
 * Returns the member's earlier review of a business, with 0 stars if there is none. The back end only tells their
 * stars. The text is that of the one review with these stars and with their name and picture; null if there isn't
 * exactly one.
 */
export function ownReview({ user_rating, reviews }: Pick<Rating, 'user_rating' | 'reviews'>, member: Member) {
  const stars = numberOf(user_rating);
  if (stars === 0) return { stars, text: '' };
  const pictures = [member.profile_pic_thumbnail, member.profile_pic_original, member.profile_url].map(textOf);
  const isOwn = ({ rating, name, image_url }: Reviews) =>
    numberOf(rating) === stars && textOf(name) === textOf(member.name) && pictures.includes(textOf(image_url));
  const own = reviews.filter(isOwn);
  return { stars, text: own.length === 1 ? textOf(own[0]!.review) : null };
}
