import { ask } from '@/api/ask';
import { blockUnBlockUser, getVisitorProfile } from '@/api/profile';
import { SocialAlertDialog } from '@/components/dialogs/SocialAlertDialog';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { isOn } from '@/core/record';
import { showDialog } from '@/navigation/RouteGenerator';

interface Member {
  id: string;
  name: string;
}

/** Called with true once the member is blocked or unblocked, and with false if that has failed. */
type OnAnswer = (isDone: boolean) => void;

export const askToBlock = (member: Member, onAnswer: OnAnswer): void =>
  askToTurn(
    member,
    label('app_str_block_user_alert', 'Are you sure you want to block this user?'),
    label('app_str_block_user_alert2', 'If you block') +
      ` ${member.name}` +
      label(
        'app_str_block_user_alert3',
        `, he/she will not be able to see any of your content shared in ${globals.app_name}. Even he/she will not find you in this app.`,
      ),
    true,
    onAnswer,
  );

export const askToUnblock = (member: Member, onAnswer: OnAnswer): void =>
  askToTurn(
    member,
    `${label('app_str_unblock_user_alert', 'Are you sure you want to unblock')} ${member.name} ?`,
    label('app_str_unblock_user_alert2', 'If you unblock') +
      ` ${member.name}` +
      label(
        'app_str_unblock_user_alert3',
        `, he/she will be able to again see your content shared in ${globals.app_name}`,
      ),
    false,
    onAnswer,
  );

function askToTurn({ id }: Member, title: string, message: string, isBlocked: boolean, onAnswer: OnAnswer): void {
  const turn = async () => {
    // The request only changes the state to its opposite. It may have changed since the page was loaded, so this looks
    // first.
    const isSo = isOn((await ask(getVisitorProfile, { user_id: id })).data.is_blocked) === isBlocked;
    MyApp.showSuccess(isSo ? '' : (await ask(blockUnBlockUser, { blocked_user_id: id, isBlocked })).message);
  };
  const agree = async () => {
    close();
    onAnswer(await act(turn));
  };
  const close = showDialog(
    <SocialAlertDialog
      title={title}
      message={message}
      first={{ text: label('app_str_ok', 'OK'), run: agree }}
      second={{ text: label('app_str_cancel', 'Cancel'), run: () => close() }}
    />,
  );
}
