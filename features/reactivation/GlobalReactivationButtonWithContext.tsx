import { GlobalReactivationButton, type GlobalReactivationButtonProps } from './GlobalReactivationButton';
import { useReactivationBannerContext } from './ReactivationBannerProvider';

/** Takes the banner's voucher along to the host's page. */
export const GlobalReactivationButtonWithContext = (props: GlobalReactivationButtonProps) => {
  const { showReactivationWebViewWithActiveVoucher } = useReactivationBannerContext();
  return <GlobalReactivationButton onPress={showReactivationWebViewWithActiveVoucher} {...props} />;
};
