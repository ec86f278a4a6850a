import { Dialog, Icon } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useReactivationBannerContext } from '../ReactivationBannerProvider';
import { TEST_IDS } from '../testIds';

/** Tells that the code of a link isn't valid. */
export const DiscountErrorDialog = () => {
  const { translateRaw } = useT9n('reactivation');
  const { isDiscountErrorVisible, hideDiscountError } = useReactivationBannerContext();
  return (
    <Dialog
      testID={TEST_IDS.DISCOUNT_ERROR_DIALOG}
      visible={isDiscountErrorVisible}
      onDismiss={hideDiscountError}
      asset={
        <Icon
          icon="CircleExclamationMarkFilled24"
          color="alias.color.negative.background.default"
          accessible={false}
          testID={TEST_IDS.DISCOUNT_ERROR_DIALOG_ICON}
        />
      }
      title={translateRaw('homepage.invalid_promo_code.title')}
      description={translateRaw('homepage.invalid_promo_code.subtitle')}
      buttons={[
        {
          title: translateRaw('homepage.invalid_promo_code.continue_cta'),
          onPress: hideDiscountError,
          testID: TEST_IDS.DISCOUNT_ERROR_DIALOG_PRIMARY_BUTTON,
        },
      ]}
    />
  );
};
