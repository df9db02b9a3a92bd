import { placeholder } from '../../components/ComingSoon';

export const DiscoverList = placeholder('Search');
export const SearchBusinessesScreen = placeholder('Search');
