import { Button, Drawer, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { View } from 'react-native';
import { useReactivationBannerContext } from '../ReactivationBannerProvider';
import { TEST_IDS } from '../testIds';
import { isValid, VoucherStatus } from '../vouchers/Voucher';
import { DiscountAppliedPill } from './DiscountAppliedPill';
import { PromoCodeInput } from './PromoCodeInput';
import { PromoCodeLimitationNotice } from './PromoCodeLimitationNotice';
import { stylesConfig } from './promoCodeModals.styles';

/** Takes a promo code from the customer, in place of the one that is applied. */
export const PromoCodeModal = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('reactivation');
  const { activeVoucher, userInputVoucher, isUserInputVoucherValidating, ...banner } = useReactivationBannerContext();

  const activeCode = activeVoucher?.code ?? '';
  const [code, setCode] = useState(activeCode);
  const [knownCode, setKnownCode] = useState(activeCode);
  if (activeCode !== knownCode) {
    setKnownCode(activeCode);
    setCode(activeCode);
  }
  // The field takes the focus when it is mounted: a new key mounts a new one at each opening.
  const isOpen = banner.shouldShowUpdatePromoCodeModal;
  const [opening, setOpening] = useState({ isOpen, number: 0 });
  if (isOpen !== opening.isOpen) setOpening({ isOpen, number: opening.number + Number(isOpen) });

  const isActive = activeVoucher !== undefined && code.trim() === activeCode.trim();
  const isAccepted = isActive || (isValid(userInputVoucher) && userInputVoucher.code === code);
  const isLoading = !isActive && isUserInputVoucherValidating;

  const errors: Partial<Record<VoucherStatus, string>> = {
    [VoucherStatus.INVALID]: translateRaw('homepage.promo_code_drawer.invalid_code_message'),
    [VoucherStatus.PENDING]: translateRaw('homepage.promo_code_drawer.unchecked_code_message'),
  };
  // An error stays until the next try, unless a link has applied the same code since.
  const hasError = !isActive && userInputVoucher && userInputVoucher.code !== activeCode;

  const submit = async () => {
    const voucher = await banner.addUserInputVoucher(code);
    if (!isValid(voucher)) return;
    banner.hideUpdatePromoCodeModal();
    await banner.applyVoucher(voucher);
  };

  return (
    <Drawer
      testID={TEST_IDS.PROMO_CODE_MODAL}
      visible={isOpen}
      onDismiss={banner.hideUpdatePromoCodeModal}
      sizes={['auto']}
      hideCloseButton
    >
      <Drawer.ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <View style={styles.title}>
          <Text type="body-lg-bold" accessibilityRole="header" testID={TEST_IDS.PROMO_CODE_MODAL_TITLE}>
            {translateRaw('reactivation.voucher.header.subtitle')}
          </Text>
          {isAccepted && <DiscountAppliedPill />}
        </View>
        <PromoCodeInput
          key={opening.number}
          value={code}
          onChange={setCode}
          isValid={isAccepted}
          isLoading={isLoading}
          benefitText={isActive ? activeVoucher.discountInfo?.discountAppliedMessage : undefined}
          error={hasError ? errors[userInputVoucher.status] : undefined}
        />
        <Button
          size="sm"
          disabled={!code.trim() || isLoading || isActive}
          onPress={submit}
          testID={TEST_IDS.PROMO_CODE_UPDATE_BUTTON}
        >
          {translateRaw('homepage.promo_code_drawer.update_cta')}
        </Button>
        <PromoCodeLimitationNotice text={translateRaw('homepage.promo_code_drawer.info_subtitle')} />
      </Drawer.ScrollView>
    </Drawer>
  );
};
