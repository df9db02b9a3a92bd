import { Flag, type LucideIcon, Mail, MapPin, Phone, SquarePen, Star } from 'lucide-react';
import { ask } from '@/api/ask';
import { type BusinessDataList, sendEnquiry } from '@/api/businesses';
import { DialogWithTextfield } from '@/components/dialogs/DialogWithTextfield';
import { SidewaysRow } from '@/components/SidewaysRow';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { openOrTell } from '@/core/openOrTell';
import { textOf } from '@/core/record';
import { useStack } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';
import { openDirections, positionOf } from '@/platform/directions';
import styles from './BusinessActions.module.css';
import { phoneOf } from './phoneOf';
import { writeReview } from './ratings/writeReview';
import { openReport } from './report/openReport';

interface BusinessActionsProps {
  business: BusinessDataList;
  /** The member's own business. */
  isOwn: boolean;
  onEdit: () => unknown;
  onReviewed: () => unknown;
}

/** What a member can do with a business, in reach of the thumb. */
export function BusinessActions({ business, isOwn, onEdit, onReviewed }: BusinessActionsProps) {
  const stack = useStack();
  const phone = phoneOf(business);
  const position = positionOf(business);
  const entityId = textOf(business.id);
  const report = () => openReport(stack, { type: 'site', entityId, assetTypeId: textOf(business.asset_type_id) });
  return (
    <SidewaysRow className={styles.actions}>
      {isOwn && <Action Icon={SquarePen} text={label('app_str_edit_business', 'Edit Business')} run={onEdit} />}
      {!isOwn && <Action Icon={Mail} text={label('app_str_enquiry', 'Enquiry')} run={() => enquire(entityId)} />}
      {!isOwn && phone && <Action Icon={Phone} text={label('app_str_call', 'Call')} run={phone.call} />}
      {position && (
        <Action
          Icon={MapPin}
          text={label('app_str_business_detail_directions', 'Directions')}
          run={() => openOrTell(openDirections(position))}
        />
      )}
      {!isOwn && (
        <>
          <Action
            Icon={Star}
            text={label('app_str_business_detail_rate', 'Rate')}
            run={() => writeReview(entityId, onReviewed)}
          />
          <Action isWarning Icon={Flag} text={label('app_str_report', 'Report')} run={report} />
        </>
      )}
    </SidewaysRow>
  );
}

interface ActionProps {
  Icon: LucideIcon;
  text: string;
  run: () => unknown;
  isWarning?: boolean;
}

function Action({ Icon, text, run, isWarning }: ActionProps) {
  return (
    <button type="button" className={isWarning ? styles.warning : undefined} onClick={() => run()}>
      <Icon size={22} aria-hidden="true" />
      {text}
    </button>
  );
}

/** Writes to the business. The dialog stays, with its text, until that has been sent. */
function enquire(business_id: string): void {
  const send = (message: string) =>
    act(async () => {
      const reply = await ask(sendEnquiry, { message, business_id });
      close();
      MyApp.showDone(reply.message);
    });
  const close = showDialog(
    <DialogWithTextfield
      title={label('app_str_write_your_enquiry', 'Write your enquiry')}
      fieldLabel={label('app_str_description', 'Description')}
      buttonLabel={label('app_str_submit', 'Submit')}
      customValidator={(text) => text === '' && label('app_str_blank_desc_error', 'Please write something')}
      onSubmit={send}
    />,
  );
}
