import { Hourglass } from 'lucide-react';
import type { ComponentType } from 'react';
import { label } from '@/core/LanguageLabels';
import { Notice } from './Notice';
import { Screen } from './Screen';

const ComingSoon = () => (
  <Notice picture={<Hourglass size={48} strokeWidth={1.4} />} text={label('app_str_comming_soon', 'Coming soon')} />
);

/** A door's stand-in with the final name and arguments of its screen. The title's label is looked up if it has one. */
export function placeholder<Props extends object>(title: string, titleLabel = ''): ComponentType<Props> {
  return ({ noBack, isTab }: Props & { noBack?: boolean; isTab?: boolean }) =>
    isTab ? (
      <ComingSoon />
    ) : (
      <Screen title={label(titleLabel, title)} noBack={noBack}>
        <ComingSoon />
      </Screen>
    );
}

/** The same for what stands in a page of another room, as a tab or a card does. */
export function partPlaceholder<Props extends object>(): ComponentType<Props> {
  return ComingSoon;
}
