/*
 * Shows who is signed in: a circle with initials, the full name, and figures on boxes and credit.
 * One hook supplies all values together with the loading and failure flags, and the component
 * shows a skeleton, an error with a retry, or the details accordingly. Sizes follow the system's
 * font scale, so larger text enlarges the circle and moves the details to a line of their own
 * sooner.
 */
import { createStylesConfig, SkeletonLoader, Text, useFontScale, useVantileStyles } from '@libs/design-system';
import { invalidateRecords } from '@libs/network/data/invalidation';
import { ProductListingError } from '@shop/product-listing/ProductListingError';
import { View } from 'react-native';
import { Section } from '../elements/Section';
import { BoxReceived, BoxStatus, Credit } from './figures';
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

/**
 * The part of the circle's diameter that grows with the text; the padding below stays fixed.
 */
const LINE = 40;
const PADDING = 32;

/** What two figures beside each other need at normal text size. Where less is left, the details stand below the circle. */
const DETAILS_WIDTH = 160;

/** Of the first two words. Without a first name, the text begins with a blank, which counts as the first word. */
const getInitials = (name: string) =>
  name
    .split(/\s+/)
    .slice(0, 2)
    .map((part) => part.charAt(0).toUpperCase())
    .join('');

export const AccountHeader = () => {
  const styles = useVantileStyles(stylesConfig);
  const fontScale = useFontScale();
  // At normal text size this gives 40 × 1 + 32 = 72, at a font scale of 1.5 it gives 92.
  const diameter = LINE * fontScale + PADDING;
  const { isLoading, hasFailed, fullName, ...info } = useAccountHeaderInfo();

  if (isLoading) {
    return (
      <Section>
        <SkeletonLoader>
          <SkeletonLoader.Rectangle size="80" />
        </SkeletonLoader>
      </Section>
    );
  }
  // Checked after loading, so the skeleton wins if both flags are set. The retry invalidates
  // records without naming any, so it is not limited to this header.
  if (hasFailed) {
    return (
      <Section>
        <ProductListingError onRetry={() => invalidateRecords()} />
      </Section>
    );
  }
  // The details ask for 160 at normal size and 320 at a font scale of 2, and wrap below the circle
  // if the row cannot hold both. The initials are hidden from screen readers, as the full name
  // follows as text.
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
