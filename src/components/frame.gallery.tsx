import { CalendarDays, MapPin, Plus } from 'lucide-react';
import { useState } from 'react';
import { Chip, Chips } from './Chip';
import { ChoiceList } from './ChoiceList';
import { Fact } from './Fact';
import { FilterChip } from './FilterChip';
import { ListCard } from './ListCard';
import { NoDataFound } from './Notice';
import { PillButton } from './PillButton';
import { Portrait } from './Portrait';
import { RowButton } from './RowButton';
import { RowList } from './RowList';
import { Section } from './Section';
import { ShareBar } from './ShareBar';
import { SocialButton } from './SocialButton';
import { SortBar } from './SortBar';
import { TextButton } from './TextButton';

const wait = () => new Promise((resolve) => setTimeout(resolve, 1500));
const row = { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 12, padding: '0 16px' } as const;

const Person = ({ name, photo }: { name: string; photo: string }) => (
  <>
    <Portrait src={photo} />
    <div>
      <RowButton>
        <b>{name}</b>
      </RowButton>
      <br />
      <Fact Icon={MapPin} text="Ring Road, Ahmedabad" />
    </div>
  </>
);

export const gallery = {
  'SocialButton, PillButton, TextButton': () => (
    <>
      <SocialButton text="What the page is there for" onClick={wait} topMargin={0} />
      <SocialButton text="What can’t be brought back" deletes />
      <div style={{ ...row, paddingTop: 16 }}>
        <PillButton isFilled onClick={wait}>
          Most likely next
        </PillButton>
        <PillButton>Next</PillButton>
        <PillButton Icon={Plus}>With a sign</PillButton>
        <PillButton isFilled disabled>
          Off
        </PillButton>
        <TextButton onClick={wait}>The rest</TextButton>
        <TextButton disabled>Off</TextButton>
      </div>
    </>
  ),
  Section: () => (
    <div>
      <Section title="About" action={<TextButton>Edit</TextButton>}>
        The heading stands alike with and without a button.
      </Section>
      <Section title="A heading that is too long for its line, as members and the back end write them">
        A broad strip parts it from the section above.
      </Section>
      <Section>It may have no heading.</Section>
    </div>
  ),
  Chip: function Choice() {
    const [chosen, setChosen] = useState('Weaving');
    return (
      <div style={row}>
        <Chips>
          {['Weaving', 'Dyeing', 'Spinning', 'Selling what has been woven, dyed and spun'].map((name) => (
            <Chip key={name} isChosen={name === chosen} onClick={() => setChosen(name)}>
              {name}
            </Chip>
          ))}
        </Chips>
      </div>
    );
  },
  FilterChip: () => (
    <div style={row}>
      <FilterChip value="Ahmedabad" onRemove={() => {}} />
    </div>
  ),
  'ListCard, Portrait, RowButton, Fact': () => (
    <ul>
      {[
        ['Asha Patel', '/files/person/Asha Patel.svg'],
        ['Has no photo', ''],
      ].map(([name = '', photo = '']) => (
        <li key={name}>
          <ListCard className="">
            <div style={{ ...row, padding: 12 }}>
              <Person name={name} photo={photo} />
            </div>
          </ListCard>
        </li>
      ))}
    </ul>
  ),
  RowList: () => (
    <RowList>
      {['This week', 'This month'].map((text) => (
        <li key={text}>
          <button type="button">
            <CalendarDays size={20} aria-hidden="true" />
            {text}
          </button>
        </li>
      ))}
    </RowList>
  ),
  ChoiceList: () => <ChoiceList texts={['Latest', 'Old']} onChoose={() => {}} />,
  SortBar: function Sorted() {
    const [order, setOrder] = useState<'new' | 'old'>('new');
    const orders = [
      ['new', 'Newest first'],
      ['old', 'Oldest first'],
    ] as const;
    return <SortBar text="Sort by" orders={orders} chosen={order} onChoose={setOrder} />;
  },
  'NoDataFound with a hint': () => <NoDataFound hint="Articles that you save appear here" />,
  ShareBar: () => <ShareBar onShare={wait} />,
};
