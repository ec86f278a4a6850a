export enum ChallengeState {
  Cancelled = 'cancelled',
  Completed = 'completed',
  Incomplete = 'incomplete',
  InProgress = 'in-progress',
}

export enum RewardState {
  Locked = 'locked',
  Unlocked = 'unlocked',
  Sent = 'sent',
  Expired = 'expired',
  Redeemed = 'redeemed',
  Cancelled = 'cancelled',
  Activated = 'activated',
}

export enum RewardAction {
  None = 'none',
  Redeem = 'redeem',
  Activate = 'activate',
}

export enum RewardType {
  Gift = 'gift',
  Flyer = 'flyer',
  Offer = 'offer',
  Voucher = 'voucher',
  AdditionalVoucher = 'additional_voucher',
  AdditionalVoucherPerCustomer = 'additional_voucher_per_customer',
}

export enum RewardVoucherType {
  Addon = 'addon',
  Surcharge = 'surcharge',
  Subscription = 'subscription',
  Delivery = 'delivery',
}

interface Reward {
  id: number;
  type: RewardType;
  voucher_type: RewardVoucherType;
  state: RewardState;
  action: RewardAction;
  action_deadline: string;
}

type ChallengeText =
  | 'milestone_title_box_number'
  | 'achievements_description'
  | 'achievements_more_details_description'
  | 'achievements_title'
  | 'banner_description'
  | 'banner_title'
  | 'collect_rewards_title'
  | 'how_it_works_description'
  | 'how_it_works_description_accordion';

interface ChallengeStep {
  translation_keys: Record<ChallengeText, string>;
  /** On milestone steps, as are the rewards. */
  milestone_id?: number;
  rewards?: Reward[];
}

/** A plan's way through the steps of a challenge. Times are ISO 8601 texts with a numeric offset. */
export interface ChallengeEnrollment {
  enrollment_id: number;
  start_date: string;
  finish_date: string;
  /** Steps done. */
  progress: number;
  state: ChallengeState;
  /** "smoothie_box", or any other name. */
  challenge_name: string;
  challenge_id: number;
  feature_flags: { dynamic_translation_enabled: boolean };
  total_steps: number;
  milestone_steps: number[];
  /** From "step_0" to that of `total_steps`. */
  challenge_steps: Record<`step_${number}`, ChallengeStep>;
}
