/*
 * Renders one Ionic page with a header and a single button, Ready, whose appearance ends the
 * timing that scripts/bench.mjs sets the app's own pages against.
 */
import { IonApp, IonButton, IonContent, IonHeader, IonPage, IonTitle, IonToolbar, setupIonicReact } from '@ionic/react';
import '@ionic/react/css/core.css';
import { createRoot } from 'react-dom/client';

setupIonicReact();
createRoot(document.getElementById('root')).render(
  <IonApp>
    <IonPage>
      <IonHeader>
        <IonToolbar>
          <IonTitle>Blank</IonTitle>
        </IonToolbar>
      </IonHeader>
      <IonContent>
        <IonButton>Ready</IonButton>
      </IonContent>
    </IonPage>
  </IonApp>,
);
