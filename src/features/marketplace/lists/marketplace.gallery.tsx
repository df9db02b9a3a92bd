import type { OwnAdvertisement } from '@/api/marketplace';
import { CustomMarketPlaceItem, OwnMarketPlaceItem } from './CustomMarketPlaceItem';

const table: OwnAdvertisement = {
  id: 'table',
  user_id: '5',
  name: 'Teak dining table',
  descriptions: 'Seats six, twelve years old, well kept',
  address: 'Navrangpura, Ahmedabad',
  city_name: 'Ahmedabad',
  state_name: 'Gujarat',
  country_name: 'India',
  created_at: '2023-04-05T10:20:30.000000Z',
  ads_type_text: 'Sell',
  approved: true,
  is_closed: false,
  advertisement_images: ['/files/view/Teak dining table.svg'],
};
const bare: OwnAdvertisement = {
  ...table,
  id: 'bare',
  descriptions: '',
  address: '',
  state_name: '',
  created_at: '',
  ads_type_text: '',
  approved: false,
  advertisement_images: [],
};

export const gallery = {
  CustomMarketPlaceItem: () => (
    <>
      <CustomMarketPlaceItem ad={table} />
      <CustomMarketPlaceItem ad={bare} />
    </>
  ),
  'CustomMarketPlaceItem of a member': () => <CustomMarketPlaceItem ad={table} isOfMember />,
  OwnMarketPlaceItem: () => (
    <>
      <OwnMarketPlaceItem ad={table} />
      <OwnMarketPlaceItem ad={{ ...bare, name: 'A name that is much too long for one line of a card' }} />
      <OwnMarketPlaceItem ad={{ ...table, id: 'closed', is_closed: true }} />
    </>
  ),
};
