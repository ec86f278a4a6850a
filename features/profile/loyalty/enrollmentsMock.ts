import {
  type ChallengeEnrollment,
  ChallengeState,
  RewardAction,
  RewardState,
  RewardType,
  RewardVoucherType,
} from './ChallengeEnrollment';

const describeStep = (name: string) => ({
  translation_keys: {
    milestone_title_box_number: `${name}.title`,
    achievements_description: `${name}.achievements.description`,
    achievements_more_details_description: `${name}.achievements.details`,
    achievements_title: `${name}.achievements.title`,
    banner_description: `${name}.banner.description`,
    banner_title: `${name}.banner.title`,
    collect_rewards_title: `${name}.rewards.title`,
    how_it_works_description: `${name}.explanation`,
    how_it_works_description_accordion: `${name}.explanation.details`,
  },
});

export const enrollmentsMock: ChallengeEnrollment[] = [
  {
    enrollment_id: 3100,
    start_date: '2024-09-02T00:00:00+0000',
    finish_date: '2024-10-28T00:00:00+0000',
    progress: 1,
    state: ChallengeState.InProgress,
    challenge_name: 'autumn_challenge',
    challenge_id: 31,
    feature_flags: { dynamic_translation_enabled: true },
    total_steps: 2,
    milestone_steps: [2],
    challenge_steps: {
      step_0: describeStep('challenge.step0'),
      step_1: describeStep('challenge.step1'),
      step_2: {
        ...describeStep('challenge.step2'),
        milestone_id: 312,
        rewards: [
          {
            id: 3120,
            type: RewardType.Voucher,
            voucher_type: RewardVoucherType.Addon,
            state: RewardState.Locked,
            action: RewardAction.Redeem,
            action_deadline: '2024-12-31T00:00:00+0000',
          },
        ],
      },
    },
  },
];
