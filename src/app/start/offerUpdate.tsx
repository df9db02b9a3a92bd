/*
 * Turns an available update into a dialog, and into a promise that holds up `beginStart` before
 * its first screen. An optional update settles the promise when its dialog closes, a forced one
 * never does. Both dialogs lead to the store through `openStore`.
 */
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { byFlavour, settings } from '@/core/settings';
import { showDialog } from '@/navigation/RouteGenerator';
import { isIOS } from '@/platform/device';
import { exitApp } from '@/platform/lifecycle';
import { openOutside } from '@/platform/links';
import { AppUpdateDialog, ForceUpdateDialog } from './startDialogs';

async function openStore(): Promise<void> {
  const page = byFlavour(settings.storePages, globals.application_id)?.[isIOS ? 'ios' : 'android'] ?? '';
  // A rejection counts as false, so a store page that fails to open leads to the message either
  // way.
  if (await openOutside(page).catch(() => false)) {
    // Where an app can't close itself, this version stays open.
    await exitApp().catch(() => {});
  } else {
    MyApp.showSnackBar(label('app_str_store_not_opened', 'The app store could not be opened.'));
  }
}

/** Offers the new version, and waits until the member goes on with this one. If the update is forced, they can't. */
export function offerUpdate(forced: boolean): Promise<void> {
  const title = label('app_str_dialog_update_available_title', 'Update available');
  const updateText = label('app_str_dialog_update_available_positive_button_label', 'Update');
  if (forced) {
    const message = label('app_str_dialog_update_available_message', 'Please update to go on.');
    const dialog = <ForceUpdateDialog title={title} updateText={updateText} message={message} onUpdate={openStore} />;
    showDialog(dialog, { dismissible: false });
    // This promise never settles, so the caller stays at its `await` with the splash below the
    // dialog.
    return new Promise(() => {});
  }
  // The buttons just close the dialog, and its `callback` settles the promise. Update closes it
  // after `openStore` even if no store opened, so the member then goes on with this version.
  return new Promise((goOn) => {
    const close = showDialog(
      <AppUpdateDialog
        title={title}
        updateText={updateText}
        message={label('app_str_dialog_update_message', 'A new version is ready.')}
        laterText={label('app_str_dialog_update_available_negative_button_label', 'Later')}
        onUpdate={() => openStore().then(close)}
        onLater={() => close()}
      />,
      { dismissible: false, callback: () => goOn() },
    );
  });
}
