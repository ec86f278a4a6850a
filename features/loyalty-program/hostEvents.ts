import { tellHost, withPayload } from '@bridge/events';

export const LoyaltyProgramEvents = {
  closeLoyaltyOptIn: 'closeLoyaltyOptIn',
  optInToLoyaltyProgram: 'optInToLoyaltyProgram',
} as const;

/** The host closes the whole stack in reply. */
export const closeLoyaltyOptIn = (joined: boolean) =>
  tellHost(LoyaltyProgramEvents.closeLoyaltyOptIn, withPayload({ status: joined ? 'success' : 'cancelled' }));

/** The host changes its loyalty record in reply, and the data that depends on it is loaded anew. */
export const optInToLoyaltyProgram = () =>
  tellHost(LoyaltyProgramEvents.optInToLoyaltyProgram, withPayload({ action: 'joined' }));
