import type { NewsDetails } from '@/api/news';
import { HtmlText } from '@/components/html/HtmlText';
import { Portrait } from '@/components/Portrait';
import { PictureButton } from '@/components/pictures/PictureButton';
import { orNothing } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { Strings } from '@/core/Strings';
import { useOpenPage } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import styles from './Article.module.css';
import { NewsAuthorScreen } from './NewsAuthorScreen';

/** Returns "17-May-2024 · 02:03 PM", or "" for a time that can't be read. */
const momentText = (created: string): string =>
  orNothing((text) => `${Strings.getUserSideDate(text)} · ${Strings.getFormattedDateTime(text).slice(11)}`, created);

export function Article({ article }: { article: NewsDetails }) {
  const { name, categories, description, business_logo_url: banner } = article;
  return (
    <article className={styles.article}>
      <strong>{name}</strong>
      <AuthorLine article={article} />
      {banner !== '' && <PictureButton picture={banner} className={styles.banner} />}
      {categories !== '' && <p className={styles.category}>{categories}</p>}
      <HtmlText html={description} />
    </article>
  );
}

function AuthorLine({ article: { user, created_at } }: { article: NewsDetails }) {
  const openPage = useOpenPage();
  const hasLeft = user.id === '';
  function open(): void {
    void lightHaptic();
    openPage(<NewsAuthorScreen authorId={user.id} />);
  }
  return (
    <button type="button" className={styles.author} disabled={hasLeft} onClick={open}>
      <Portrait src={user.profile_url} size={40} />
      <span>
        <b>{hasLeft ? label('app_str_former_member', 'Former member') : user.name}</b>
        <span>{momentText(created_at)}</span>
      </span>
    </button>
  );
}
