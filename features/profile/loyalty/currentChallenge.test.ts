import { type ChallengeEnrollment, ChallengeState } from './ChallengeEnrollment';
import { findCurrentChallenge } from './currentChallenge';
import { enrollmentsMock } from './enrollmentsMock';

const { Completed, InProgress } = ChallengeState;

const finishedAgo = (days: number, change: Partial<ChallengeEnrollment> = {}): ChallengeEnrollment => ({
  ...(enrollmentsMock[0] as ChallengeEnrollment),
  state: Completed,
  finish_date: new Date(Date.now() - (days + 0.5) * 24 * 3600 * 1000).toISOString(),
  ...change,
});
const smoothieBox = { challenge_name: 'smoothie_box' };

it.each([
  ['a challenge within its four weeks of grace', finishedAgo(34), true, true],
  ['one after them', finishedAgo(35), true, false],
  ['a smoothie box within its week', finishedAgo(13, smoothieBox), true, true],
  ['a smoothie box after it', finishedAgo(14, smoothieBox), true, false],
  ['a smoothie box that is switched off', finishedAgo(0, { ...smoothieBox, state: InProgress }), false, false],
  ['one that goes on, whatever its end', finishedAgo(90, { state: InProgress }), false, true],
])('counts or passes over %s', (_, enrollment, isSmoothieBoxEnabled, isCounted) => {
  expect(findCurrentChallenge([enrollment], isSmoothieBoxEnabled) !== undefined).toBe(isCounted);
});

it('takes the newest, the first of several, and none that has no end', () => {
  const newest = finishedAgo(1, { enrollment_id: 1 });
  const others = [finishedAgo(9), { ...finishedAgo(0), finish_date: '' }];
  expect(findCurrentChallenge([...others, newest, { ...newest, enrollment_id: 2 }], true)).toBe(newest);
  expect(findCurrentChallenge([], true)).toBeUndefined();
});
