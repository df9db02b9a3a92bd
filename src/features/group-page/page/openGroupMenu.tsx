/*
 * Builds the menu of a group from the role of whoever opens it, and carries out deleting and
 * leaving. Both ask before they send anything: deleting needs a typed reason, leaving a
 * confirmation. The page behind the menu learns of success through onDeleted and onLeft, which run
 * after the server has answered, and it then closes or changes itself.
 */
import { CreditCard, Flag, LogOut, Pencil, Trash2 } from 'lucide-react';
import { ask, closeIfRefused } from '@/api/ask';
import { joinOrLeaveSite, removeGroupRequest, type Site } from '@/api/groups';
import { askFirst } from '@/components/dialogs/askFirst';
import { DialogWithTextfield } from '@/components/dialogs/DialogWithTextfield';
import { showMenu } from '@/components/sheets';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { openReport } from '@/features/business-profile/shared';
import { PaymentCollectionScreen } from '@/features/collections';
import { EditGroupDetails } from '@/features/groups';
import type { PageStack } from '@/navigation/PageStack';
import { RouteGenerator, showDialog, showPage } from '@/navigation/RouteGenerator';
import { lightHaptic } from '@/platform/device';
import { waitsForClub } from './standing';
import type { OpenedGroup } from './useGroup';

interface GroupMenuOptions {
  /** The stack on which the group's page stands. */
  stack: PageStack;
  /**
   * Called once the request to leave has succeeded. GroupPage then goes back to the about tab,
   * because the other tabs are for members.
   */
  onLeft: () => void;
  /** Called when the club has been asked to delete the group. */
  onDeleted: () => void;
}

/** Opens the menu of a group: the creator runs the group, others can report and leave it. */
export function openGroupMenu(opened: OpenedGroup, { stack, onLeft, onDeleted }: GroupMenuOptions): void {
  const { group, collection, isCreator, belongs, renew } = opened;
  const settings = <EditGroupDetails groupId={group.id} />;
  const shown = { recentPay: group.is_recent_payees_donors, topDonors: group.is_top_payees_donors };
  const payments = <PaymentCollectionScreen isCreator={isCreator} groupId={group.id} shown={shown} />;
  // The conditions leave false for entries that don't apply, which the filter below removes. The
  // creator of an approved group with an active collection gets settings, payments and delete; a
  // member of that group gets payments, report and exit; an outsider gets payments and report.
  const entries = [
    isCreator && {
      Icon: Pencil,
      text: label('app_str_group_settings', 'Group Settings'),
      // renew goes along as the callback, since the settings can change what the group's page
      // shows.
      run: () => showPage(settings, { callback: renew }),
    },
    collection?.status === '1' && {
      Icon: CreditCard,
      text: label('app_str_payment_collection', 'Payment Collection'),
      detail: isCreator
        ? label('app_str_paid_by_member', 'List of a group member who paid for this group')
        : label('app_str_paid_amount_user', 'Paid amount by you for this group'),
      // Opened on the stack of the group's page, which is why the caller has to pass it in.
      run: () => RouteGenerator.newPageWithouName(stack, payments),
    },
    isCreator &&
      !waitsForClub(group) && {
        Icon: Trash2,
        text: label('app_str_delete_group', 'Delete Group'),
        isRed: true,
        run: () => askToDeleteGroup(group, onDeleted),
      },
    !isCreator && {
      Icon: Flag,
      text: label('app_str_report_group', 'Report Group'),
      run: () => openReport(stack, { type: 'group', entityId: group.id, assetTypeId: group.asset_type_id }),
    },
    !isCreator &&
      belongs && {
        Icon: LogOut,
        text: label('app_str_exit_group', 'Exit Group'),
        run: () => askToLeave(group, onLeft),
      },
  ];
  void lightHaptic();
  // Comparing with false, and not just testing for a value, also tells TypeScript that only real
  // entries are left.
  showMenu(entries.filter((entry) => entry !== false));
}

/** Asks the club to delete a group. The club decides on that, and wants to know why. */
function askToDeleteGroup({ id, name }: Site, onDeleted: () => void): void {
  // Serves twice: as the label of the field, and as the message when the reason is blank.
  const enterReason = label('app_str_delete_reason', 'Please enter reason');
  // Refers to close, which is assigned only below. That works because send runs when the dialog is
  // submitted, after showDialog has returned.
  const send = (reason: string) =>
    act(async () => {
      // If the request throws, the lines after it are skipped: the group's page stays open and no
      // success is shown.
      const { message } = await closeIfRefused(ask(removeGroupRequest, { id, reason }), close);
      // The dialog goes first, since onDeleted closes the group's page beneath it.
      close();
      onDeleted();
      MyApp.showSuccess(message);
    });
  // The validator returns the message for a reason of nothing but spaces, and false for one that
  // can be sent.
  const close = showDialog(
    <DialogWithTextfield
      deletes
      title={`${label('app_str_delete', 'Delete')}: ${name}`}
      fieldLabel={enterReason}
      buttonLabel={label('app_str_submit', 'Submit')}
      customValidator={(reason) => reason.trim() === '' && enterReason}
      onSubmit={send}
    />,
  );
}

function askToLeave({ id, name }: Site, onLeft: () => void): void {
  const leave = () =>
    act(async () => {
      // The same request serves joining and leaving, and the type 'exit' picks leaving. If it
      // fails, onLeft isn't called and the page keeps its tabs.
      await ask(joinOrLeaveSite, { site_id: id, type: 'exit' });
      onLeft();
    });
  const question = `${label('app_str_alert_leave_group', 'Are you sure you want to leave')} ${name}`;
  askFirst(question, label('app_str_leave_group', 'Leave Group'), leave);
}
