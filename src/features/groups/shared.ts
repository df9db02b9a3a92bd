export { groupLink, offerJoinedCard } from './joining/offerJoinedCard';
export { joinStepText, myGroupsRefresh, useJoining } from './joining/useJoining';
