/*
 * Shows the add-ons that go with a meal as a carousel and opens a drawer with the details of one
 * of them. The cards get the ticked add-ons and their setter passed through, while the section
 * itself keeps just the id of the add-on whose details are open. A single add-on gets a different
 * layout, a horizontal card over the full width without pagination dots.
 */
import { Carousel, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { CustomizationProps } from './Customization';
import { stylesConfig } from './Customization.styles';
import { PADDING_OFFSET, VERTICAL_CARD_WIDTH_WITH_OFFSET } from './cards.styles';
import { type Pairing, PairingCard } from './PairingCard';
import { PairingDrawer } from './PairingDrawer';

interface Props
  extends Pick<
    CustomizationProps,
    'selectedCustomization' | 'selectedPairing' | 'setSelectedPairing' | 'showSustainability'
  > {
  pairings: Pairing[];
}

/**
 * What remains in choice is the selected variation, the ticked add-ons and their setter, all
 * spread onto each card.
 */
export const PairingSection = ({ pairings, showSustainability, ...choice }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('recipe-detail');
  // Follows the window, so a rotation or resize changes it: a window 390 wide leaves 390 - 32 =
  // 358 for the card.
  const fullWidth = useWindowDimensions().width - PADDING_OFFSET;
  // A card sets this through openDetails and the drawer's onDismiss clears it, which unmounts the
  // drawer. The next add-on therefore gets a new drawer, whose own open state starts at true
  // again.
  const [openAddOnId, setOpenAddOnId] = useState('');
  // Going from one add-on to two, or back, changes the carousel's key and so mounts it anew.
  const isOnly = pairings.length === 1;

  return (
    <View style={styles.section}>
      <Text type="headline-md">{translateRaw('recipe-detail.pairing.carousel.title')}</Text>
      <Carousel
        // The carousel measures its cards only once, when it is mounted.
        key={isOnly ? 'only' : 'several'}
        data={pairings}
        itemWidth={isOnly ? fullWidth : VERTICAL_CARD_WIDTH_WITH_OFFSET}
        keyExtractor={(_, index) => `product-card-${index}`}
        renderItem={({ item }) => (
          <PairingCard
            {...choice}
            pairing={item}
            openDetails={setOpenAddOnId}
            horizontalCardWidth={isOnly ? fullWidth : undefined}
          />
        )}
        hidePaginationDots={isOnly}
        style={styles.carousel}
        contentContainerStyle={styles.cards}
      />
      <Text type="body-xs-regular">{translateRaw('recipe-detail.pairing.carousel.disclaimer')}</Text>
      {openAddOnId !== '' && (
        <PairingDrawer
          pairingDrawerId={openAddOnId}
          showSustainability={showSustainability}
          onDismiss={() => setOpenAddOnId('')}
        />
      )}
    </View>
  );
};
