import { rootStack } from '../../navigation/PageStack';
import { MenuPage } from '../profile';

/** Slides the side menu in over the dashboard. */
export function openMenu(): void {
  rootStack.open('drawer', <MenuPage />);
}
