/*
 * Shows the banner as a plain message, with a link or an action, and as a row that can be pressed.
 * The navigational examples keep state and write it into their own text, so a press can be seen to
 * have arrived; the static ones have handlers that do nothing.
 */
import { BannerMessage } from '@libs/design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Story } from '../story';

const variants = ['filled', 'rewards', 'benefits'] as const;

const Navigational = () => {
  // One counter for all three banners: a press on any of them raises the number in each, from 0 to
  // 1 and so on.
  const [visits, setVisits] = useState(0);
  return variants.map((variant) => (
    <BannerMessage
      key={variant}
      type="navigational"
      variant={variant}
      leadingIcon="CircleRewardsFilled24"
      onPress={() => setVisits(visits + 1)}
    >
      {`Your rewards, seen ${visits} times`}
    </BannerMessage>
  ));
};

const NavigationalWithLink = () => {
  // Tells the two press targets apart. The text begins with "nothing" and then names the handler
  // that ran last, "row" or "link".
  const [last, setLast] = useState('nothing');
  return (
    <BannerMessage
      type="navigational"
      leadingIcon="CircleRewardsFilled24"
      linkText="See details"
      onPress={() => setLast('row')}
      onPressLink={() => setLast('link')}
    >
      {`Last pressed: ${last}`}
    </BannerMessage>
  );
};

export const story: Story = {
  static: () => (
    <View style={styles.grey}>
      {variants.map((variant) => (
        <BannerMessage key={variant} variant={variant} leadingIcon="LoyaltySubmark24">
          Free dessert with every box
        </BannerMessage>
      ))}
    </View>
  ),
  'static with a link and an action': () => (
    <View style={styles.grey}>
      <BannerMessage linkText="Read how it works" onPressLink={() => {}}>
        Free dessert with every box until the end of the month
      </BannerMessage>
      <BannerMessage
        variant="benefits"
        trailingIcon={{ icon: 'CloseOutline24', accessibilityLabel: 'Remove code', onPress: () => {} }}
      >
        Code DINNER applied
      </BannerMessage>
    </View>
  ),
  navigational: () => (
    <View style={styles.grey}>
      <Navigational />
      <NavigationalWithLink />
    </View>
  ),
};

const styles = StyleSheet.create({ grey: { backgroundColor: '#e0e0e0', padding: 8, gap: 8 } });
