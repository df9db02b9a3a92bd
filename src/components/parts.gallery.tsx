/*
 * Collects samples of shared components, keyed by the name to show. `gallery` holds single parts,
 * while `pages` holds those that take up a whole screen. Samples that must react to input keep
 * their own state in a component, and the others are plain functions with fixed values. The
 * callbacks that do nothing only satisfy the props.
 */
import { Share2 } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { pictureUrl } from '../../backend/pictures';
import { CoverPage } from './CoverPage';
import { CustomCategoryItem } from './CustomCategoryItem';
import { ChosenChips, DegreeSelectionScreen, getEducation, showSkills } from './career';
import { Fields, FormScreen } from './Form';
import { DateField, optionsOf, RadioGroup, SelectField, SwitchRow, TextBorderFields, TimeField } from './fields';
import { IconButton } from './IconButton';
import { entriesOf, ListSelection } from './ListSelection';
import { Note } from './Note';
import { LoadFailed, NoDataFound } from './Notice';
import { PillButton } from './PillButton';
import { SelectAddressFromPincode } from './pincode/SelectAddressFromPincode';
import { ReadMore } from './ReadMore';
import { Screen } from './Screen';
import { Tabs } from './Tabs';

/**
 * The space at the end keeps the sentences apart when the text is repeated.
 */
const LONG =
  'The weavers meet every second Saturday in the hall behind the old market. Bring your own yarn, and a cup: there is tea. ';

const paragraphs = (name: string, count: number) => (
  <>
    {Array.from({ length: count }, (_, index) => (
      <p key={String(index)} style={{ padding: 16 }}>
        {name} {index + 1}. {LONG}
      </p>
    ))}
  </>
);

/**
 * The lengths differ on purpose of the sample: 30 paragraphs need scrolling, while a single one
 * leaves a tab short, so switching shows how the tabs cope with both. `draw` supplies the content,
 * which keeps the tabs independent of what fills them.
 */
const tabs = (draw: (name: string, count: number) => ReactNode) => [
  { id: 'about', title: 'About', content: draw('About', 12) },
  { id: 'members', title: 'Members', content: draw('Member', 30) },
  { id: 'short', title: 'Photos', content: draw('Photo', 1) },
];

/**
 * One state object holds the values of all fields, so each change has to copy the others along.
 * The time starts filled in and the fields with a validator start empty, so both states can be
 * seen.
 */
function FieldsOfForm() {
  const [values, setValues] = useState({ day: '', time: '18:30', type: '', gender: '', text: '', isOpen: true });
  // Returns the handler for one field. It spreads the values of the current render, so of two
  // changes made before the next render the later would undo the earlier. The switch writes
  // `isOpen` itself, because this handler takes strings.
  const set = (name: keyof typeof values) => (value: string) => setValues({ ...values, [name]: value });
  // Gives the message for an empty value and `false` for a filled one, the same form that
  // `problem` in `HtmlEditorLink` uses.
  const needed = (value: string) => value === '' && 'Please fill in this field';
  return (
    <FormScreen title="Form" submitText="Save" onSubmit={() => {}}>
      <Fields>
        <TextBorderFields hint="Name" value={values.text} onChange={set('text')} customValidator={needed} />
        <DateField labelText="Day" value={values.day} onChange={set('day')} customValidator={needed} />
        <TimeField labelText="Start" value={values.time} onChange={set('time')} />
        <SelectField
          labelText="Employment"
          hint="Make a selection"
          options={optionsOf(['Full Time', 'Part Time'])}
          value={values.type}
          onChange={set('type')}
          customValidator={needed}
        />
        <RadioGroup
          labelText="Gender"
          options={optionsOf(['Male', 'Female', 'Other'])}
          value={values.gender}
          onChange={set('gender')}
          customValidator={needed}
        />
        <SwitchRow
          text="Open to everybody"
          note="Members may join without asking"
          isOn={values.isOpen}
          onChange={(isOpen) => setValues({ ...values, isOpen })}
        />
      </Fields>
    </FormScreen>
  );
}

/**
 * The dialog and the chips work on the same list. Removal goes by text, so two equal entries would
 * disappear together.
 */
function Skills() {
  const [skills, setSkills] = useState(['HTML', 'Weaving on a handloom']);
  return (
    <>
      <PillButton onClick={() => showSkills({ skills, onChange: setSkills })}>Add Skill</PillButton>
      <ChosenChips texts={skills} onRemove={(text) => setSkills(skills.filter((one) => one !== text))} />
    </>
  );
}

export const gallery = {
  // Four copies make 480 characters, meant to overflow three lines; the next sample has one copy
  // of 120 for comparison.
  ReadMore: () => <ReadMore lines={3}>{LONG.repeat(4)}</ReadMore>,
  'ReadMore, short': () => <ReadMore lines={3}>{LONG}</ReadMore>,
  'ChosenChips, showSkills': Skills,
  // A function with a name and a body, because it calls a hook and has to be drawn as a component.
  CustomCategoryItem: function Item() {
    const [isSelected, setSelected] = useState(false);
    return <CustomCategoryItem name="Handlooms" isSelected={isSelected} onClick={() => setSelected(!isSelected)} />;
  },
  NoDataFound: () => (
    <NoDataFound text="No events yet">
      <PillButton>Create one</PillButton>
    </NoDataFound>
  ),
  Note: () => <Note>Nobody can join by themselves: members are invited.</Note>,
  LoadFailed: () => <LoadFailed failure={null} onRetry={() => {}} />,
};

export const pages = {
  // Here the tabs sit in a screen that has `fills`; in `CoverPage` below they get `inScroller`, as
  // they stand beneath a heading within the page's content.
  Tabs: () => (
    <Screen title="Tabs" fills>
      <Tabs label="Group" tabs={tabs(paragraphs)} />
    </Screen>
  ),
  CoverPage: () => (
    <CoverPage
      title="Weavers Circle"
      cover={<img src={pictureUrl(location.origin, 'view', '4')} alt="" />}
      actions={
        <IconButton name="Share">
          <Share2 size={20} />
        </IconButton>
      }
    >
      <h2 style={{ padding: 16 }}>Weavers Circle</h2>
      <Tabs inScroller label="Group" tabs={tabs(paragraphs)} />
    </CoverPage>
  ),
  'DateField, TimeField, SelectField, RadioGroup, SwitchRow': FieldsOfForm,
  ListSelection: () => (
    <ListSelection
      hasSearch
      title="Select blood group"
      items={entriesOf(['A+', 'A-', 'B+', 'B-', 'O+', 'O-', 'AB+', 'AB-'])}
      selected="4"
      onSelect={() => {}}
    />
  ),
  DegreeSelectionScreen: () => <DegreeSelectionScreen degreeList={getEducation(['Any'])} callback={() => {}} />,
  SelectAddressFromPincode: () => <SelectAddressFromPincode onSelect={() => {}} />,
};
