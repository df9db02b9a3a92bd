/*
 * Draws a text field for a web address beside a logo, both inside the frame that shows what
 * `customValidator` finds wrong. The type, the list of names and the hints come from one table, so
 * a new network there also needs its image in `AssetPath`.
 */
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { BorderlessStringTextField } from './bare';
import { Checked, checkOf } from './Checked';
import styles from './SocialLinkField.module.css';
import type { FieldProps } from './TextInput';

/**
 * Functions, so that a hint is looked up when its field is drawn, not once when the module loads.
 */
const networks = {
  facebook: () => label('app_str_edit_business_enter_fb_link', 'Facebook page'),
  twitter: () => label('app_str_edit_business_enter_twitter_link', 'Twitter page'),
  linkedin: () => label('app_str_edit_business_enter_linkedin_link', 'LinkedIn page'),
  instagram: () => label('app_str_edit_business_enter_instagram_link', 'Instagram page'),
};
export type SocialNetwork = keyof typeof networks;
export const socialNetworks = Object.keys(networks) as SocialNetwork[];

interface SocialLinkFieldProps extends Pick<FieldProps, 'value' | 'onChange' | 'customValidator'> {
  network: SocialNetwork;
}

/** A field for a person's page in a social network, with the network's logo. */
export function SocialLinkField({ network, ...props }: SocialLinkFieldProps) {
  // `TextInput` would hand `customValidator` on to the DOM element, so it goes to `checkOf` alone.
  const { customValidator, ...field } = props;
  return (
    <Checked {...checkOf(props)} className={styles.place}>
      <div className={styles.link}>
        <img src={AssetPath[network]} alt="" />
        <BorderlessStringTextField {...field} hint={networks[network]()} inputMode="url" enterKeyHint="next" />
      </div>
    </Checked>
  );
}
