import { Download, Share2 } from 'lucide-react';
import { type Ref, useRef } from 'react';
import { capture } from '@/components/codes/capture';
import { keepInPhotos, save } from '@/components/codes/saveToPhotos';
import { IconButton } from '@/components/IconButton';
import { Screen } from '@/components/Screen';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { ShareData } from '@/core/ShareData';
import { amountText, type Transaction } from '../shared';
import styles from './TransactionReciept.module.css';

/** A payment's receipt, which can be saved as a picture or shared. */
export function TransactionReciept({ transaction }: { transaction: Transaction }) {
  const receipt = useRef<HTMLElement>(null);
  const order = transaction.order_id;
  const isKept = async () => (await Pref.getString(Pref.keptReceipts)).split('\n').includes(order);
  const noteKept = async () =>
    Pref.setString(Pref.keptReceipts, `${await Pref.getString(Pref.keptReceipts)}\n${order}`);
  /** Returns the receipt as a picture. The name of the file has the order's number, so that it can be found. */
  async function draw(): Promise<File> {
    const picture = await capture(receipt.current!);
    return new File([picture], `receipt${order.replace(/[/\\]/g, '_')}.png`, { type: picture.type });
  }

  const download = () =>
    act(async () => {
      if (await isKept()) {
        MyApp.showToast(label('app_str_already_downloaded', 'Already downloaded file'));
        return;
      }
      await save(await draw());
      await noteKept();
      MyApp.showToast(label('app_str_save_image_to_device', 'Photo saved to this device'));
    });
  const share = () =>
    act(async () => {
      const files = [await draw()];
      if (!(await isKept()) && (await keepInPhotos(files[0]!))) await noteKept();
      await ShareData.share({ files });
    });

  return (
    <Screen
      title={label('app_str_view_receipt', 'View Receipt')}
      actions={
        <>
          <IconButton name={label('app_str_download', 'Download')} onClick={download}>
            <Download size={22} />
          </IconButton>
          <IconButton name={label('app_str_share_app', 'Share')} onClick={share}>
            <Share2 size={22} />
          </IconButton>
        </>
      }
    >
      <Receipt ref={receipt} {...transaction} />
    </Screen>
  );
}

/** The receipt, both on the screen and in the picture. */
function Receipt({ ref, ...transaction }: Transaction & { ref: Ref<HTMLElement> }) {
  const lines: [string, string][] = [
    [label('app_str_payment_date', 'Payment Date'), transaction.pay_date],
    [label('app_str_order_id', 'Order ID'), transaction.order_id],
    [label('app_str_amount', 'Amount'), amountText(transaction.amount)],
    [label('app_str_payment_method', 'Payment Method'), transaction.pay_method],
    [label('app_str_payer_name', 'Name'), transaction.name],
  ];
  return (
    <article ref={ref} data-card className={styles.receipt}>
      <img src={AssetPath.logo_new} alt="" width={175} />
      <h2>{label('app_str_transaction_receipt', 'TRANSACTION RECEIPT')}</h2>
      <dl>
        {lines.map(([caption, value]) => (
          <div key={caption}>
            <dt>{caption}</dt>
            <dd>{value}</dd>
          </div>
        ))}
      </dl>
      <p>
        {label(
          'app_str_receipt_thanks',
          'We appreciate the time & effort you have put in to help someone in need.Thank You for being Helpful.',
        )}
      </p>
      <img className={styles.thanks} src={AssetPath.thank_payment} alt="" height={100} />
    </article>
  );
}
