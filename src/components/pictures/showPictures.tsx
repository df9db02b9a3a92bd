import { textOf } from '@/core/record';
import { rootStack } from '@/navigation/PageStack';
import { PostPageImageDetailViewPage } from './PostPageImageDetailViewPage';

interface ShowOptions {
  /** Whether the viewer has a "Save to phone" button, as it usually does. */
  canSave?: boolean;
  /** The small picture that was tapped: the large one grows out of it. */
  from?: Element | null;
}

/** Opens the viewer over the whole screen, at the picture with this index. */
export function showPictures(images: readonly string[], index = 0, { canSave = true, from }: ShowOptions = {}): void {
  rootStack.open(
    'page',
    <PostPageImageDetailViewPage
      images={images}
      initialIndex={index}
      canSave={canSave}
      from={from?.getBoundingClientRect()}
    />,
  );
}

/** The addresses in a list from the back end, which may be missing or hold entries without one. */
export function addresses(images: readonly unknown[] | null | undefined): string[] {
  return (images ?? []).map(textOf).filter(Boolean);
}
