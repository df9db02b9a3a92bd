import { placeholder } from '../../components/ComingSoon';

export const MyVillageDashboard = placeholder('My village');
export const MyVillageLocation = placeholder('Choose your village');
