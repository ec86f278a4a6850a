import { Link, Text, useVantileStyles } from '@libs/design-system';
import type { CustomerPlan } from '@libs/network/data/customer/plans';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, View, type ViewToken } from 'react-native';
import type { TrackedBenefit } from '../benefitEvents';
import { useBenefitsAnalytics } from '../useBenefitsAnalytics';
import type { BenefitCarouselEntry } from './BenefitCarouselEntry';
import { BenefitCarouselItem } from './BenefitCarouselItem';
import { stylesConfig } from './BenefitsCarousel.styles';
import { SwapBenefitsCard } from './SwapBenefitsCard';
import { useBenefitsCarouselTranslations } from './useBenefitsCarouselTranslations';

interface Props {
  title: string;
  benefits: BenefitCarouselEntry[];
  plan?: Pick<CustomerPlan, 'planType'>;
  isSkipped: boolean;
  onBenefitPress: (benefit: BenefitCarouselEntry) => void;
  /** Opens the host's drawer with all benefits. */
  openDrawer: () => void;
  testID: string;
}

const SWAP_ENTRY = { id: 'swap-benefits-card', type: 'swap-card' } as const;

type Entry = BenefitCarouselEntry | typeof SWAP_ENTRY;

const viewability = { itemVisiblePercentThreshold: 50 };

const describe = (entry: Entry): TrackedBenefit => {
  if (entry.type === 'swap-card') return entry;
  const { id, type, isSwappable, isApplied, applicableTo } = entry;
  return { id, type, isSwappable, isApplied, applicableTo };
};

/** A row of benefits under a title, each a card, with the ways to see more and to swap them. */
export const BenefitsCarousel = ({ title, benefits, plan, isSkipped, onBenefitPress, openDrawer, testID }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { getExpandCTAText } = useBenefitsCarouselTranslations();
  const { trackBenefitDisplay, trackBenefitClick, trackBenefitClickMore } = useBenefitsAnalytics('carousel');

  const [visible, setVisible] = useState<Entry[]>([]);
  // A list accepts no other callback once it is mounted.
  const [onViewableItemsChanged] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ViewToken<Entry>[] }) =>
        setVisible(viewableItems.map(({ item }) => item)),
  );
  const reportVisible = useEffectEvent(() => {
    for (const entry of visible) trackBenefitDisplay(describe(entry));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever comes into view is reported.
  useEffect(() => reportVisible(), [visible]);

  const canSwap = !isSkipped && benefits.some(({ isSwappable }) => isSwappable);
  const entries: Entry[] = canSwap ? [...benefits, SWAP_ENTRY] : benefits;

  const press = (benefit: BenefitCarouselEntry) => {
    onBenefitPress(benefit);
    trackBenefitClick(describe(benefit));
  };
  const swap = () => {
    openDrawer();
    trackBenefitClick({ id: 'swap-card', type: 'swap-card' });
  };
  const expand = () => {
    openDrawer();
    trackBenefitClickMore(plan);
  };

  return (
    <View style={styles.container}>
      <View style={styles.header}>
        <Text type="headline-md" style={styles.title}>
          {title}
        </Text>
        {benefits.length > 1 && (
          <Link type="body-md-bold" onPress={expand}>
            {getExpandCTAText()}
          </Link>
        )}
      </View>
      <FlatList
        horizontal
        testID={testID}
        data={entries}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) =>
          item.type === 'swap-card' ? (
            <SwapBenefitsCard onSwap={swap} />
          ) : (
            <BenefitCarouselItem benefit={item} onPress={press} isSkipped={isSkipped} isAlone={entries.length === 1} />
          )
        }
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.carouselContentContainer}
        viewabilityConfig={viewability}
        onViewableItemsChanged={onViewableItemsChanged}
      />
    </View>
  );
};
