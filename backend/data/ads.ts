import { pictureUrl } from '../pictures';

const ads = [
  ['Teak dining table', 'Seats six, twelve years old, well kept', 'Navrangpura, Ahmedabad', 'Sell'],
  ['Tutor for class 9 maths', 'Two evenings a week', 'Paldi, Ahmedabad', 'Buy'],
  ['Bicycle repair at your door', 'Same day, all brands', 'Maninagar, Ahmedabad', 'Service'],
  ['Sewing machine', '', 'Bopal, Ahmedabad', 'Sell'],
] as const;

export const advertisements = (origin: string) =>
  ads.map(([name, descriptions, address, ads_type_text], index) => ({
    id: index + 1,
    name,
    descriptions,
    address,
    advertisement_images: pictureUrl(origin, 'view', name),
    ads_type_text,
  }));
