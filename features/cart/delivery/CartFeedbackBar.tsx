import { AccessibilityLiveRegionTextIOS, FeedbackBar } from '@libs/design-system';
import { useFeedbackbarStore } from './useFeedbackbarStore';

export const CartFeedbackBar = () => {
  const uiModel = useFeedbackbarStore((state) => state.uiModel);
  const hide = useFeedbackbarStore((state) => state.hide);
  if (!uiModel) return null;
  const { message, ...look } = uiModel;
  return (
    <>
      <AccessibilityLiveRegionTextIOS accessibilityLabel={message} />
      <FeedbackBar {...look} onPressClose={hide}>
        {message}
      </FeedbackBar>
    </>
  );
};
