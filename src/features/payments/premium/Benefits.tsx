/*
 * Describes what a premium membership offers, as a heading, a short appeal and a list of icons
 * with texts. The list is built from a fixed table of pairs, and the component takes no props and
 * loads nothing, so it can stand wherever no plan is to be shown.
 */
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import styles from './Benefits.module.css';

/**
 * A function rather than a constant, so that the labels are looked up at each render and not once
 * when the module loads. The order here is the order on the page. Each text also serves as the
 * React key of its list item, so no two entries may end up with the same text, in a translation
 * either.
 */
const benefits = (): [icon: string, text: string][] => [
  [AssetPath.position, label('app_str_membership_feature_new_position_near_by', 'Position in nearby businesses')],
  [AssetPath.social_media, label('app_str_membership_feature_new_social_media', 'Social media')],
  [
    AssetPath.search_benefits,
    label('app_str_membership_feature_priority_in_search_results', 'Priority in search results'),
  ],
  [AssetPath.investment, label('app_str_membership_feature_new_investment_opportunities', 'Investment opportunities')],
  [AssetPath.premium_business, label('app_str_membership_feature_new_premium_business', 'Premium business')],
  [AssetPath.premium_member, label('app_str_membership_feature_new_premium_member', 'Premium member')],
  [AssetPath.product_listing, label('app_str_membership_feature_new_product_listing', 'Product listing')],
  [AssetPath.search_listing, label('app_str_membership_feature_new_service_listing', 'Service listing')],
  [AssetPath.business_inquiries, label('app_str_membership_feature_new_details_inquires', 'Details of inquiries')],
  [
    AssetPath.ads_in_marketplace,
    label('app_str_membership_feature_new_register_your_business', 'Register your business'),
  ],
  [AssetPath.chat, label('app_str_membership_feature_new_chat_potential', 'Chat with potential customers')],
  [AssetPath.review_rating, label('app_str_membership_feature_new_review_business', 'Reviews')],
];

export const Benefits = () => (
  <div className={styles.page}>
    <h2>{label('app_str_support_club', 'Support the club')}</h2>
    <p>{label('app_str_support_pexon_club_by_subscribe', 'Support the club with a premium membership')}</p>
    <h2>{label('app_str_membership_feature_new_premium_member_benifits', 'Benefits of premium members')}</h2>
    <ul>
      {benefits().map(([icon, text]) => (
        <li key={text}>
          <img src={icon} alt="" />
          {text}
        </li>
      ))}
    </ul>
  </div>
);
