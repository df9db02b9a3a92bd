import { useEffect, useState } from 'react';
import { orRenew } from '@/api/ask';
import type { Post } from '@/api/posts';
import { FilterChip } from '@/components/FilterChip';
import { BorderlessStringTextField } from '@/components/fields';
import { MissingPictures } from '@/components/picking/MissingPictures';
import { recognised } from '@/components/picking/recognised';
import { useStoredDocuments, useStoredPictures } from '@/components/picking/useStoredPictures';
import { Screen } from '@/components/Screen';
import { useEdits } from '@/components/useEdits';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { act, fetchOrTell } from '@/core/MyApp';
import { PostButton } from '@/features/news/shared';
import { useClose } from '@/navigation/hooks';
import { fileNameIn } from '@/platform/pictureFiles';
import { loadPost } from '../store';
import styles from './AddNewPostPage.module.css';
import { type Draft, draftOf, isEmpty, MOST_PICTURES } from './draft';
import { PostAuthor } from './PostAuthor';
import { PostParts } from './PostParts';
import { PostPictures } from './PostPictures';
import { type Complete, publish, publishInGroups, saveChanges } from './send';
import { type Shared, sharedDraft, tellWhatIsLeftOut, warnOfPictures } from './sharedDraft';

interface AddNewPostPageProps extends Shared {
  /** Called after the post has been saved and this page has closed itself. */
  callback?: () => void;
  /** The post to change, with `isFromEditPost`. */
  existingData?: Post;
  isFromEditPost?: boolean;
  /** Whether the post is for the group with the id `post_id`, or for all of `groupIds`. */
  isFromGrouping?: boolean;
  post_id?: number | string;
  groupIds?: readonly string[];
  /** Despite its name, only false publishes a group's post at once. Otherwise it waits for the group's creator. */
  isActive?: boolean;
}

/** The form for a new post, for everybody or for one or more groups, or for changes to a post. */
export function AddNewPostPage(props: AddNewPostPageProps) {
  const { callback, isFromEditPost, isFromGrouping, post_id, groupIds = [], isActive } = props;
  const edited = isFromEditPost ? props.existingData : undefined;
  const groupId = isFromGrouping && groupIds.length === 0 ? String(post_id) : '';
  /** The groups that haven't got the post yet. */
  const [groups, setGroups] = useState(groupId ? [groupId] : groupIds);

  const [start] = useState(() => (edited ? draftOf(edited) : sharedDraft(props)));
  const { draft, change, hasChanges, onTopOf, asksFirst } = useEdits(start, {
    together: [['text']],
    lists: ['tagged', 'pictures'],
  });
  /** All pictures that the post had at any save. If a reply got lost, these may be stored, and are then recognised. */
  const [known] = useState(() => new Set(start.pictures));
  const pictures = useStoredPictures(draft.pictures);
  const documents = useStoredDocuments(draft.documents);
  const close = useClose();
  useUnsavedChanges(hasChanges && !isEmpty(draft));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, since an opened page keeps its props
  useEffect(() => tellWhatIsLeftOut(props), []);

  async function send(post: Complete): Promise<void> {
    if (edited) return saveChanges(edited.id, post);
    if (!isFromGrouping) return publish(post);
    const left = new Set(groups);
    try {
      await publishInGroups(left, post, isActive);
    } catch (failure) {
      setGroups([...left]);
      throw failure;
    }
  }
  /** Returns the post as the back end has it `now`, with the member's changes. */
  async function changed(now: Draft): Promise<Draft> {
    for (const picture of draft.pictures) known.add(picture);
    return onTopOf({ ...now, pictures: await recognised(now.pictures, [...known], pictures.files) });
  }
  async function submit(): Promise<void> {
    if (isEmpty(draft)) return;
    const now = edited && (await fetchOrTell(async () => draftOf(await orRenew(loadPost(edited.id)))));
    if (now === null || (now && asksFirst(now, ({ text }) => text, submit))) return;
    let post: Complete | null = null;
    let hasTooMany = false;
    const complete = async () => {
      const merged = now ? await changed(now) : draft;
      // Where one device takes the words out and another one the pictures, nothing would be left.
      const latest = isEmpty(merged) ? draft : merged;
      // Another device may have added pictures, too.
      hasTooMany = latest.pictures.length > MOST_PICTURES;
      const files = [
        pictures.files(latest.pictures.slice(0, MOST_PICTURES)),
        documents.files(latest.documents),
      ] as const;
      const [images, [document = null]] = await Promise.all(files);
      post = { ...latest, images, document };
    };
    const isSent = (await act(complete, { backCancels: true })) && post !== null && (await act(() => send(post!)));
    if (!isSent) return;
    close();
    callback?.();
    if (hasTooMany) warnOfPictures();
  }

  return (
    <Screen
      title={edited ? label('app_str_edit_post', 'Edit post') : label('app_str_new_post_title', 'New post')}
      actions={<PostButton isReady={!isEmpty(draft)} onClick={submit} />}
    >
      <PostAuthor {...draft} groupId={groupId} groups={groups} onPrivacy={(privacy) => change({ privacy })} />
      <div className={styles.text}>
        <BorderlessStringTextField
          autoFocus={isEmpty(start)}
          hint={label('app_str_say_something', 'Say something')}
          value={draft.text}
          onChange={(text) => change({ text })}
          minLines={draft.pictures.length > 0 ? 5 : 9}
          maxLines={30}
        />
      </div>
      <div className={styles.files}>
        <PostPictures
          pictures={draft.pictures}
          onRemove={(index) => change({ pictures: draft.pictures.toSpliced(index, 1) })}
        />
        <MissingPictures pictures={pictures} />
        {draft.documents.map((document) => {
          const name = typeof document === 'string' ? fileNameIn(document) : document.name;
          return <FilterChip key={name} value={name} onRemove={() => change({ documents: [] })} />;
        })}
        <MissingPictures pictures={documents} />
      </div>
      <PostParts
        draft={draft}
        groupId={groupId}
        onChange={change}
        onPicture={(picture) => change(({ pictures }) => ({ pictures: [...pictures, picture] }))}
      />
    </Screen>
  );
}
