import { useRef, useState } from 'react';
import { CloseButton } from '@/components/CloseButton';
import { Screen } from '@/components/Screen';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import styles from './MarketplaceHelpPage.module.css';

const steps = () => [
  {
    picture: AssetPath.help_picture,
    title: label('app_str_help_picture', 'Take a Picture'),
    text: label('app_str_help_picture_text', 'Simply take the picture, or select from gallery and upload the images'),
  },
  {
    picture: AssetPath.help_meet,
    title: label('app_str_help_meet', 'Meet Buyer'),
    text: label('app_str_help_meet_text', 'Chat with buyer or directly contact the buyer and meet him/her'),
  },
  {
    picture: AssetPath.help_price,
    title: label('app_str_help_price', 'Price it'),
    text: label('app_str_help_price_text', 'Quote the price for the item you are willing to buy/sell.'),
  },
  {
    picture: AssetPath.help_sell,
    title: label('app_str_help_sell', 'Sell it'),
    text: label('app_str_help_sell_text', "Discuss with the buyer and get the item sold. It's that simple"),
  },
];

/** Tells in four steps how the marketplace works. */
export function MarketplaceHelpPage() {
  const close = useClose();
  const pager = useRef<HTMLOListElement>(null);
  const [current, setCurrent] = useState(0);
  const shown = steps();
  const follow = () => setCurrent(Math.round(pager.current!.scrollLeft / pager.current!.clientWidth));
  const show = (index: number) =>
    pager.current!.scrollTo({ left: index * pager.current!.clientWidth, behavior: 'smooth' });
  return (
    <Screen fills name={label('app_str_help', 'Help')}>
      <div className={styles.page}>
        <img className={styles.background} src={AssetPath.help_page_background} alt="" />
        <ol
          ref={pager}
          className={styles.pager}
          aria-label={label('app_str_help', 'Help')}
          // biome-ignore lint/a11y/noNoninteractiveTabindex: keys must scroll it
          tabIndex={0}
          onScroll={follow}
        >
          {shown.map(({ picture, title, text }) => (
            <li key={title}>
              <img src={picture} alt="" />
              <h2>{title}</h2>
              <p>{text}</p>
            </li>
          ))}
        </ol>
        <CloseButton className={styles.close} />
        <div className={styles.bar}>
          {shown.map(({ title }, index) => (
            <button
              key={title}
              type="button"
              className={styles.dot}
              aria-label={title}
              aria-current={index === current}
              onClick={() => show(index)}
            />
          ))}
          {current === shown.length - 1 && (
            <button type="button" className={styles.done} onClick={() => close()}>
              {label('app_str_marketplace_help_done', 'Done')}
            </button>
          )}
        </div>
      </div>
    </Screen>
  );
}
