/*
 * Shows blood donors on a map and in a paged list, narrowed by place and blood group. The stored
 * member supplies the first city, and the device its position; a place chosen in the bar then
 * takes over from the member's city. Place, position and group all flow into `useDonors`, whose
 * one list feeds both the map and the rows. The page also asks members without a blood group to
 * add theirs, and a link can open that form at once.
 */
import { useEffect, useRef, useState } from 'react';
import type { DonorData } from '@/api/bloodDonors';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { searchPlace } from '@/components/places';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { useResultsTold } from '@/components/useResultsTold';
import { label } from '@/core/LanguageLabels';
import { recordRefresh } from '@/core/member';
import { Pref } from '@/core/Pref';
import { useRefreshed } from '@/core/Refresh';
import { textOf } from '@/core/record';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { UpdateBloodGroupScreen } from '../update/UpdateBloodGroupScreen';
import { ALL, BloodGroups } from './BloodGroups';
import { CityBar } from './CityBar';
import { DonorMap } from './DonorMap';
import { DonorRow, LoadDonors } from './DonorRow';
import { GetAddBloodGroupView } from './GetAddBloodGroupView';
import { inCity, type Place, placeOf } from './place';
import { useDonors } from './useDonors';
import { useOwnPosition } from './useOwnPosition';

/**
 * Two of these count only in pairs: `groupId` is ignored unless `isFromGroup` is set, and
 * `openBloodGroupUpdate` unless `isFromDeepLink` is.
 */
interface BloodDonateListProps {
  isFromDeepLink: boolean;
  isFromGroup: boolean;
  openBloodGroupUpdate: boolean;
  /** "" for the donors of the whole club. */
  groupId: string;
}

/**
 * A member who can't be read counts as one without a city or blood group, so the page still gets a
 * place to work with.
 */
async function loadMember() {
  const member = await Pref.getUserData().catch(() => null);
  return { city: textOf(member?.city), bloodGroup: textOf(member?.blood_group) };
}

/**
 * Kept outside the component, so that it is the same function at every render.
 */
const drawDonor = (donor: DonorData) => <DonorRow donor={donor} />;

/** Members who give blood, near the member or a place of their choice. */
export function BloodDonateList(props: BloodDonateListProps) {
  const { isFromDeepLink, isFromGroup, openBloodGroupUpdate, groupId } = props;
  const stack = useStack();
  const member = useLoad(null, loadMember);
  // Reads the member again after their record has changed, for example once the form has saved a
  // blood group.
  useRefreshed(member.reload, recordRefresh);
  const ownPosition = useOwnPosition();
  const [chosenPlace, choosePlace] = useState<Place | null>(null);
  const [chosenGroup, chooseGroup] = useState(ALL);

  // Undefined means that the member is still being read, while '' means no city. A group's list
  // doesn't wait for the member, as its city is '' from the start.
  const ownCity = isFromGroup ? '' : member.data?.city;
  // Null until the city is known. Clearing the bar stores a place with an empty city, not null, so
  // the member's own city doesn't come back.
  const place = chosenPlace ?? (ownCity === undefined ? null : inCity(ownCity));
  // Both `ALL` and '' stand for no choice and give an empty filter; 'B+' gives ['B+'].
  const list = useDonors({
    place,
    ownPosition,
    blood_groups: [ALL, ''].includes(chosenGroup) ? [] : [chosenGroup],
    groupId: isFromGroup ? groupId : '',
  });
  // Results are read out once the member has chosen a place or a group, not when the page opens.
  const isAsked = chosenPlace !== null || chosenGroup !== ALL;
  // The text changes with each new place or group, and is empty as long as neither is chosen.
  useResultsTold(isAsked ? JSON.stringify([chosenPlace, chosenGroup]) : '', list);

  const content = useRef<HTMLElement>(null);
  // Used for choosing and for clearing alike. The bar and the `Screen` that fills `content` are
  // rendered together, so the element is there when the bar calls this.
  function lookIn(newPlace: Place): void {
    choosePlace(newPlace);
    // The map and the nearest donors of the new place are at the top.
    content.current!.scrollTop = 0;
  }

  const updateBloodGroup = () => RouteGenerator.newPageWithouName(stack, <UpdateBloodGroupScreen />);
  // biome-ignore lint/correctness/useExhaustiveDependencies: opens once, for a link that leads there
  useEffect(() => {
    if (isFromDeepLink && openBloodGroupUpdate) updateBloodGroup();
  }, []);

  // The footer compares with '' strictly, so it stays away while the member is still loading.
  return (
    <>
      <CityBar
        place={place?.text ?? ''}
        onChoose={() => searchPlace(stack, (found) => lookIn(placeOf(found)))}
        onClear={() => lookIn(inCity(''))}
      />
      <Screen
        contentRef={content}
        footer={member.data?.bloodGroup === '' && <GetAddBloodGroupView onUpdate={updateBloodGroup} />}
      >
        <PaginationListing
          list={list}
          header={
            <>
              <DonorMap donors={list.items} isLoading={list.isFirstLoad} place={place} ownPosition={ownPosition} />
              <BloodGroups chosen={chosenGroup} onChoose={chooseGroup} />
            </>
          }
          placeholder={<LoadDonors />}
          empty={
            <NoDataFound
              text={label('app_str_blood_donor_not_found', 'Blood donors not found !')}
              hint={label('app_str_try_other_donors', 'Try another city or blood group')}
            />
          }
        >
          {drawDonor}
        </PaginationListing>
      </Screen>
    </>
  );
}
