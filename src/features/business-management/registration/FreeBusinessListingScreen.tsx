import { useId, useState } from 'react';
import { AuthHead } from '@/components/AuthHead';
import { Form } from '@/components/Form';
import { RadioGroup } from '@/components/fields';
import { LoadedPage } from '@/components/LoadedPage';
import { Screen } from '@/components/Screen';
import { SocialButton } from '@/components/SocialButton';
import { TextButton } from '@/components/TextButton';
import { useEdits } from '@/components/useEdits';
import { useLoad } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { thisBusinessId } from '@/core/ownBusiness';
import { Pref } from '@/core/Pref';
import { TabbedBusinessProfile } from '@/features/business-profile';
import { useClose } from '@/navigation/hooks';
import { BusinessFields } from './BusinessFields';
import { type NewBusiness, newBusiness } from './newBusiness';
import styles from './registration.module.css';
import { useRegistration } from './useRegistration';

/**
 * Asks whether the member owns a business, and registers it free of charge. A link may open this for members whose
 * business is registered already: they see that instead.
 */
export function FreeBusinessListingScreen() {
  const [own] = useState(thisBusinessId.value);
  const page = useLoad(null, newBusiness);
  if (own !== '') return <TabbedBusinessProfile isOtherUser={false} businessId={own} />;
  return (
    <LoadedPage page={page} placeholder={null}>
      {(start) => <Registration start={start} />}
    </LoadedPage>
  );
}

function Registration({ start }: { start: NewBusiness }) {
  const form = useId();
  const close = useClose();
  const register = useRegistration();
  const { draft: business, change, hasChanges } = useEdits(start);
  const [answer, setAnswer] = useState('');
  const isOwner = answer === 'yes';
  useUnsavedChanges(hasChanges);
  const skip = label('app_str_skip', 'Skip');
  return (
    <Screen
      name={label('app_str_business_register', 'Register your business')}
      footer={
        isOwner && (
          <SocialButton
            type="submit"
            form={form}
            text={label('app_str_register', 'Register')}
            onClick={() => Pref.setString(Pref.requestedRegisterBusiness, 'true')}
          />
        )
      }
    >
      <AuthHead>
        {isOwner && (
          <TextButton className={styles.skip} onClick={() => close()}>
            {skip}
          </TextButton>
        )}
      </AuthHead>
      <div className={styles.page}>
        <RadioGroup
          isInRow
          labelText={label('app_str_do_you_own_business', 'Do you own Business ?')}
          options={[
            { value: 'yes', text: label('app_str_yes', 'Yes') },
            { value: 'no', text: label('app_str_no', 'No') },
          ]}
          value={answer}
          onChange={setAnswer}
        />
        {isOwner ? (
          <Form id={form} onSubmit={() => register(business)}>
            <BusinessFields value={business} onChange={change} />
          </Form>
        ) : (
          <SocialButton text={skip} onClick={() => close()} />
        )}
      </div>
    </Screen>
  );
}
