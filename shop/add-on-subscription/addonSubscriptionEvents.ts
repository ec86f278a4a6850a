/** The names of the analytics events about add-on subscriptions. */
export interface AddonSubscriptionEventType {
  eventName: string;
  eventAction: string;
  extraParameters?: Record<string, number>;
}

export const DisplaySubscribeNudgeEvent: AddonSubscriptionEventType = {
  eventName: 'Addons_EditDisplayPreselection',
  eventAction: 'preselectionNudge',
};

export const SubscribeEvent: AddonSubscriptionEventType = {
  eventName: 'Addons_EditAddPreselection',
  eventAction: 'AddPreselection',
};

export const DisplaySkipOrUnsubscribeEvent: AddonSubscriptionEventType = {
  eventName: 'Addons_EditRemovePreselection',
  eventAction: 'RemovePreselection',
};

export const SkipEvent: AddonSubscriptionEventType = {
  eventName: 'Addons_EditPausePreselection',
  eventAction: 'PausePreselection',
};

export const UnsubscribeEvent: AddonSubscriptionEventType = {
  eventName: 'Addons_EditCancelPreselection',
  eventAction: 'CancelPreselection',
};

export const ChangeQuantityEvent = (fromQuantity: number, toQuantity: number): AddonSubscriptionEventType => ({
  eventName: 'Addons_EditQuantityPreselection',
  eventAction: 'EditQuantityPreselection',
  extraParameters: { from_quantity: fromQuantity, to_quantity: toQuantity },
});
