/*
 * Samples of a business card and of the sweeping tiles, with fixed data and clicks that do
 * nothing.
 */
import { ButtonWriteQuoteTop } from './ButtonWriteQuoteTop';
import { CustomBusinessListin } from './CustomBusinessListin';

const business = {
  name: 'Patel Handlooms',
  person: 'Asha Patel',
  address: '12 Ring Road, near the old clock tower, Ahmedabad',
  categories: 'Textiles, Home',
  logoUrl: '/files/shop/Patel Handlooms.svg',
  membershipIconUrl: '',
};
const none = () => {};
const colors = ['#ffeb3b', '#ff9800', '#ffeb3b'];

export const gallery = {
  // The second card has a blank address and blank categories, so those lines are left out.
  CustomBusinessListin: () => (
    <div style={{ display: 'grid', gap: 10, padding: 12, background: 'var(--surface)' }}>
      <CustomBusinessListin {...business} />
      <CustomBusinessListin {...business} address="" categories=" " logoUrl="/files/none" />
    </div>
  ),
  // The sweeps take 200 ms a character plus a pause of 1000 ms: 3600, 3400 and 4600 ms here, so
  // the tiles drift apart.
  ButtonWriteQuoteTop: () => (
    <div style={{ display: 'flex', gap: 8, padding: '0 12px' }}>
      <ButtonWriteQuoteTop text="Create Banner" colors={colors} onClick={none} />
      <ButtonWriteQuoteTop text="Blood Donors" colors={colors} onClick={none} />
      <ButtonWriteQuoteTop text="Create Your Banner" colors={colors} onClick={none} />
    </div>
  ),
};
