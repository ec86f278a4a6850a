import { StoreModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import { Spinner, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';
import { CashCreditDisclaimer } from './CashCreditDisclaimer';
import { ErrorMessage } from './ErrorMessage';
import { LoyaltyAccordion } from './loyalty/LoyaltyAccordion';
import { LoyaltyProgramNextLevelInfo } from './loyalty/LoyaltyProgramNextLevelInfo';
import { PriceRowView } from './PriceRowView';
import { stylesConfig } from './PriceSummary.styles';
import type { PriceRow } from './rows/PriceRow';
import { usePriceEvents } from './usePriceEvents';
import { usePricingRows } from './usePricingRows';
import { WalletPill } from './WalletPill';

interface Props {
  /** Whether the customer has scrolled to the end of the cart. */
  sendScrollEvent: boolean;
}

/** The order summary: what the box costs, row by row. */
export const PriceSummary = ({ sendScrollEvent }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('cart');
  const { isFetching, error, refetch, ...pricing } = usePricingRows();
  const showsLoyalty = useFeatureIsEnabled(StoreModuleFeatureFlagKeys.LOYALTY_PROGRAM_TOUCHPOINT_CART);
  const isShown = !isFetching && !error;
  usePriceEvents(pricing.rows, isShown, sendScrollEvent);

  return (
    <View style={styles.section}>
      <Text type="headline-md">{translateRaw('cart.eos.main-header.header')}</Text>
      <SteadyHeight isLoading={isFetching}>
        {isFetching && <Spinner size="md" />}
        {!isFetching && error && <ErrorMessage onTryAgain={refetch} />}
        {isShown && <Prices {...pricing} showsLoyalty={showsLoyalty} />}
      </SteadyHeight>
    </View>
  );
};

/** Keeps its height while a price loads. Else the cart would jump, and the next press might meet another product. */
const SteadyHeight = ({ isLoading, children }: PropsWithChildren<{ isLoading: boolean }>) => {
  const styles = useVantileStyles(stylesConfig);
  const [height, setHeight] = useState(0);
  return (
    <View
      style={isLoading ? [styles.loading, { minHeight: height }] : styles.section}
      onLayout={({ nativeEvent: { layout } }) => !isLoading && setHeight(layout.height)}
    >
      {children}
    </View>
  );
};

interface PricesProps extends Pick<ReturnType<typeof usePricingRows>, 'rows' | 'cashCreditBalance' | 'isFutureWeek'> {
  showsLoyalty: boolean;
}

const Prices = ({ rows, cashCreditBalance, isFutureWeek, showsLoyalty }: PricesProps) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <>
      <WalletPill savings={rows?.savings} />
      {rows && (
        <View style={styles.table}>
          {rows.chargeRows.map(renderRow)}
          {showsLoyalty && <LoyaltyAccordion benefits={rows.loyaltyBenefitsRows} />}
          {rows.discountAndShippingRows.map(renderRow)}
          <PriceRowView row={rows.total} isTotal isCashCreditVisible={rows.cashCreditRows.length > 0} />
          {rows.cashCreditRows.map(renderRow)}
          <CashCreditDisclaimer total={rows.total} isFutureWeek={isFutureWeek} creditsBalance={cashCreditBalance} />
        </View>
      )}
      {showsLoyalty && <LoyaltyProgramNextLevelInfo />}
    </>
  );
};

const renderRow = (row: PriceRow, index: number) => <PriceRowView key={`${row.type}-${index}`} row={row} />;
