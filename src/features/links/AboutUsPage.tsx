/*
 * Shows the club's logo, a short text, a list of links and a row of social networks. The addresses
 * of the terms and of the privacy policy are built from the website's address, so a change of that
 * one label moves all three links. Every button goes through `open`, which leads out of this page
 * to the external view.
 */
import { Screen } from '@/components/Screen';
import { AssetPath } from '@/core/AssetPath';
import { mailLink } from '@/core/CommonController';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import styles from './AboutUsPage.module.css';
import { type Network, socialPage } from './socialPages';

/**
 * The order here is the order of the buttons. `network` also picks the picture from `AssetPath`,
 * so a new entry needs one there too.
 */
const networks: { network: Network; name: string }[] = [
  { network: 'instagram', name: 'Instagram' },
  { network: 'facebook', name: 'Facebook' },
  { network: 'twitter', name: 'Twitter' },
];

/**
 * The `catch` keeps a failed opening from ending as an unhandled rejection. This page itself says
 * nothing about the failure.
 */
const open = (address: string) => void RouteGenerator.navigateToExternalView(address).catch(() => {});

/** Who the club is, and where else to find it. */
export function AboutUsPage() {
  const email = label('app_str_about_us_email');
  const website = label('app_str_about_us_website', globals.web_url);
  const pageOf = (name: string) => `${website.replace(/\/+$/, '')}/${name}`;
  // The text is also the React key, so the texts must differ. An entry with an empty text gets no
  // button.
  const links = [
    { text: email, address: mailLink(email) },
    { text: website, address: website },
    { text: label('app_str_terms_and_condition', 'Terms & Conditions'), address: pageOf('terms-conditions') },
    { text: label('app_str_privacy_policy', 'Privacy policy'), address: pageOf('privacy-policy') },
  ];
  // Networks without an address drop out here, and if none is left, the whole row is omitted.
  const pages = networks.filter(({ network }) => socialPage(network));
  return (
    <Screen title={label('app_str_about_us', 'About us')}>
      <div className={styles.page}>
        <img className={styles.logo} src={AssetPath.login_logo} alt={globals.app_name} />
        <p className={styles.about}>
          {label('app_str_about_us_contant', 'We bring the members of our community and their businesses together.')}
        </p>
        <ul className={styles.links}>
          {links.map(
            ({ text, address }) =>
              text && (
                <li key={text}>
                  <button type="button" onClick={() => open(address)}>
                    {text}
                  </button>
                </li>
              ),
          )}
        </ul>
        {pages.length > 0 && (
          <div className={styles.networks}>
            {pages.map(({ network, name }) => (
              <button type="button" key={network} aria-label={name} onClick={() => open(socialPage(network))}>
                <img src={AssetPath[network]} alt="" />
              </button>
            ))}
          </div>
        )}
      </div>
    </Screen>
  );
}
