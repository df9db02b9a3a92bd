import type { Site } from '@/api/groups';
import { addresses } from '@/components/pictures/showPictures';
import { AssetPath } from '@/core/AssetPath';

/** Returns the addresses of a group's pictures; there is always one. */
export function coversOf({ images, default_image }: Site): [string, ...string[]] {
  const [first = default_image || AssetPath.group_default, ...others] = addresses(images.map(({ url }) => url));
  return [first, ...others];
}
