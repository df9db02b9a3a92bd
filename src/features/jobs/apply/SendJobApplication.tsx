import { useState } from 'react';
import { ask } from '@/api/ask';
import { applyJob, type JobDetails } from '@/api/jobs';
import { Fields, FormScreen } from '@/components/Form';
import { LabelledField } from '@/components/fields';
import { LoadedPage } from '@/components/LoadedPage';
import { Portrait } from '@/components/Portrait';
import { LoadForm } from '@/components/placeholders/LoadForm';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import type { LoginData } from '@/core/LoginData';
import { act, MyApp } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';
import { starred } from '@/core/starred';
import { Validations } from '@/core/Validations';
import { useClose } from '@/navigation/hooks';
import { experienceText, isForBeginners, isYears } from '../experience';
import { ChooseResume, resume } from './ChooseResume';
import styles from './SendJobApplication.module.css';

interface SendJobApplicationProps {
  job: Pick<JobDetails, 'id' | 'experience'>;
  /** Called before the application is sent. If it returns false, the member has to read the job again. */
  isAsSeen: () => Promise<boolean>;
  /** Who shared the link that led to the job; empty for nobody. */
  referenceBy: string;
}

const titleText = () => label('app_str_send_job_application', 'Send Job Application');

/** Applies for a job. Closes with "applied", or with "changed" if the job isn't as the member has seen it. */
export function SendJobApplication(props: SendJobApplicationProps) {
  const page = useLoad(null, Pref.getUserData);
  if (page.data) return <ApplicationForm {...props} member={page.data} />;
  return (
    <Screen title={titleText()}>
      <LoadedPage page={page} placeholder={<LoadForm />} />
    </Screen>
  );
}

function ApplicationForm({ job, isAsSeen, referenceBy, member }: SendJobApplicationProps & { member: LoginData }) {
  const close = useClose<'applied' | 'changed'>();
  const [email, setEmail] = useState(textOf(member.email));
  const [mobile, setMobile] = useState(textOf(member.phone));
  const [experience, setExperience] = useState('');
  useUnsavedChanges(experience !== '' || email !== textOf(member.email) || mobile !== textOf(member.phone));

  const send = () =>
    act(async () => {
      if (!(await isAsSeen())) return close('changed');
      await ask(applyJob, {
        job_vacancy_id: job.id,
        email: email.trim(),
        mobile_no: mobile.trim(),
        experience,
        reference_by: referenceBy,
        document_file: resume.value!,
      });
      close('applied');
      const thanks = label('app_str_thanks_msg_apply', 'Thank you for contacting us! We will be in touch soon.');
      MyApp.showSuccess(`${label('app_str_application_sent', 'Your application has been sent.')} ${thanks}`);
    });

  return (
    <FormScreen title={titleText()} submitText={label('app_str_apply_for_job', 'Apply for job')} onSubmit={send}>
      <Applicant member={member} />
      <Fields>
        <LabelledField
          labelText={starred(label('app_str_email_address_hint', 'E-mail address'))}
          hint={label('app_str_write_your_email_here', 'Write your email here')}
          value={email}
          onChange={setEmail}
          inputMode="email"
          autoComplete="email"
          maxLength={254}
          customValidator={emailProblem}
        />
        <LabelledField
          labelText={starred(label('app_str_mobile_number_*', 'Mobile Number *'))}
          hint={label('app_str_write_your_mobile_number_here', 'Write your mobile number here')}
          value={mobile}
          onChange={setMobile}
          inputMode="tel"
          autoComplete="tel"
          customValidator={mobileProblem}
        />
        <div>
          <LabelledField
            labelText={starred(label('app_str_your_experience', 'Your Experience(in years)'))}
            hint={label('app_str_experience_in_year', 'Experience in years')}
            value={experience}
            onChange={setExperience}
            inputMode="decimal"
            maxLength={3}
            customValidator={(years) => !isYears(years) && label('app_str_experience_required', 'Experience Required')}
          />
          <p className={styles.note}>
            {isForBeginners(job.experience)
              ? label('app_str_no_experience_yet', 'No experience yet? Write 0, that’s fine.')
              : `${label('app_str_min_exp_needed', 'Minimum Experience Needed')}: ${experienceText(job.experience)}`}
          </p>
        </div>
        <ChooseResume />
      </Fields>
    </FormScreen>
  );
}

function Applicant({ member }: { member: LoginData }) {
  const place = [member.city, member.state].map(textOf).filter(Boolean).join(', ');
  return (
    <div className={styles.applicant}>
      <Portrait src={textOf(member.profile_url)} size={120} />
      <h2>{textOf(member.name)}</h2>
      <p>{place}</p>
    </div>
  );
}

function emailProblem(typed: string): string | false {
  const address = typed.trim();
  if (address === '') return label('app_str_email_required', 'Email is required');
  return !Validations.emailValidation(address) && label('app_str_invalid_email_address', 'Invalid email address');
}

/** A mobile number: ten digits, with or without the country's code. */
const MOBILE = /^(?:[+0]9)?\d{10,12}$/;

function mobileProblem(typed: string): string | false {
  const number = typed.trim();
  if (number === '') return label('app_str_mobile_number_required', 'Mobile number is required');
  return !MOBILE.test(number) && label('app_str_enter_valid_mobile_number', 'Please enter valid mobile number');
}
