/*
 * Gives the app's pictures their addresses, from one of two folders. Shared pictures have a fixed
 * folder, so their addresses are plain strings, built once when the module loads. The flavour's
 * pictures are getters that build the address anew at each reading from globals.assetpath_image,
 * and throw while that isn't set. Code that reads all values at once, such as Object.values or a
 * spread, runs these getters too, so it needs the folder first, and a spread copy keeps the
 * addresses of that moment.
 */
import { globals } from './globals';

/**
 * Ends with a slash, because file names are appended to it directly.
 */
const common_icon_path = 'assets/common/';

/**
 * Takes the name without its ending: common('ic_menu') gives 'assets/common/ic_menu.svg'. It runs
 * while AssetPath is being built, so this constant and the folder must stay above that object.
 */
const common = (file: string): string => `${common_icon_path}${file}.svg`;

/**
 * Returns the address of a picture of the flavour. Only for getters: the entry file sets the flavour's folder after
 * this module has loaded.
 */
function flavour(file: string, kind = 'svg'): string {
  // Stops a reading that comes too early here, where the message names the file, and not later as
  // a picture that doesn't load.
  if (!globals.assetpath_image) throw new Error(`The flavour's folder isn't set, so "${file}" has no address`);
  // Nothing is put between folder and file, so the folder must end with a slash: 'assets/other/'
  // and 'splash_image' give 'assets/other/splash_image.svg'.
  return `${globals.assetpath_image}${file}.${kind}`;
}

/** The addresses of the app's pictures, relative to the page. */
export const AssetPath = {
  common_icon_path,

  // As a plain property, this would call flavour() while the module loads, and the import itself
  // would throw if the folder came later. The same holds for the getters below.
  get app_logo() {
    return flavour('app_logo');
  },
  /** In place of missing pictures. Long lists draw it often, so it is a bitmap. */
  get app_logo_pale() {
    // The one getter that passes a kind: its file ends in ".png", those of the others in ".svg".
    return flavour('app_logo_pale', 'png');
  },
  get login_logo() {
    return flavour('login_logo');
  },
  get logo_new() {
    return flavour('logo_new');
  },
  get logo_new_white() {
    return flavour('logo_new_white');
  },
  /** What the splash screen shows. */
  get kaka_image() {
    // The file is named differently from the getter, so an error about it speaks of
    // "splash_image".
    return flavour('splash_image');
  },
  get news_logo() {
    return flavour('news_logo');
  },
  get reward_image_new() {
    return flavour('reward_image_new');
  },
  get blood_card() {
    return flavour('blood_card');
  },
  get group_id_template() {
    return flavour('group_id_template');
  },
  get default_template() {
    return flavour('default_template');
  },

  menu: common('ic_menu'),
  menu_white: common('ic_menu_white'),
  no_record_found: common('ic_no_record_found'),
  dummy_profile: common('dummy_profile'),
  add_image: common('add_image'),
  help_icon: common('help_icon'),
  help_meet: common('image_help_1'),
  help_picture: common('image_help_2'),
  help_sell: common('image_help_3'),
  help_price: common('image_help_4'),
  help_page_background: common('help_page_background'),
  pdf_image: common('pdf_image'),
  /** Despite its name a still drawing, which the page moves. */
  animated_slide_up_gif: common('animated_slide_up_gif'),
  swipe_left: common('swipe_left'),

  google: common('ic_google'),
  google_logo: common('google_logo'),
  whatsapp: common('ic_whatsapp'),
  linkedin: common('ic_linkedin'),
  instagram: common('ic_instagram'),
  twitter: common('ic_twitter'),
  facebook: common('ic_facebook'),

  group_default: common('group_default'),
  group_hidden: common('group_hidden'),
  private_group: common('private_group'),
  profile_hidden: common('profile_hidden'),
  grp_tab_about: common('grp_tab_about'),
  grp_tab_books: common('grp_tab_books'),
  grp_tab_id_card: common('grp_tab_id_card'),
  grp_tab_job: common('grp_tab_job'),
  grp_tab_management: common('grp_tab_management'),
  grp_tab_templates: common('grp_tab_templates'),

  group_donate: common('group_donate'),
  group_donate_icon: common('group_donate_icon'),
  cause_details_icon: common('cause_details_icon'),
  benificiary_details_icon: common('benificiary_details_icon'),
  documents_icon: common('documents_icon'),
  summary_icon: common('summary_icon'),
  payment_pending: common('payment_pending'),
  payment_success: common('payment_success'),
  paument_fail: common('paument_fail'),
  thank_payment: common('thank_payment'),

  schedule: common('schedule'),
  timezone: common('timezone'),
  attendees: common('attendees'),
  survey_review: common('survey_review'),
  survey_create_success: common('survey_create_success'),
  myvillage_icon: common('myvillage_icon'),
  village_info: common('village_info'),
  image_school: common('image_school'),
  parents_image: common('parents_image'),
  job_img: common('job_img'),

  position: common('ic_membership_feature_position_near_by_32dp'),
  social_media: common('ic_membership_feature_social_media_32dp'),
  search_benefits: common('ic_membership_feature_priority_search_32dp'),
  investment: common('ic_membership_feature_investor_dark__32dp'),
  premium_business: common('ic_membership_feature_premium_business_32dp'),
  premium_member: common('ic_membership_feature_premium_member_32dp'),
  product_listing: common('ic_membership_feature_product_listing_32dp'),
  search_listing: common('ic_membership_feature_product_listing_32dp'),
  ads_in_marketplace: common('ic_membership_feature_register_your_business_32dp'),
  business_inquiries: common('ic_membership_feature_details_inquires_32dp'),
  chat: common('ic_membership_feature_chat_potential_32dp'),
  review_rating: common('ic_membership_feature_review_business_32dp'),
};
