export { groupLink, offerJoinedCard } from './joining/offerJoinedCard';
export {
  type Joinable,
  type JoinOutcome,
  type JoinStep,
  joinStepText,
  myGroupsRefresh,
  useJoining,
} from './joining/useJoining';
