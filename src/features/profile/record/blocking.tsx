import { ask } from '@/api/ask';
import { blockUnBlockUser } from '@/api/profile';
import { SocialAlertDialog } from '@/components/dialogs/SocialAlertDialog';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { showDialog } from '@/navigation/RouteGenerator';

interface Member {
  id: string;
  name: string;
}

export const askToBlock = (member: Member, onDone: () => void): void =>
  askToTurn(
    member,
    label('app_str_block_user_alert', 'Are you sure you want to block this user?'),
    label('app_str_block_user_alert2', 'If you block') +
      ` ${member.name}` +
      label(
        'app_str_block_user_alert3',
        `, he/she will not be able to see any of your content shared in ${globals.app_name}. Even he/she will not find you in this app.`,
      ),
    onDone,
  );

export const askToUnblock = (member: Member, onDone: () => void): void =>
  askToTurn(
    member,
    `${label('app_str_unblock_user_alert', 'Are you sure you want to unblock')} ${member.name} ?`,
    label('app_str_unblock_user_alert2', 'If you unblock') +
      ` ${member.name}` +
      label(
        'app_str_unblock_user_alert3',
        `, he/she will be able to again see your content shared in ${globals.app_name}`,
      ),
    onDone,
  );

/** The back end turns round whether the member is blocked; `onDone` runs once it has. */
function askToTurn({ id }: Member, title: string, message: string, onDone: () => void): void {
  const turn = async () => {
    const reply = await ask(blockUnBlockUser, { blocked_user_id: id });
    MyApp.showSnackBar(textOf(reply.message));
    onDone();
  };
  const agree = () => {
    close();
    void act(turn);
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
