import { TextButton } from '@/components/TextButton';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { openOutside } from '@/platform/links';
import { callNumber, openWhatsApp } from '@/platform/phoneNumbers';
import styles from './SupportContacts.module.css';

/** The club's contacts for questions about the plans. */
export function SupportContacts() {
  const phone = label('app_str_support_phone_number');
  function write(): Promise<boolean> {
    MyApp.showSnackBar(label('app_str_opening_whatsapp', 'Opening WhatsApp'));
    return openWhatsApp('', phone);
  }
  return (
    <div className={styles.contacts}>
      <Sentence phone={phone} />
      <TextButton onClick={write}>
        {label('app_str_click_on_whatsapp', 'Write on WhatsApp')}
        <img src={AssetPath.whatsapp} alt="" width={24} height={24} />
      </TextButton>
    </div>
  );
}

/** A sentence in which the mail address and the number can be tapped, if it has them in this order. */
function Sentence({ phone }: { phone: string }) {
  const sentence = label('app_str_premium_plan_tag_line');
  const email = label('app_str_support_email');
  const [before, rest] = cut(sentence, email);
  const [between, after] = cut(rest, phone);
  if (after === undefined) return <p>{sentence}</p>;
  return (
    <p>
      {before}
      <button type="button" onClick={() => openOutside(`mailto:${email}`)}>
        {email}
      </button>
      {between}
      <button type="button" onClick={() => callNumber('', phone)}>
        {phone}
      </button>
      {after}
    </p>
  );
}

/** Splits a text into what stands before and after `part`. Without that in it, the whole text is the first one. */
function cut(text = '', part: string): [string, string?] {
  const start = part ? text.indexOf(part) : -1;
  return start < 0 ? [text] : [text.slice(0, start), text.slice(start + part.length)];
}
