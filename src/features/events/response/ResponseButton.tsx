import { ChevronDown } from 'lucide-react';
import { ask } from '@/api/ask';
import { type EventAnswer, type ForYou, userResponse } from '@/api/events';
import { ActionButton } from '@/components/ActionButton';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { numberOf } from '@/core/record';
import { showSheet } from '@/navigation/RouteGenerator';
import { changeEvent } from '../store';
import { answers } from './answers';
import styles from './ResponseButton.module.css';
import { SelectEventReposne } from './SelectEventReposne';

interface ResponseButtonProps {
  event: ForYou;
  /** Whether the button stands among other events. Screen readers then say which one it is about. */
  isInRow?: boolean;
}

/** Shows what the member has answered to an event, and lets them answer anew. */
export function ResponseButton({ event, isInRow }: ResponseButtonProps) {
  const current = event.userAttendStatus.toLowerCase();
  const answer = answers().find(({ value }) => value === current);
  const text = answer?.text ?? label('app_str_select_response', 'Select Response');

  async function respond(): Promise<void> {
    const chosen = await choose(current);
    if (chosen) await send(event, chosen);
  }
  return (
    <ActionButton
      className={answer ? styles.answered : styles.open}
      aria-label={isInRow ? `${text}: ${event.title}` : undefined}
      onClick={respond}
    >
      {text}
      <ChevronDown size={18} aria-hidden="true" />
    </ActionButton>
  );
}

const choose = (current: string): Promise<EventAnswer | undefined> =>
  new Promise((callback) => showSheet<EventAnswer>(<SelectEventReposne current={current} />, { callback }));

/** Sends an answer, which shows at once. If that fails, the former one comes back. */
async function send(event: ForYou, answer: EventAnswer): Promise<void> {
  const { id, userAttendStatus, totalGoing, totalInterested } = event;
  MyApp.hideMessage();
  changeEvent(id, { userAttendStatus: answer });
  try {
    const { data, message } = await ask(userResponse, { event_id: id, response_status: answer });
    changeEvent(id, {
      userAttendStatus: answer,
      totalGoing: numberOf(data.totalGoing, totalGoing),
      totalInterested: numberOf(data.totalInterested, totalInterested),
    });
    MyApp.showSuccess(message, 'toast');
  } catch (error) {
    changeEvent(id, { userAttendStatus });
    MyApp.showFailure(error);
  }
}
