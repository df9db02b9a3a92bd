import { CircleQuestionMark, Search } from 'lucide-react';
import { IconButton } from '@/components/IconButton';
import { Screen } from '@/components/Screen';
import { Tabs } from '@/components/Tabs';
import { label } from '@/core/LanguageLabels';
import { showPage } from '@/navigation/RouteGenerator';
import { MarketplaceHelpPage } from '../help/MarketplaceHelpPage';
import { MarketPlaceAllPage } from './MarketPlaceAllPage';
import { MarketPlaceFilterPage } from './MarketPlaceFilterPage';
import { MarketPlaceInterestPage } from './MarketPlaceInterestPage';
import { MarketPlaceMyInterestPage } from './MarketPlaceMyInterestPage';

/** What members buy, sell and offer: everybody's ads, the member's own, and those that they have asked about. */
export function MarketPlacePage({ noBack }: { noBack?: boolean }) {
  const title = label('app_str_marketplace', 'Marketplace');
  return (
    <Screen
      fills
      title={title}
      noBack={noBack}
      actions={
        <>
          <IconButton name={label('app_str_help', 'Help')} onClick={() => showPage(<MarketplaceHelpPage />)}>
            <CircleQuestionMark size={24} strokeWidth={2.4} color="var(--error)" />
          </IconButton>
          <IconButton
            name={label('app_str_home_tab_search', 'Search')}
            onClick={() => showPage(<MarketPlaceFilterPage />)}
          >
            <Search size={22} />
          </IconButton>
        </>
      }
    >
      <Tabs
        label={title}
        tabs={[
          { id: 'all', title: label('app_str_all', 'All'), content: <MarketPlaceAllPage /> },
          { id: 'own', title: label('app_str_marketplace_my_ad', 'My ads'), content: <MarketPlaceMyInterestPage /> },
          { id: 'interests', title: label('app_str_interests', 'Interests'), content: <MarketPlaceInterestPage /> },
        ]}
      />
    </Screen>
  );
}
