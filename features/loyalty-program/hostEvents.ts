import { tellHost, withPayload } from '@bridge/events';

export const LoyaltyProgramEvents = {
  closeLoyaltyOptIn: 'closeLoyaltyOptIn',
  optInToLoyaltyProgram: 'optInToLoyaltyProgram',
} as const;

/** The host takes the whole stack away. */
export const closeLoyaltyOptIn = (joined: boolean) =>
  tellHost(LoyaltyProgramEvents.closeLoyaltyOptIn, withPayload({ status: joined ? 'success' : 'cancelled' }));

/** The host changes its record of where the customer stands; whatever depends on that is asked anew. */
export const optInToLoyaltyProgram = () =>
  tellHost(LoyaltyProgramEvents.optInToLoyaltyProgram, withPayload({ action: 'joined' }));
