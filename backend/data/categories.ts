/*
 * Builds the two-level tree of business categories from one constant table, and gives the words
 * with which the names of sample businesses end. A main category holds its children and each child
 * points back to its parent, so the tree has cycles and can't be turned into JSON as it is. The
 * words stay in the table, where they are looked up by the names of a category and its parent.
 * Renaming a category object therefore loses its words.
 */
import type { OwnText } from '../texts';

export interface Category {
  id: number;
  name: OwnText;
  slug: string;
  parent: Category | null;
  children: Category[];
}

/**
 * The kinds of business in each main category, each with words that end the names of such businesses. Kinds without
 * words share the businesses of the first kind.
 */
const TREE: Partial<Record<OwnText, Partial<Record<OwnText, string[]>>>> = {
  'Food and groceries': {
    'Sweets and farsan': ['Sweets & Farsan', 'Mithai Mandir'],
    Bakeries: ['Bakery', 'Bread & Cake'],
    Restaurants: ['Bhojanalay', 'Family Restaurant'],
    'Coffee shops': ['Coffee House', 'Filter Coffee'],
    'Fresh produce': ['Fresh Produce', 'Fruit & Vegetables'],
  },
  'Clothing and textiles': {
    Handlooms: ['Handlooms', 'Khadi Weavers'],
    Tailors: ['Tailors', 'Stitching Studio'],
    Sarees: ['Saree Centre', 'Bandhani House'],
  },
  'Home and garden': {
    Furniture: ['Furniture Works', 'Woodcraft'],
    Electricians: ['Electricals', 'Wiring & Repairs'],
    'Plant nurseries': ['Nursery', 'Garden Centre'],
    Hardware: ['Hardware Store', 'Paints & Tools'],
  },
  Health: {
    Clinics: ['Clinic', 'Family Health Centre'],
    Pharmacies: ['Medical Store', 'Pharmacy'],
    'Yoga and fitness': ['Yoga Studio', 'Fitness Club'],
  },
  Education: {
    'Coaching classes': ['Coaching Classes', 'Academy'],
    Bookshops: ['Book Depot', 'Books & Stationery'],
  },
  Jewellery: {
    'Gold and silver': ['Jewellers', 'Gold & Silver'],
    'Gems and pearls': [],
    'Bangles and beads': [],
  },
  Farming: {
    'Farm tools': ['Farm Tools', 'Tractor Parts'],
    Dairies: ['Dairy', 'Milk & Ghee'],
    'Seeds and fertiliser': ['Seeds', 'Krishi Kendra'],
  },
  'Money and law': {
    Accountants: ['& Associates', 'Tax Consultants'],
    Insurance: ['Insurance Services', 'Assurance Desk'],
    Lawyers: ['Law Chambers', 'Legal Services'],
  },
  'Weddings and events': {
    Caterers: ['Caterers', 'Rasoi Catering'],
    Photographers: ['Photo Studio', 'Wedding Films'],
    Decorators: ['Mandap Decorators', 'Flowers & Lights'],
  },
  Travel: {
    'Taxis and buses': ['Travels', 'Cab Service'],
    Hotels: ['Guest House', 'Residency'],
  },
  Electronics: {
    'Mobile phones': ['Mobile Point', 'Phone Repairs'],
    Computers: ['Computers', 'Infotech'],
  },
};

/**
 * Each run of other characters becomes one hyphen, so "Sweets & Farsan" gives "sweets-farsan".
 * Letters outside a to z count as other characters, and hyphens at the ends stay.
 */
export const slugOf = (name: string) => name.toLowerCase().replace(/[^a-z0-9]+/g, '-');

export function makeCategories(): Category[] {
  // Ids follow the order of the table, and a main category takes its id before its children: "Food
  // and groceries" is 101, its five kinds are 102 to 106, "Clothing and textiles" is 107. An entry
  // inserted in the middle shifts the ids after it.
  let id = 100;
  const category = (name: OwnText, parent: Category | null): Category => {
    id += 1;
    return { id, name, slug: slugOf(name), parent, children: [] };
  };
  const namesIn = (tree: object) => Object.keys(tree) as OwnText[];
  return namesIn(TREE).map((name) => {
    const main = category(name, null);
    // The children come second because each needs the parent object to point to.
    main.children = namesIn(TREE[name]!).map((child) => category(child, main));
    return main;
  });
}

/** Returns the words that end the names of such businesses. */
export const endingsOf = ({ name, parent }: Category): string[] => (parent && TREE[parent.name]?.[name]) ?? [];
