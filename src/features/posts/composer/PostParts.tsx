/*
 * Shows the rows below the text of a post and opens the matching picker, page or sheet for each.
 * It keeps no part of the draft itself: choices go up through `onChange` or `onPicture`, and come
 * back in `draft` to be shown in the rows.
 */
import { FileText, ImagePlus, Link, type LucideIcon, Shapes, UsersRound } from 'lucide-react';
import type { SuggestData } from '@/api/groupPage';
import { FilePick } from '@/components/picking/FilePick';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { TagGroupMember } from '@/features/group-page';
import { useOpenPage } from '@/navigation/hooks';
import { showSheet } from '@/navigation/RouteGenerator';
import { addPicture } from './addPicture';
import { type Draft, MOST_PICTURES } from './draft';
import { ExternalLinkSheet } from './ExternalLinkSheet';
import styles from './PostParts.module.css';
import { warnOfPictures } from './sharedDraft';
import { fetchCategories, storedCategories, useChoices } from './useChoices';

interface PostPartsProps {
  draft: Draft;
  groupId: string;
  /**
   * Takes just the fields that change; a list given here replaces the former one as a whole.
   */
  onChange: (changes: Partial<Draft>) => void;
  /**
   * Separate from `onChange` because picking and cropping take time. The page appends the file to
   * the pictures it has by then, whereas a list built here could be out of date.
   */
  onPicture: (picture: File) => void;
}

/** What a post can have besides its text: a row for each, which tells what is chosen. */
export function PostParts({ draft, groupId, onChange, onPicture }: PostPartsProps) {
  const openPage = useOpenPage();
  const categories = useChoices('categories', fetchCategories, storedCategories);
  const { category, link, pictures, documents, tagged } = draft;
  // False for an empty list, so the row shows no second line; three pictures give "3 Selected".
  const count = ({ length }: readonly unknown[]) => length > 0 && `${length} ${label('app_str_selected', 'Selected')}`;

  const chooseCategory = () =>
    categories.choose({
      title: label('app_str_select_post_category', 'Select Category'),
      selected: category,
      onSelect: ({ id }) => onChange({ category: id }),
    });
  // A post has one document at most. A second one isn't swapped in: the member has to remove the
  // first before picking another.
  const pickDocument = () => {
    if (documents.length === 0) return new FilePick((_, file) => onChange({ documents: [file] })).pickDocument();
    MyApp.showToast(label('app_str_post_document_already_added', 'Already added a document .'));
  };
  // Offered only with a single group, since `siteId` needs its id; for several groups `groupId` is
  // empty.
  const tag = () => {
    const onTag = (members: SuggestData[]) => onChange({ tagged: members });
    openPage(<TagGroupMember siteId={groupId} tagged={tagged} onTag={onTag} />);
  };
  const enterLink = () =>
    showSheet(<ExternalLinkSheet link={link} onChange={(changed) => onChange({ link: changed })} />);

  return (
    <ul className={styles.parts}>
      <Part
        Icon={Shapes}
        title={label('app_str_category', 'Category')}
        value={choiceText(category)}
        onClick={chooseCategory}
      />
      <Part
        Icon={ImagePlus}
        title={label('app_str_photos', 'Photos')}
        value={count(pictures)}
        onClick={() => (pictures.length < MOST_PICTURES ? addPicture(onPicture) : warnOfPictures())}
      />
      <Part
        Icon={FileText}
        title={label('app_str_upload_document', 'Upload document')}
        value={count(documents)}
        onClick={pickDocument}
      />
      {groupId && <Part Icon={UsersRound} title={label('app_str_tag_member', 'Tag member')} onClick={tag} />}
      <Part Icon={Link} title={label('app_str_external_link', 'External Link')} value={link} onClick={enterLink} />
    </ul>
  );
}

interface PartProps {
  Icon: LucideIcon;
  title: string;
  /**
   * False and '' both leave out the line below the title.
   */
  value?: string | false;
  onClick: () => unknown;
}

function Part({ Icon, title, value, onClick }: PartProps) {
  return (
    <li>
      <button type="button" onClick={onClick}>
        <Icon size={22} />
        <span>
          {title}
          {value && <small>{value}</small>}
        </span>
      </button>
    </li>
  );
}
