import { ReactivateButtonLabel, useReactivateButtonAnalytics } from '../analytics/useReactivateButtonAnalytics';
import { useReactivationBannerContext } from '../ReactivationBannerProvider';

/** What a press on the plan does, in both forms of the banner. */
export const useReviewPlan = () => {
  const { showReactivationWebViewWithActiveVoucher } = useReactivationBannerContext();
  const { trackReactivationButtonClick } = useReactivateButtonAnalytics(ReactivateButtonLabel.reviewDetailsButton);
  return () => {
    trackReactivationButtonClick();
    showReactivationWebViewWithActiveVoucher();
  };
};
