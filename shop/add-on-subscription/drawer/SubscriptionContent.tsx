import { Button, Text, useVantileStyles } from '@libs/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { stylesConfig } from './SubscriptionContent.styles';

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

/** How each question of the drawer is laid out. */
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
