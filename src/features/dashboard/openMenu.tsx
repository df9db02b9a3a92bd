import { MenuPage } from '@/features/profile';
import { rootStack } from '@/navigation/PageStack';

/** Slides the side menu in over the dashboard. */
export function openMenu(): void {
  rootStack.open('drawer', <MenuPage />);
}
