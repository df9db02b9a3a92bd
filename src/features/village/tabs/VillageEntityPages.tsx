/*
 * Three tabs, for places, persons and businesses, share one list component. They differ in the
 * entity type they ask for, the address they print, what a tap opens and the hint for an empty
 * list. The shared component asks for page after page through useVillageList, until one has no
 * rows, and draws each row as a card.
 */
import { useCallback } from 'react';
import { ask } from '@/api/ask';
import { getRecentlyAddedBusinessListingMyVillage, inVillage, type VillageEntity } from '@/api/village';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { Bar, CustomShimmer, Gap, Row, repeat } from '@/components/placeholders/CustomShimmer';
import { label } from '@/core/LanguageLabels';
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
  /**
   * Gets the stack passed in, so that openers can be plain functions outside the components, where
   * no hook can be called.
   */
  onOpen: (stack: PageStack, entity: VillageEntity) => void;
  /** Says what will stand here, if there is nothing yet. */
  hint: string;
}

const openEntity: EntitiesProps['onOpen'] = (stack, { id }) =>
  RouteGenerator.newPageWithouName(stack, <MainExtendedViewScreen entityId={id} />);

/**
 * A place shows its street alone; if that is empty, the card has just the name.
 */
const streetOf = ({ street_address }: VillageEntity) => street_address;
const addressOf = ({ address }: VillageEntity) => address;
/** Returns the address with the street, which most addresses begin with already. */
const fullAddressOf = ({ street_address, address }: VillageEntity) =>
  address.includes(street_address) ? address : `${street_address} ${address}`.trim();

export function VillagePlacesPage() {
  const hint = label('app_str_village_places_hint', 'Places in your village appear here');
  return <Entities type="place" addressOf={streetOf} onOpen={openEntity} hint={hint} />;
}

export function VillagePersonPage() {
  const hint = label('app_str_village_persons_hint', 'People of your village appear here');
  return <Entities type="person" addressOf={addressOf} onOpen={openEntity} hint={hint} />;
}

/**
 * An address that holds the street already is shown as it is, any other gets it in front: "Temple
 * Lane" and "Ahmedabad" give "Temple Lane Ahmedabad". An empty street is contained in every
 * string, so it adds nothing.
 */
export function VillageBusinessPage() {
  const hint = label('app_str_village_businesses_hint', 'Businesses in your village appear here');
  return <Entities type="business" addressOf={fullAddressOf} onOpen={openBusiness} hint={hint} />;
}

/** The businesses, places or people that were last added to the village. */
function Entities({ type: entity_type, addressOf, onOpen, hint }: EntitiesProps) {
  const stack = useStack();
  const entities = useVillageList(
    async (page) => (await ask(inVillage(getRecentlyAddedBusinessListingMyVillage), { page, entity_type })).data,
  );
  // The row drawer stays the same function between renders as long as its dependencies do. This
  // works because the tabs pass functions from module level; an arrow function written inline in a
  // tab would make a new drawer on each render.
  const draw = useCallback(
    (entity: VillageEntity) => (
      <BusinessCard
        logo={entity.logo_thumbnail}
        name={entity.name}
        address={addressOf(entity)}
        onOpen={() => {
          // The haptic isn't waited for, so the page opens at once.
          void mediumHaptic();
          onOpen(stack, entity);
        }}
      />
    ),
    [stack, addressOf, onOpen],
  );
  return (
    <PaginationListing list={entities} placeholder={<LoadEntities />} empty={<NoDataFound hint={hint} />}>
      {draw}
    </PaginationListing>
  );
}

const LoadEntities = () => (
  <CustomShimmer>
    {repeat(10, (row) => (
      <Row key={row} height={95}>
        <Gap size={16} />
        <Bar width={70} height={70} radius={8} />
        <Gap size={16} />
        <div style={{ display: 'grid', gap: 10 }}>
          <Bar width={180} height={18} />
          <Bar width={130} height={14} />
        </div>
      </Row>
    ))}
  </CustomShimmer>
);
