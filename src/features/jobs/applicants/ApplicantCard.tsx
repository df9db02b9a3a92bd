import { Paperclip } from 'lucide-react';
import { IconButton } from '@/components/IconButton';
import { ListCard } from '@/components/ListCard';
import { Portrait } from '@/components/Portrait';
import { Bar, Circle, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import { RowButton } from '@/components/RowButton';
import { agoText } from '@/core/ages';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { Strings } from '@/core/Strings';
import { UserProfileTab } from '@/features/profile';
import { useOpenPage } from '@/navigation/hooks';
import { openFile } from '@/platform/openFile';
import { decisionOn, nameOf } from '../decision';
import colors from '../decision.module.css';
import styles from './applicants.module.css';
import { Decisions, type DecisionsProps } from './Decisions';

/** An applicant, with the buttons to decide. A tap beside them opens the applicant's profile. */
export function ApplicantCard({ applicant, ...decisions }: Omit<DecisionsProps, 'name'>) {
  const openPage = useOpenPage();
  const { applicant_id, applicant_image, current_company_name, city, district, document_fullurl, applied_time } =
    applicant;
  const name = Strings.toTitleCase(applicant.applicant_name);
  const place = [city, district].filter(Boolean).join(', ');
  const decision = decisionOn(applicant);
  return (
    <ListCard className={styles.card!}>
      <Portrait src={applicant_image} size={60} />
      <div className={styles.texts}>
        <h2>
          <RowButton onClick={() => openPage(<UserProfileTab userId={applicant_id} />)}>{name}</RowButton>
        </h2>
        {decision && <strong className={colors[decision]}>{nameOf(decision)}</strong>}
        {current_company_name && <p>{Strings.toTitleCase(current_company_name)}</p>}
        {place && <p>{place}</p>}
        {applied_time && <p className={styles.time}>{agoText(applied_time)}</p>}
      </div>
      {document_fullurl && (
        <IconButton
          name={`${label('app_str_resume', 'Resume')}: ${name}`}
          className={styles.resume}
          onClick={() => openResume(document_fullurl)}
        >
          <Paperclip size={20} />
        </IconButton>
      )}
      <Decisions applicant={applicant} name={name} {...decisions} />
    </ListCard>
  );
}

/** Placeholder for a list of applicants. */
export const LoadApplicants = () => (
  <CustomShimmer>
    {repeat(5, (card) => (
      <ListCard key={card} className={styles.card!}>
        <Circle size={60} />
        <div className={styles.texts}>
          <Bar width={140} height={20} />
          <Bar width={150} height={16} />
          <Bar width={90} height={23} radius={12} />
        </div>
        <Circle size={44} />
        <div className={styles.decisions}>
          {repeat(3, (button) => (
            <Bar key={button} width={94} height={44} radius={24} />
          ))}
        </div>
      </ListCard>
    ))}
  </CustomShimmer>
);

async function openResume(address: string): Promise<void> {
  if (await openFile(address)) return;
  MyApp.showSnackBar(label('app_str_document_not_opened', 'The document could not be opened.'));
}
