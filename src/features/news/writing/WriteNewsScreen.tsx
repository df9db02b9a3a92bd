import type { NewsDetails } from '@/api/news';
import { placeholder } from '@/components/ComingSoon';

/** Writes a new article, or changes the given one. */
export const WriteNewsScreen = placeholder<{ article?: NewsDetails }>('Write News', 'app_str_write_news');
