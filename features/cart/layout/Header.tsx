import { useIsReadyToEat } from '@libs/brand-variants/useIsReadyToEat';
import { createStylesConfig, IconButton, Text, useVantileStyles } from '@libs/design-system';
import { DATE_FORMATS, useFormatDate } from '@libs/i18n/useFormatDate';
import { useT9n } from '@libs/i18n/useT9n';
import { useGoBack } from '@shop/navigation/useGoBack';
import { totalQuantitySelector } from '@shop/selection/selectors';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { View } from 'react-native';
import { useDataContext } from '../data/CartDataContext';
import { CartFeedbackBar } from '../delivery/CartFeedbackBar';
import { useCartAnalytics } from '../useCartAnalytics';
import { SectionTitle } from './SectionTitle';

const BUTTON_SIZE = 48;

const stylesConfig = createStylesConfig({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 'global.spacing.xxs',
    padding: 'global.spacing.xxs',
    backgroundColor: 'alias.color.elevation.base',
  },
  title: { flex: 1, alignItems: 'center' },
  cutOffDate: { textAlign: 'center' },
  balance: { width: BUTTON_SIZE, height: BUTTON_SIZE },
});

/** The cart of ready-to-eat brands slides in from the side and has a back arrow; the others have a cross. */
const leave = {
  back: { icon: 'ChevronLeftOutline24', testID: 'back-button' },
  close: { icon: 'CloseOutline24', testID: 'close-button' },
} as const;

export const Header = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('cart');
  const formatDate = useFormatDate();
  const goBack = useGoBack();
  const isReadyToEat = useIsReadyToEat();
  const { delivery } = useDataContext();
  const { trackCartClose } = useCartAnalytics();
  const totalQuantity = useMealSelection(totalQuantitySelector);
  const cutOffDate = delivery?.dates.cutOffDate;

  const close = () => {
    trackCartClose();
    goBack();
  };

  return (
    <>
      <View style={styles.row}>
        <IconButton
          {...leave[isReadyToEat ? 'back' : 'close']}
          variant="tertiary"
          accessibilityLabel={translateRaw('cart.accessibility.close')}
          onPress={close}
        />
        <View style={styles.title} testID="title">
          <SectionTitle title={translateRaw('cart.eos.main-header.your-order')} badge={totalQuantity} centered />
          {cutOffDate && (
            <Text type="body-sm-regular" style={styles.cutOffDate} testID="cutoff-date">
              {translateRaw('cart.revamp.header.cutoff-date', {
                cutoffDate: formatDate(cutOffDate, DATE_FORMATS.SHORT),
              })}
            </Text>
          )}
        </View>
        <View style={styles.balance} />
      </View>
      <View accessibilityLiveRegion="polite">
        <CartFeedbackBar />
      </View>
    </>
  );
};
