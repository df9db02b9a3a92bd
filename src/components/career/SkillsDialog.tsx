import { Plus, X } from 'lucide-react';
import { useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { namesIn } from '@/core/record';
import { useClose, useLeave } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';
import { lightHaptic } from '@/platform/device';
import { Chip, Chips } from '../Chip';
import { AlertDialog } from '../dialogs/AlertDialog';
import { EditBusinessStringTextField } from '../fields';
import { IconButton } from '../IconButton';
import { useUnsavedChanges } from '../useUnsavedChanges';
import styles from './chips.module.css';

const SUGGESTIONS = ['HTML', 'JAVA', 'PHP', 'ANDROID', 'JAVASCRIPT'];

interface SkillsProps {
  skills: readonly string[];
  /** Gets the skills after a change, in the order in which they were chosen. */
  onChange: (skills: string[]) => void;
}

/** Opens a dialog in which the member ticks a skill or adds one of their own. Each change closes it. */
export function showSkills(props: SkillsProps): void {
  showDialog(<SkillsDialog {...props} />);
}

function SkillsDialog({ skills, onChange }: SkillsProps) {
  const close = useClose();
  const leave = useLeave();
  const [typed, setTyped] = useState('');
  useUnsavedChanges(typed !== '');

  function finish(changed: string[]): void {
    onChange(changed);
    close();
  }
  function add(): void {
    void lightHaptic();
    // The back end separates skills by commas, so a typed comma means several.
    const names = new Set(namesIn(typed));
    if (names.size === 0) return;
    const added = [...names].filter((name) => !skills.includes(name));
    if (added.length === 0) {
      MyApp.showToast(label('app_str_already_selected_slill', 'You are already selected this skill'));
      return;
    }
    finish([...skills, ...added]);
  }

  /** Takes over the ticks, and what was typed beside them. */
  const tick = (chosen: string[]) => finish([...new Set([...chosen, ...namesIn(typed)])]);

  return (
    <AlertDialog
      title={label('app_str_select_skills', 'Select your skills')}
      actions={[{ text: label('app_str_close', 'Close'), run: leave }]}
    >
      <MultiSelectChip choices={SUGGESTIONS} chosen={skills} onChange={tick} />
      <div className={styles.own}>
        <EditBusinessStringTextField
          labelText={label('app_str_add_skills', 'Add Skill')}
          visibilityOfLabel={false}
          padding={0}
          value={typed}
          onChange={setTyped}
          onSubmitted={add}
        />
        <IconButton name={label('app_str_add', 'Add')} onClick={add}>
          <Plus size={24} />
        </IconButton>
      </div>
    </AlertDialog>
  );
}

interface MultiSelectChipProps {
  choices: readonly string[];
  chosen: readonly string[];
  onChange: (chosen: string[]) => void;
}

/** Texts of which any number can be chosen. */
function MultiSelectChip({ choices, chosen, onChange }: MultiSelectChipProps) {
  const toggle = (text: string) =>
    onChange(chosen.includes(text) ? chosen.filter((one) => one !== text) : [...chosen, text]);
  return (
    <Chips>
      {choices.map((text) => (
        <Chip key={text} isChosen={chosen.includes(text)} onClick={() => toggle(text)}>
          {text}
        </Chip>
      ))}
    </Chips>
  );
}

export interface ChosenChipsProps {
  texts: readonly string[];
  /** Returns the text to show, if it isn't the stored one. */
  read?: (text: string) => string;
  /** `place` tells equal texts apart. */
  onRemove: (text: string, place: number) => void;
}

/** The chosen texts, each with a cross that removes it. */
export function ChosenChips({ texts, read = (text) => text, onRemove }: ChosenChipsProps) {
  const twinsBefore = (text: string, place: number) => texts.slice(0, place).filter((one) => one === text).length;
  return (
    <ul className={styles.chosen}>
      {texts.map((text, place) => (
        <li key={`${twinsBefore(text, place)} ${text}`}>
          {read(text)}
          <button
            type="button"
            aria-label={`${label('app_str_remove', 'Remove')}: ${read(text)}`}
            onClick={() => onRemove(text, place)}
          >
            <X size={16} />
          </button>
        </li>
      ))}
    </ul>
  );
}
