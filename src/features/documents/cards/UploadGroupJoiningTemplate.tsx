/*
 * Loads the newest joining picture of a group and offers to upload another. The address comes from
 * templateOf by way of useWithTemplate, and LoadedPage shows the picture, or a hint if the address
 * is empty. An upload runs through chooseTemplate, which gets a photo, sends it and then calls
 * renew.
 */
import { Plus } from 'lucide-react';
import { CustomLinearLoading } from '@/components/CustomLinearLoading';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound } from '@/components/Notice';
import { Picture } from '@/components/Picture';
import { PillButton } from '@/components/PillButton';
import { PullToRefresh } from '@/components/PullToRefresh';
import { label } from '@/core/LanguageLabels';
import { chooseTemplate, templateOf, useWithTemplate } from './templates';
import styles from './UploadGroupJoiningTemplate.module.css';

/** Where the creator of a group chooses the picture behind the card that new members get. */
export function UploadGroupJoiningTemplate({ businessId }: { businessId: string }) {
  const [page, renew] = useWithTemplate(businessId, () => templateOf(businessId, 'joinGroupTemplate'));
  const title = label('app_str_joining_template', 'Joining Template');
  // Once the picture is saved, renew raises the count that is part of the load's key, so the page
  // starts anew instead of keeping the old picture. Pulling to refresh uses page.reload, which
  // leaves that key as it is.
  const upload = () =>
    chooseTemplate({
      groupId: businessId,
      kind: 'joinGroupTemplate',
      name: `JOINING_TEMPLATE_${businessId}_${new Date().getMilliseconds()}.jpg`,
      onUploaded: renew,
    });
  return (
    <>
      <PullToRefresh onRefresh={page.reload} />
      <div className={styles.head}>
        <h2>{title}</h2>
        <PillButton Icon={Plus} onClick={upload}>
          {label('app_str_upload', 'Upload Template')}
        </PillButton>
      </div>
      <LoadedPage page={page} placeholder={<CustomLinearLoading />}>
        {(template) =>
          template === '' ? (
            <NoDataFound
              hint={label('app_str_joining_template_hint', 'The picture for new members’ cards appears here')}
            />
          ) : (
            <Picture className={styles.template} src={template} alt={title} />
          )
        }
      </LoadedPage>
    </>
  );
}
