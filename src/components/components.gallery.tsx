import { Pencil, Trash2 } from 'lucide-react';
import { useState } from 'react';
import { Failure } from '@/core/failures';
import { AppBarActionButton } from './AppBarActionButton';
import { CustomLinearLoading } from './CustomLinearLoading';
import { ListEnd } from './ListEnd';
import { NoDataFound } from './Notice';
import { RoundButton } from './RoundButton';
import { SocialButton, SocialSquareButton } from './SocialButton';
import { Spinner } from './Spinner';
import { StarRating } from './StarRating';
import { CustomDivider, Spaces } from './spacing';

const wait = () => new Promise((resolve) => setTimeout(resolve, 1500));
const row = { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 16, padding: '0 16px' } as const;

export const gallery = {
  SocialButton: () => (
    <>
      <SocialButton text="Save" onClick={wait} topMargin={0} />
      <SocialButton text="Off" disabled />
    </>
  ),
  'SocialSquareButton, RoundButton, AppBarActionButton': () => (
    <div style={row}>
      <SocialSquareButton text="Add product" onClick={wait} />
      <RoundButton name="Delete" icon={<Trash2 />} onClick={wait} />
      <RoundButton name="Edit" icon={<Pencil />} iconColor="#000" />
      <AppBarActionButton text="Save" onClick={wait} />
    </div>
  ),
  StarRating: function Stars() {
    const [rating, setRating] = useState(1);
    return (
      <div style={row}>
        {[0, 2.5, 3, 5].map((shown) => (
          <StarRating key={shown} rating={shown} />
        ))}
        <StarRating rating={rating} onRating={setRating} size={28} />
      </div>
    );
  },
  NoDataFound: () => <NoDataFound />,
  'CustomLinearLoading, Spinner': () => (
    <>
      <CustomLinearLoading />
      <div style={{ ...row, paddingTop: 16 }}>
        <Spinner />
        <Spinner size={44} />
      </div>
    </>
  ),
  ListEnd: () => (
    <ListEnd
      list={{
        items: [],
        more: true,
        isLoading: false,
        failure: new Failure('Please check your internet connection.'),
        next: () => {},
      }}
    />
  ),
  'CustomDivider, Spaces': () => (
    <>
      <CustomDivider />
      <Spaces size={10} />
      <CustomDivider />
    </>
  ),
};
