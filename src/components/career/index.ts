/** Choices for job posts, and for the profiles of people who look for work. */
export { ChosenTexts } from './ChosenTexts';
export { DegreeSelectionScreen } from './DegreeSelectionScreen';
export * from './options';
export { ChosenChips, showSkills } from './SkillsDialog';
