import { Button, Text, type TextType, useVantileStyles } from '@libs/design-system';
import { DATE_FORMATS, useFormatDate } from '@libs/i18n/useFormatDate';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { AddonSubscriptionEventType } from '../addonSubscriptionEvents';
import type { AddonData, QuantityPrice } from './priceForQuantity';
import { stylesConfig } from './SubscriptionContent.styles';

/** What each content of the drawer gets: the add-on, the chosen quantity, and how to close. */
export interface SubscriptionAnswer {
  addonData: AddonData;
  deliveryDate?: string | null;
  /** How many the customer has chosen in the drawer. The box only changes when a button is pressed. */
  quantity: number;
  setQuantity: (quantity: number) => void;
  price: QuantityPrice;
  track: (event: AddonSubscriptionEventType) => void;
  hide: () => void;
}

/** The delivery day in bold, for the middle of a text. */
export const DeliveryDate = ({ date, type }: { date?: string | null; type: TextType }) => {
  const formatDate = useFormatDate();
  return <Text type={type}>{formatDate(date, DATE_FORMATS.LONG)}</Text>;
};

interface Action {
  label: string;
  onPress: () => void;
}

interface Props {
  heading: string;
  description: ReactNode;
  legalInfo: ReactNode;
  primary: Action;
  secondary: Action;
  /** The add-on itself. */
  children: ReactNode;
}

/** The layout that all contents of the drawer share. */
export const SubscriptionContent = ({ heading, description, legalInfo, primary, secondary, children }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.content}>
      <Text type="headline-md">{heading}</Text>
      <Text type="body-md-regular">{description}</Text>
      {children}
      <Text type="body-xs-regular">{legalInfo}</Text>
      <View style={styles.buttons}>
        <Button onPress={primary.onPress} testID="subscription-primary-button">
          {primary.label}
        </Button>
        <Button variant="secondary" onPress={secondary.onPress} testID="subscription-secondary-button">
          {secondary.label}
        </Button>
      </View>
    </View>
  );
};
