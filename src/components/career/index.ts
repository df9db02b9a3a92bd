/** What job posts and the profiles of those who look for work are made of. */
export { ChosenTexts } from './ChosenTexts';
export { DegreeSelectionScreen } from './DegreeSelectionScreen';
export * from './options';
export { ChosenChips, showSkills } from './SkillsDialog';
