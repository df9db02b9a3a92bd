import { ask } from '@/api/ask';
import { classSubjectList } from '@/api/school';

/** Loads the names of all classes and subjects of a school. */
export async function loadCatalogue() {
  const { data } = await ask(classSubjectList);
  return { classes: data.class, subjects: data.subject };
}
