import { type ComponentType, useState } from 'react';
import { Apis } from '@/api/Apis';
import { ask } from '@/api/ask';
import { getSite } from '@/api/groups';
import { groupPaymentAdd, paymentDetails } from '@/api/payments';
import { LoadedPage } from '@/components/LoadedPage';
import { LoadForm } from '@/components/placeholders/LoadForm';
import { Screen } from '@/components/Screen';
import { useEdits } from '@/components/useEdits';
import { useLoad } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { useBackGuard, useClose } from '@/navigation/hooks';
import { BeneficiaryDetails } from './BeneficiaryDetails';
import { BeneficiaryDocuments } from './BeneficiaryDocuments';
import { CauseDetails } from './CauseDetails';
import {
  type Copies,
  collectionToSend,
  draftOf,
  filesOf,
  MissingPaper,
  type PaymentCollection,
  STEPS,
  type StepProps,
  TOGETHER,
  toldOf,
  withCopies,
} from './draft';
import { GroupPaymentReview } from './GroupPaymentReview';

interface AddGeneralDetailsProps {
  groupId: string;
  /**
   * Whether the group has a collection. Then the form opens only with that: saving an empty one would lose who gets the
   * money.
   */
  hasCollection: boolean;
}

/** Where the creator of a group sets up its collection. Closes with "update" once that has been sent. */
export function AddGeneralDetails({ groupId, hasCollection }: AddGeneralDetailsProps) {
  const load = async () => {
    const ofGroup = { site_id: groupId };
    const [group, collection] = await Promise.all([
      ask(getSite, { id: groupId }),
      // For a group without a collection, the back end's refusal holds an empty one to begin with.
      hasCollection ? ask(paymentDetails, ofGroup) : Apis.getApiClient().send(paymentDetails, ofGroup),
    ]);
    return draftOf(collection.data, group.data);
  };
  const page = useLoad(groupId, load);
  if (page.data) return <Setup groupId={groupId} start={page.data} load={load} />;
  return (
    <Screen title={label('app_str_payment_collection_details', 'Payment Collection Details')}>
      <LoadedPage page={page} placeholder={<LoadForm />} />
    </Screen>
  );
}

/** All steps but the last. */
const steps: ComponentType<StepProps & { onPrevious: () => void; onNext: () => void }>[] = [
  CauseDetails,
  BeneficiaryDetails,
  BeneficiaryDocuments,
];

interface SetupProps {
  groupId: string;
  start: PaymentCollection;
  load: () => Promise<PaymentCollection>;
}

/** The steps share one draft, so that none of them loses what was entered. */
function Setup({ groupId, start: loaded, load }: SetupProps) {
  const close = useClose<'update'>();
  // What the form began with, also if the page loads anew: changes are told from that.
  const [start] = useState(loaded);
  const [copies, setCopies] = useState<Copies>(() => new Map());
  const { draft, change, hasChanges, onTopOf, asksFirst } = useEdits(start, { together: TOGETHER });
  const [step, setStep] = useState(STEPS.cause);
  useUnsavedChanges(hasChanges);
  function goTo(next: number): void {
    MyApp.removePageMessages();
    setStep(next);
  }
  useBackGuard(() => {
    if (step > 0) goTo(step - 1);
    return step > 0;
  });

  /**
   * Returns what to send. Fetching the documents takes long, so the record is loaded again afterwards, until it names
   * no new ones. Null if the member has to answer a question first.
   */
  async function newest() {
    for (;;) {
      const stored = await load();
      if (asksFirst(stored, toldOf, save)) return null;
      const collection = onTopOf(stored);
      const known = copies.size;
      const papers = await filesOf(collection, copies);
      if (copies.size === known) return { ...collectionToSend(groupId, collection), ...papers };
    }
  }
  const save = (): Promise<boolean> =>
    act(async () => {
      try {
        const collection = await newest();
        if (!collection) return;
        const { message } = await ask(groupPaymentAdd, collection);
        close('update');
        MyApp.showSuccess(message, 'toast');
      } catch (failure) {
        // The member can choose the document again there.
        if (failure instanceof MissingPaper) setStep(STEPS.documents);
        // The save may have arrived, and the back end may have deleted the documents on view. The copies show instead.
        setCopies(new Map(copies));
        throw failure;
      }
    });

  const shown = withCopies(draft, copies);
  if (step === STEPS.review) return <GroupPaymentReview draft={shown} onEdit={goTo} onSave={save} />;
  const Step = steps[step]!;
  return <Step value={shown} onChange={change} onPrevious={() => goTo(step - 1)} onNext={() => goTo(step + 1)} />;
}
