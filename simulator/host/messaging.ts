import type { HostModules } from '@bridge/hostContract';
import type { SimulatedHost } from './createHost';

type Messaging = HostModules['SharedModulesMessaging'];

/**
 * Plays the CRM vendor's SDK: it notes every call, and asks for a token once it knows the customer. To have a call fail,
 * fix its answer: `host.answer('messaging.trackEvent', () => { throw … })`.
 */
export const createMessagingModule = (host: SimulatedHost): Messaging => {
  const play =
    (call: keyof Messaging) =>
    async (...values: unknown[]) => {
      host.record(host.messaging, call, { values });
      const answer = host.answers.get(`messaging.${call}`);
      if (typeof answer === 'function') await answer(...values);
    };

  return {
    initialize: play('initialize'),
    setUserId: async (userId) => {
      await play('setUserId')(userId);
      host.emit('messagingTokenRequested', { requestId: `token for ${userId}` });
    },
    updateUser: play('updateUser'),
    trackEvent: play('trackEvent'),
    answerTokenRequest: play('answerTokenRequest'),
    answerMessageOffer: play('answerMessageOffer'),
  };
};
