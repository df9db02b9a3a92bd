/*
 * Draws the suggestion button and runs its dialog, from typing to sending. The text typed so far
 * is kept on the entity and not in the dialog, so it outlives a closed dialog and is shared by all
 * suggestion buttons of that entity.
 */
import { Lightbulb } from 'lucide-react';
import { ask } from '@/api/ask';
import { suggestDescription } from '@/api/entities';
import { DialogWithTextfield } from '@/components/dialogs/DialogWithTextfield';
import { IconButton } from '@/components/IconButton';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { showDialog } from '@/navigation/RouteGenerator';
import type { Entity } from './entity';

/** The button to suggest a text for an entity's page. */
export function SuggestButton({ entity }: { entity: Entity }) {
  return (
    <IconButton name={label('app_str_suggestion', 'Suggestion')} onClick={() => suggest(entity)}>
      <Lightbulb size={20} />
    </IconButton>
  );
}

function suggest({ id, suggestion }: Entity): void {
  // Changes the entity in place without a render. That is enough, because the text is read again
  // only when the dialog opens.
  const keep = (text: string) => {
    suggestion.text = text;
  };
  const send = (description: string) =>
    act(async () => {
      // A refusal or failure throws here, so the draft and the open dialog remain for another try.
      const { message } = await ask(suggestDescription, { entity_id: id, description });
      keep('');
      close();
      MyApp.showSuccess(message);
    });
  // send uses close before this line gives it a value. That works because send runs only on
  // submit, when the dialog is already open.
  const close = showDialog(
    <DialogWithTextfield
      title={label('app_str_suggestion', 'Suggestion')}
      fieldLabel={label('app_str_enter_suggetion', 'Write your suggestion')}
      buttonLabel={label('app_str_submit', 'Submit')}
      initialText={suggestion.text}
      customValidator={(text) => text === '' && label('app_str_suggetion_empty', 'Please write your suggestion')}
      onChange={keep}
      onSubmit={send}
    />,
  );
}
