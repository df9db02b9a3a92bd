import { Info, List } from 'lucide-react';
import type { ReactNode } from 'react';
import { CloseButton } from '@/components/CloseButton';
import { Sheet } from '@/components/sheets/Sheet';
import { label } from '@/core/LanguageLabels';
import { showSheet } from '@/navigation/RouteGenerator';
import styles from './CustomBottomSheet.module.css';

/** The notes of the survey editor. */
export const CustomBottomSheet = {
  showSurveyRatingDialog(title: string, message: string): void {
    showSheet(
      <Note title={title}>
        <p className={styles.message}>{message}</p>
      </Note>,
    );
  },

  /** Explains the two formats of a survey. */
  showSurveyFormatInfo(): void {
    showSheet(<SurveyFormats />);
  },
};

function Note({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Sheet label={title}>
      <header className={styles.head}>
        <Info size={20} />
        <h2>{title}</h2>
        <CloseButton />
      </header>
      {children}
    </Sheet>
  );
}

function SurveyFormats() {
  const formats = [
    [
      label('app_str_survey_classic', 'Classic'),
      label(
        'app_str_survey_classic_info',
        'Best for longer surveys with multiple pages. People can see how much they have to answer at a glance. Work with all question types.',
      ),
    ],
    [
      label('app_str_survey_one_question', 'One question at a time'),
      label(
        'app_str_survey_one_question_info',
        'Best for shorter, one-page surveys. People can focus their attention in one question at a time before moving on to the next one. Works with all question types.',
      ),
    ],
  ];
  return (
    <Note title={label('app_str_right_for_me', 'Which format is right for me')}>
      <dl className={styles.formats}>
        {formats.map(([name, description]) => (
          <div key={name}>
            <List size={30} strokeWidth={1.6} />
            <dt>{name}</dt>
            <dd>{description}</dd>
          </div>
        ))}
      </dl>
    </Note>
  );
}
