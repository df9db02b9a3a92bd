/*
 * Builds the About tab from a single business record, as a column of sections. Lists and facts are
 * taken out of the record first, and a section with nothing to show is left out together with its
 * title. Long lists go through Parts, which hands back the items to draw at the moment. The small
 * components at the end draw one entry each, and those for documents and owners open a further
 * page on a press. The tab loads nothing itself: changes reach it through the callbacks in its
 * props, which BusinessActions receives whole.
 */
import { ChevronRight, FileText } from 'lucide-react';
import type { BusinessDataList, Category_hierarchy, Owners } from '@/api/businesses';
import { HtmlText } from '@/components/html/HtmlText';
import { Parts } from '@/components/Parts';
import { Picture } from '@/components/Picture';
import { Portrait } from '@/components/Portrait';
import { SidewaysRow } from '@/components/SidewaysRow';
import { MOST_ROWS_AT_ONCE } from '@/components/usePagedList';
import { mailLink } from '@/core/CommonController';
import { label } from '@/core/LanguageLabels';
import { openOrTell } from '@/core/openOrTell';
import { textOf } from '@/core/record';
import { ViewBusinessGrpDocuments } from '@/features/documents';
import { useOpenPage } from '@/navigation/hooks';
import { openOutside } from '@/platform/links';
import { BusinessActions, type BusinessActionsProps } from '../BusinessActions';
import { type Fact, Facts, isKnown } from '../Facts';
import { OwnerInfoScreen } from '../OwnerInfoScreen';
import { phoneOf } from '../phoneOf';
import { RatingView } from '../ratings/RatingView';
import { Section, Sections, TextSection } from '../Section';
import { linksOf } from '../socialLinks';
import styles from './BusinessAboutTab.module.css';
import { ClaimBox } from './ClaimBox';
import { LinkRow } from './LinkRow';
import { OfferSection } from './OfferSection';

/** The tab with what a business says of itself, and how members rate it. */
export function BusinessAboutTab(props: BusinessActionsProps) {
  const { business, isOwn } = props;
  // The lists must be arrays, if only empty ones: they are read with .length and .map without a
  // check, so a null here would break the whole tab while it is drawn.
  const { category_hierarchy, products, services, owners, online_stores, business_activities, rating } = business;
  // factsOf returns its facts whether they have a value or not. Filtering here, before the length
  // is tested, is what makes the Information section disappear with its title when no fact is
  // left.
  const facts = factsOf(business).filter(isKnown);
  // The order of the names is the order of the rows. Networks without an address are missing from
  // the result, so the section can turn out empty and is then not drawn.
  const networks = linksOf(business.social_profiles, ['facebook', 'instagram', 'twitter', 'linkedin']);
  // The description falls back to the short one when the full one is empty. Products are cut to
  // three here, while OfferSection adds its button for all of them from four on: with three
  // products all are shown and there is no button, with five the first three and the button.
  // Claiming, documents and offers decide for themselves what to draw, so they stand here without
  // a condition.
  return (
    <Sections>
      <BusinessActions {...props} />
      <ClaimBox business={business} />
      <Section>
        <div className={styles.description}>
          <Picture src={textOf(business.business_logo_original)} />
          <HtmlText html={textOf(business.descriptions) || textOf(business.short_description)} />
        </div>
      </Section>
      <Documents businessId={textOf(business.id)} isOwn={isOwn} />
      {facts.length > 0 && (
        <Section title={label('app_str_information', 'Information')}>
          <Facts facts={facts} />
        </Section>
      )}
      {category_hierarchy.length > 0 && (
        <Section title={label('app_str_categories', 'Categories')}>
          <Parts items={category_hierarchy}>
            {(shown) => shown.map((category) => <Category key={textOf(category.id)} category={category} />)}
          </Parts>
        </Section>
      )}
      <OfferSection isProduct offers={products} most={3} />
      <OfferSection isProduct={false} offers={services} most={MOST_ROWS_AT_ONCE} />
      {owners.length > 0 && (
        <Section title={label('app_str_business_detail_owner_information', 'Owners')}>
          <Parts items={owners}>
            {(shown) => (
              <ul className={styles.owners}>
                {shown.map((owner) => (
                  <li key={textOf(owner.id)}>
                    <OwnerUi owner={owner} />
                  </li>
                ))}
              </ul>
            )}
          </Parts>
        </Section>
      )}
      {online_stores.length > 0 && (
        <Section title={label('app_str_business_detail_online_store', 'Online stores')}>
          <Parts items={online_stores}>
            {(shown) =>
              shown.map(({ id, logo, name, url }) => (
                <LinkRow key={textOf(id)} icon={textOf(logo)} text={textOf(name)} address={url} />
              ))
            }
          </Parts>
        </Section>
      )}
      {networks.length > 0 && (
        <Section title={label('app_str_social_profiles', 'Social Profiles')}>
          {networks.map(({ name, icon, told, address }) => (
            <LinkRow key={name} icon={icon} text={told} address={address} />
          ))}
        </Section>
      )}
      <TextSection
        title={label('app_str_business_act', 'Business Activities')}
        texts={business_activities.map(({ activity_title }) => textOf(activity_title))}
      />
      <RatingView rating={rating} businessId={textOf(business.id)} />
    </Sections>
  );
}

/**
 * The order of this array is the order on the page. Values are plain strings, with '' for what the
 * business hasn't told, and the caller sorts those out.
 */
function factsOf(business: BusinessDataList): Fact[] {
  // phoneOf gives undefined when there is no number at all. The fact then has an empty text and no
  // action, so nothing tries to call.
  const phone = phoneOf(business);
  const email = textOf(business.email);
  return [
    { name: label('app_str_mobile_number', 'Mobile number'), value: phone?.text ?? '', open: phone?.call },
    { name: label('app_str_address', 'Address'), value: textOf(business.address) },
    {
      name: label('app_str_email', 'E-mail'),
      value: email,
      // The action is set even if the address is empty, so it counts on the caller's filter to
      // keep a fact without a value off the page.
      open: () => openOrTell(openOutside(mailLink(email))),
    },
    {
      name: label('app_str_edit_business_year_established', 'Year established'),
      value: textOf(business.year_of_establishment),
    },
  ];
}

/**
 * The row stands there for any business, since the number of documents isn't known at this point.
 */
function Documents({ businessId, isOwn }: { businessId: string; isOwn: boolean }) {
  const openPage = useOpenPage();
  // This only describes the page. It is mounted when the button hands it to openPage, so drawing
  // the tab doesn't start it. Ownership travels along as isCreator.
  const page = <ViewBusinessGrpDocuments businessId={businessId} type="business" isCreator={isOwn} />;
  return (
    <Section>
      <button type="button" className={styles.documents} onClick={() => openPage(page)}>
        <FileText size={20} aria-hidden="true" />
        {label('app_str_documents', 'Documents')}
        <ChevronRight size={20} aria-hidden="true" />
      </button>
    </Section>
  );
}

/**
 * The row of subcategories is left out when there are none, so that no empty scroller takes up
 * space below the heading.
 */
function Category({ category: { name, sub_category } }: { category: Category_hierarchy }) {
  return (
    <div className={styles.category}>
      <h3>{textOf(name)}</h3>
      {sub_category.length > 0 && (
        <SidewaysRow className={styles.subcategories}>
          {sub_category.map((sub) => (
            <span key={textOf(sub.id)}>{textOf(sub.name)}</span>
          ))}
        </SidewaysRow>
      )}
    </div>
  );
}

/**
 * The whole owner record is handed to the next page, not just its id.
 */
function OwnerUi({ owner }: { owner: Owners }) {
  const openPage = useOpenPage();
  return (
    <button type="button" onClick={() => openPage(<OwnerInfoScreen owner={owner} />)}>
      <Portrait src={textOf(owner.image_url)} size={64} />
      <span>{textOf(owner.name)}</span>
    </button>
  );
}
