/*
 * Draws a card that can't be pressed: a plain `View` with base and background styles.
 */
import { View, type ViewProps } from 'react-native';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { baseStylesConfig, type CardPadding, type CardVariant, staticStylesConfig } from './Card.styles';

interface CardStaticProps extends ViewProps {
  variant?: CardVariant;
  padding?: CardPadding;
}

export const CardStatic = ({
  style,
  variant = 'elevated',
  padding = 'medium',
  testID = 'card-static',
  ...props
}: CardStaticProps) => {
  const base = useVantileStyles(baseStylesConfig({ type: 'static', variant, padding }), [variant, padding]);
  const styles = useVantileStyles(staticStylesConfig({ variant }), [variant]);

  // The card's styles come last, so a caller can add a margin but can't replace the background,
  // padding or radius.
  return <View testID={testID} {...props} style={[style, base.card, styles.card]} />;
};
