import { BreakingNewsWidgetTop } from './BreakingNewsWidgetTop';
import { ButtonWriteQuoteTop } from './ButtonWriteQuoteTop';
import { CustomBusinessListin } from './CustomBusinessListin';
import { MemberList } from './MemberList';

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
  CustomBusinessListin: () => (
    <div style={{ display: 'grid', gap: 10, padding: 12, background: 'var(--surface)' }}>
      <CustomBusinessListin {...business} />
      <CustomBusinessListin {...business} address="" categories=" " logoUrl="/files/none" />
    </div>
  ),
  MemberList: () => (
    <>
      <MemberList
        name="Rohan Mehta"
        secondLine="Joined since 12 Mar 2021"
        thirdLine="Treasurer"
        photoUrl="/files/person/Rohan Mehta.svg"
        onEdit={none}
        onRemove={none}
      />
      <MemberList
        name="Meera Joshi"
        secondLine="Joined since 2 Jan 2024"
        thirdLine=""
        photoUrl=""
        isReadOnly
        onEdit={none}
        onRemove={none}
      />
    </>
  ),
  BreakingNewsWidgetTop: () => (
    <div style={{ display: 'grid', gap: 16 }}>
      <BreakingNewsWidgetTop news={[{ name: ' Rain alert ' }, { name: 'Roads closed' }]} onClick={none} />
      <BreakingNewsWidgetTop
        news={[
          { name: 'The yearly meeting of the club takes place in the town hall on Sunday at ten' },
          { name: 'Rain' },
        ]}
        onClick={none}
      />
    </div>
  ),
  ButtonWriteQuoteTop: () => (
    <div style={{ display: 'flex', gap: 8, padding: '0 12px' }}>
      <ButtonWriteQuoteTop text="Create Banner" colors={colors} onClick={none} />
      <ButtonWriteQuoteTop text="Blood Donors" colors={colors} onClick={none} />
      <ButtonWriteQuoteTop text="Create Your Banner" colors={colors} onClick={none} />
    </div>
  ),
};
