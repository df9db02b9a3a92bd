import { useId, useRef } from 'react';
import type { BusinessDataList } from '@/api/businesses';
import { Form } from '@/components/Form';
import { SaveButton } from '@/components/SaveButton';
import { Screen } from '@/components/Screen';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { act, fetchOrTell, MyApp } from '@/core/MyApp';
import { keepBusiness } from '@/core/ownBusiness';
import { textOf } from '@/core/record';
import { useClose } from '@/navigation/hooks';
import { mediumHaptic } from '@/platform/device';
import { EntryField } from '../fields/EntryField';
import { SocialLinks } from '../fields/SocialLinks';
import { askAboutAddress, askAboutPosition } from './askAboutAddress';
import { Categories } from './Categories';
import { ContactFields } from './ContactFields';
import { Contents } from './Contents';
import { isAddressLeftBehind, requestOf } from './draft';
import styles from './EditBusinessProfileScreen.module.css';
import { Line } from './fields';
import { Offers } from './Offers';
import { OnlineStores } from './OnlineStores';
import { Timezone, WeekFields } from './OpeningHours';
import { OwnerRows } from './OwnerRows';
import { Logo, Pictures } from './Pictures';
import { PlaceFields } from './PlaceFields';
import { Section } from './Section';
import { Tags } from './Tags';
import { useBusinessDraft } from './useBusinessDraft';
import { useSavedBusiness } from './useSavedBusiness';

interface EditBusinessProfileScreenProps {
  /** The business, just loaded from the back end. Saving sends it back with the member's changes. */
  businessData: BusinessDataList;
  /** Called with what is saved before the rest, as pictures or owners. */
  onChange: (changed: Partial<BusinessDataList>) => void;
}

/**
 * The form of the member's own business. Pictures, categories, stores, owners, products and services are saved as
 * soon as they are changed, everything else by Save, after which the screen closes with "save".
 */
export function EditBusinessProfileScreen({ businessData, onChange }: EditBusinessProfileScreenProps) {
  const form = useId();
  const categories = useRef<HTMLElement>(null);
  const location = useRef<HTMLElement>(null);
  const close = useClose<'save'>();
  const saved = useSavedBusiness(businessData, onChange);
  const { business, cubit } = saved;
  const { isUnsaved, hasChanges, isWherePhoneIs, asksFirst, onTopOf, ...fields } = useBusinessDraft(business);
  const { draft, change } = fields;
  useUnsavedChanges(hasChanges);

  function goToAddress(): void {
    location.current!.scrollIntoView();
    location.current!.querySelector('h2')!.focus({ preventScroll: true });
  }

  /**
   * Whether the business has a category, which another device may have chosen. Null if the back end doesn't tell, or the
   * member goes back instead of waiting.
   */
  async function hasCategory(): Promise<boolean | null> {
    if (business.category_hierarchy.length > 0) return true;
    const now = await fetchOrTell(saved.stored);
    if (now) saved.keep(() => now);
    return now && now.category_hierarchy.length > 0;
  }

  async function check(): Promise<unknown> {
    const isCategorised = await hasCategory();
    if (isCategorised === null) return;
    if (!isCategorised) {
      void mediumHaptic();
      MyApp.showSnackBar(label('app_str_marketplace_select_category', 'Please select a category'));
      categories.current!.scrollIntoView();
      return;
    }
    const askAndSave = () => (isWherePhoneIs ? askAboutPosition(save) : save(true));
    if (!isAddressLeftBehind(business, draft)) return askAndSave();
    askAboutAddress(draft.place.city, { onChange: goToAddress, onSave: askAndSave });
  }

  const save = (isHere: boolean): Promise<boolean> =>
    act(async () => {
      const latest = await saved.stored();
      if (asksFirst(latest, () => save(isHere))) return;
      const merged = onTopOf(latest, isHere);
      const { model } = orFail(await cubit.saveBusiness(requestOf(latest, merged)));
      await keepBusiness({
        business_id: latest.id,
        business_name: merged.name,
        business_slug: model.data?.business_slug ?? latest.business_slug,
        business_approved: latest.approved,
        membership_type_icon: latest.membership_type_icon,
      });
      close('save');
      MyApp.showSuccess(model.message);
    });

  return (
    <Screen
      title={textOf(business.name)}
      actions={
        <span className={styles.save} data-due={hasChanges || undefined}>
          <SaveButton form={form} text={label('app_str_save', 'Save')} />
        </span>
      }
    >
      <Form id={form} data-fields="filled" onSubmit={check}>
        <Contents />
        {business.approved !== 1 && (
          <p className={styles.review}>
            {label('app_str_edit_business_business_under_review', 'Your business is under review')}
          </p>
        )}
        <Section
          title={label('app_str_name_and_contact', 'Name and contact')}
          isUnsaved={isUnsaved('name', 'pincode', 'city', 'location_id', 'phone', 'email_id', 'description')}
        >
          <ContactFields {...fields} business={business} />
        </Section>
        <Categories {...saved} ref={categories} />
        <Section
          ref={location}
          title={label('app_str_marketplace_add_ads_location', 'Location')}
          isUnsaved={isUnsaved('address', 'latitude', 'longitude', 'street_address', 'locality', 'taluka')}
        >
          <PlaceFields {...fields} />
        </Section>
        <Section
          title={label('app_str_more_details', 'More details')}
          isUnsaved={isUnsaved('establishment_year', 'website_url', 'business_activities')}
        >
          <Line
            {...fields}
            name="establishment_year"
            labelText={label('app_str_edit_business_year_established', 'Year established')}
            inputMode="numeric"
          />
          <Line
            {...fields}
            name="website_url"
            labelText={label('app_str_edit_business_website', 'Website')}
            inputMode="url"
          />
          <EntryField
            labelText={label('app_str_business_detail_business_activities', 'Business activities')}
            info={label('app_str_info_business_activity', 'Customers see this on the page of your business')}
            value={draft.activities}
            onChange={(activities) => change({ activities })}
            maxLines={5}
            question={label(
              'app_str_delete_business_activity_confirmation_msg',
              'Do you want to delete this activity?',
            )}
          />
        </Section>
        <Section
          title={label('app_str_edit_business_hours_of_operation', 'Opening hours')}
          info={label('app_str_info_business_activity', 'Customers see this on the page of your business')}
          isUnsaved={isUnsaved('working_hours')}
        >
          <Timezone cubit={cubit} value={draft.timezone} onChange={(timezone) => change({ timezone })} />
          <WeekFields value={draft} onChange={change} />
        </Section>
        <Logo {...saved} />
        <Pictures {...saved} />
        <Section
          title={label('app_str_social_profiles', 'Social Profiles')}
          info={label('app_str_info_business_social_profile', 'Web addresses begin with https://')}
          isUnsaved={isUnsaved('facebook_url', 'twitter_url', 'linkedin_url', 'instagram_url')}
        >
          <SocialLinks value={draft} onChange={change} />
        </Section>
        <OnlineStores {...saved} />
        <Section title={label('app_str_meta_tags', 'Tags')} isUnsaved={isUnsaved('metatags')}>
          <Tags value={draft.tags} onChange={(tags) => change({ tags })} />
        </Section>
        <OwnerRows {...saved} />
        <Offers {...saved} kind="products" />
        <Offers {...saved} kind="services" />
      </Form>
    </Screen>
  );
}
