import { Flag, Mail, MapPin, SquarePen, Star } from 'lucide-react';
import { ask } from '@/api/ask';
import { type BusinessDataList, sendEnquiry } from '@/api/businesses';
import { ButtonRow } from '@/components/ButtonRow';
import { DialogWithTextfield } from '@/components/dialogs/DialogWithTextfield';
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { openOrTell } from '@/core/openOrTell';
import { textOf } from '@/core/record';
import { useStack } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';
import { openDirections, positionOf } from '@/platform/directions';
import styles from './BusinessActions.module.css';
import { writeReview } from './ratings/writeReview';
import { openReport } from './report/openReport';

export interface BusinessActionsProps {
  business: BusinessDataList;
  /** Whether it is the member's own business. */
  isOwn: boolean;
  onEdit: () => unknown;
  onReviewed: () => unknown;
}

/** The buttons for what a member can do with a business, side by side. */
export function BusinessActions({ business, isOwn, onEdit, onReviewed }: BusinessActionsProps) {
  const stack = useStack();
  const position = positionOf(business);
  const entityId = textOf(business.id);
  const report = () => openReport(stack, { type: 'site', entityId, assetTypeId: textOf(business.asset_type_id) });
  return (
    <div className={styles.actions}>
      <ButtonRow>
        {isOwn ? (
          <PillButton isFilled Icon={SquarePen} onClick={onEdit}>
            {label('app_str_edit_business', 'Edit Business')}
          </PillButton>
        ) : (
          <PillButton isFilled Icon={Mail} onClick={() => enquire(entityId)}>
            {label('app_str_enquiry', 'Enquiry')}
          </PillButton>
        )}
        {position && (
          <PillButton Icon={MapPin} onClick={() => openOrTell(openDirections(position))}>
            {label('app_str_business_detail_directions', 'Directions')}
          </PillButton>
        )}
        {!isOwn && (
          <PillButton Icon={Star} onClick={() => writeReview(entityId, onReviewed)}>
            {label('app_str_business_detail_rate', 'Rate')}
          </PillButton>
        )}
        {!isOwn && (
          <PillButton Icon={Flag} className={styles.warning} onClick={report}>
            {label('app_str_report', 'Report')}
          </PillButton>
        )}
      </ButtonRow>
    </div>
  );
}

/** Asks for a message to the business, and sends it. The dialog stays, with its text, until that has worked. */
function enquire(business_id: string): void {
  const send = (message: string) =>
    act(async () => {
      const reply = await ask(sendEnquiry, { message, business_id });
      close();
      MyApp.showSuccess(reply.message);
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
