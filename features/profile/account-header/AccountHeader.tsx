import { createStylesConfig, SkeletonLoader, Text, useFontScale, useVantileStyles } from '@libs/design-system';
import { refetchShownRecords } from '@libs/network/data/invalidation';
import { ProductListingError } from '@shop/product-listing/ProductListingError';
import { View } from 'react-native';
import { Section } from '../elements/Section';
import { BoxReceived } from './BoxReceived';
import { BoxStatus } from './BoxStatus';
import { Credit } from './Credit';
import { getInitials } from './getInitials';
import { useAccountHeaderInfo } from './useAccountHeaderInfo';

const stylesConfig = createStylesConfig({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 'global.spacing.sm2',
    padding: 'global.spacing.xs',
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 'global.borderRadius.circle',
    backgroundColor: 'alias.color.brand.background.lighter',
  },
  initials: { color: 'alias.color.brand.foreground.default' },
  details: { flexGrow: 1, flexShrink: 1, gap: 'global.spacing.xxs' },
  figures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 'global.spacing.xs' },
});

const LINE = 40;
const PADDING = 32;

/** Room for two figures beside each other, in texts of normal size. With less, the details stand below the circle. */
const DETAILS_WIDTH = 160;
/** Of what comes, in texts of normal size. */
const HEIGHT = 92;

export const AccountHeader = () => {
  const styles = useVantileStyles(stylesConfig);
  const fontScale = useFontScale();
  const diameter = LINE * fontScale + PADDING;
  const { isLoading, hasFailed, fullName, ...info } = useAccountHeaderInfo();

  if (isLoading) {
    return (
      <Section>
        <SkeletonLoader>
          <SkeletonLoader.Rectangle size={`${HEIGHT * fontScale}`} />
        </SkeletonLoader>
      </Section>
    );
  }
  if (hasFailed) {
    return (
      <Section>
        <ProductListingError onRetry={() => refetchShownRecords()} />
      </Section>
    );
  }
  return (
    <Section>
      <View style={styles.row}>
        <View style={[styles.circle, { width: diameter, height: diameter }]} aria-hidden testID="account-initials">
          <Text type="headline-xl" style={styles.initials}>
            {getInitials(fullName)}
          </Text>
        </View>
        <View style={[styles.details, { flexBasis: DETAILS_WIDTH * fontScale }]}>
          <Text type="headline-md">{fullName}</Text>
          <View style={styles.figures}>
            <BoxReceived boxesReceived={info.boxesReceived} />
            <BoxStatus boxStreakOrFreebiesState={info.boxStreakOrFreebiesState} count={info.boxStreakCount} />
            {info.credit && <Credit credit={info.credit} showIndicator={info.isBannerVisible} />}
          </View>
        </View>
      </View>
    </Section>
  );
};
