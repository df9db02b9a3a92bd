import type { BusinessData } from '@/api/documents';
import { AppColors, css } from '@/core/AppColors';

/** How a template wants the member shown on it. */
export interface TemplateLook {
  footer: string;
  names: string;
  side: 'left' | 'center' | 'right';
  isSquare: boolean;
}

function colourOf(source: string, usual: string): string {
  try {
    return source ? css(AppColors.getColor(source)) : usual;
  } catch {
    return usual;
  }
}

function sideOf(position: string): TemplateLook['side'] {
  if (position.includes('left')) return 'left';
  if (position.includes('right')) return 'right';
  return position.includes('center') ? 'center' : 'left';
}

type Styled = Pick<BusinessData, 'footer_color' | 'bottomTextColor' | 'photo_shape' | 'photo_position'>;

export const lookOf = (template?: Styled): TemplateLook => ({
  footer: colourOf(template?.footer_color ?? '', css(AppColors.colorAccent)),
  names: colourOf(template?.bottomTextColor ?? '', css(AppColors.white)),
  side: sideOf(template?.photo_position ?? ''),
  isSquare: !template?.photo_shape || template.photo_shape.includes('square'),
});

type Named = 'user' | 'business';

/** Names below one another: how far from the picture's left edge, and from its top, in hundredths. */
export interface NameColumn {
  x: number;
  names: { name: Named; y: number }[];
}

interface Names {
  user: string;
  /** The business or group that the picture names. */
  business: string;
  /** The member's business, also where the picture names a group. */
  ownBusiness: string;
}

/** The number of letters from which a name takes more than one line. */
const LONG = 19;

export function namesOn(side: TemplateLook['side'], { user, business, ownBusiness }: Names): NameColumn[] {
  const isLong = user.length >= LONG;
  const isBelow = isLong && ownBusiness.length > user.length;
  const columns: Record<TemplateLook['side'], NameColumn[]> = {
    left: [
      {
        x: 35,
        names: [
          { name: 'user', y: business ? 80 : 84 },
          { name: 'business', y: isLong ? 89 : 88 },
        ],
      },
    ],
    center: [
      { x: 1, names: [{ name: 'user', y: 80 }] },
      { x: 62, names: [{ name: 'business', y: 80 }] },
    ],
    right: [
      {
        x: 4,
        names: [
          { name: 'user', y: isBelow ? 89 : 80 },
          { name: 'business', y: 86 },
        ],
      },
    ],
  };
  return columns[side].map(({ x, names }) => ({ x, names: names.toSorted((a, b) => a.y - b.y) }));
}
