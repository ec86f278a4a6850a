import { isNumberOfWeeksInThePast } from '@libs/i18n/deliveryWeek';
import { type ChallengeEnrollment, ChallengeState } from './ChallengeEnrollment';

export enum ChallengeCategory {
  SMOOTHIE_BOX = 'smoothie_box',
  LOYALTY = 'loyalty',
}

export const getChallengeCategory = (challengeName: string) =>
  challengeName === ChallengeCategory.SMOOTHIE_BOX ? ChallengeCategory.SMOOTHIE_BOX : ChallengeCategory.LOYALTY;

const gracePeriods = { [ChallengeCategory.SMOOTHIE_BOX]: 1, [ChallengeCategory.LOYALTY]: 4 };

/** For how many weeks a finished challenge still counts. */
export const getChallengeGracePeriodFactory = (challengeName: string) =>
  gracePeriods[getChallengeCategory(challengeName)];

export const isWithinGracePeriod = ({ finish_date, challenge_name }: ChallengeEnrollment) =>
  !isNumberOfWeeksInThePast(finish_date, getChallengeGracePeriodFactory(challenge_name));

/** Compares the dates as texts: all come in the same ISO form. */
const findNewest = (enrollments: ChallengeEnrollment[]) =>
  enrollments
    .filter(({ finish_date }) => finish_date)
    .reduce<ChallengeEnrollment | undefined>(
      (newest, next) => (newest && newest.finish_date >= next.finish_date ? newest : next),
      undefined,
    );

/** The newest challenge, while it goes on or has only just ended. */
export const findCurrentChallenge = (enrollments: ChallengeEnrollment[], isSmoothieBoxEnabled: boolean) => {
  const newest = findNewest(enrollments);
  if (!newest) return undefined;
  const isSmoothieBox = getChallengeCategory(newest.challenge_name) === ChallengeCategory.SMOOTHIE_BOX;
  if (isSmoothieBox && !isSmoothieBoxEnabled) return undefined;
  return newest.state === ChallengeState.InProgress || isWithinGracePeriod(newest) ? newest : undefined;
};
