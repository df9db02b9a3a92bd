import { useCallback } from 'react';
import { ask } from '@/api/ask';
import { getRecentlyAddedBusinessListingMyVillage, inVillage, type VillageEntity } from '@/api/village';
import { PaginationListing } from '@/components/PaginationListing';
import { MainExtendedViewScreen } from '@/features/business-profile';
import { BusinessCard, openBusiness } from '@/features/directory/shared';
import { useStack } from '@/navigation/hooks';
import type { PageStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { mediumHaptic } from '@/platform/device';
import { useVillageList } from './useVillageList';

interface EntitiesProps {
  type: 'place' | 'person' | 'business';
  addressOf: (entity: VillageEntity) => string;
  onOpen: (stack: PageStack, entity: VillageEntity) => void;
}

const openEntity: EntitiesProps['onOpen'] = (stack, { id }) =>
  RouteGenerator.newPageWithouName(stack, <MainExtendedViewScreen entityId={id} />);

const streetOf = ({ street_address }: VillageEntity) => street_address;
const addressOf = ({ address }: VillageEntity) => address;
/** The address mostly begins with the street already. */
const fullAddressOf = ({ street_address, address }: VillageEntity) =>
  address.includes(street_address) ? address : `${street_address} ${address}`.trim();

export const VillagePlacesPage = () => <Entities type="place" addressOf={streetOf} onOpen={openEntity} />;
export const VillagePersonPage = () => <Entities type="person" addressOf={addressOf} onOpen={openEntity} />;
export const VillageBusinessPage = () => <Entities type="business" addressOf={fullAddressOf} onOpen={openBusiness} />;

/** What has last been added to the village. */
function Entities({ type: entity_type, addressOf, onOpen }: EntitiesProps) {
  const stack = useStack();
  const entities = useVillageList(
    async (page) => (await ask(inVillage(getRecentlyAddedBusinessListingMyVillage), { page, entity_type })).data,
  );
  const draw = useCallback(
    (entity: VillageEntity) => (
      <BusinessCard
        logo={entity.logo_thumbnail}
        name={entity.name}
        address={addressOf(entity)}
        onOpen={() => {
          void mediumHaptic();
          onOpen(stack, entity);
        }}
      />
    ),
    [stack, addressOf, onOpen],
  );
  return <PaginationListing list={entities}>{draw}</PaginationListing>;
}
