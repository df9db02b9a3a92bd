/** Every field takes its text and a callback for each change of it; forms check the texts when they are sent. */
export { BorderlessStringTextField, CustomInput, PhoneNumberInputField } from './bare';
export { Checked, checkOf, type Problem } from './Checked';
export { CheckedChoice, ChosenField, type ChosenFieldProps } from './ChosenField';
export { EditBusinessStringTextField, SocialTextFormField } from './filled';
export { choicesOf, DateField, type Option, optionsOf, RadioGroup, SelectField, SwitchRow, TimeField } from './native';
export { LabelledField, LinkField, MultilineField, TextBorderFields } from './outlined';
export { PickerField } from './PickerField';
export { BirthdayField, GenderField } from './person';
export { SocialLinkField, type SocialNetwork, socialNetworks } from './SocialLinkField';
export type { FieldProps } from './TextInput';
export { CommonTextField, PasswordTextField, ProfileTextField } from './underlined';
export { useCutNotice } from './useCutNotice';
