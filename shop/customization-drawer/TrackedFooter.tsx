import { Footer, type FooterProps } from '../product-details/footer/Footer';
import { useDrawerTracking } from './useDrawerTracking';

export const TrackedFooter = (props: Omit<FooterProps, 'onMainCTAClick'>) => {
  const { trackCustomizationDrawerCTAClick } = useDrawerTracking();
  const { selectedCustomization, selectedPairing } = props;
  return (
    <Footer
      {...props}
      onMainCTAClick={() => trackCustomizationDrawerCTAClick(selectedCustomization, selectedPairing)}
    />
  );
};
