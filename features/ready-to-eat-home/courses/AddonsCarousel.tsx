import { createStylesConfig, Text, type TextType, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { HomeStackRoutes } from '@shop/navigation/homeStackRoutes';
import { useUpsellNavigation } from '@shop/navigation/useUpsellNavigation';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type CarouselItem, editAddonsButton } from './CarouselItem';
import { CourseStrip } from './CourseStrip';

const stylesConfig = createStylesConfig({
  strip: { marginTop: 'global.spacing.sm2', paddingBottom: 'global.spacing.xs' },
});

/** Opens the add-on market from the home. */
export const useHomeUpsell = () =>
  useUpsellNavigation({ hideNavBarOnStorefront: true, sourceScreen: HomeStackRoutes.Homefront });

interface HeaderProps {
  type?: TextType;
  style?: StyleProp<ViewStyle>;
}

export const AddonsCarouselHeader = ({ type = 'headline-sm', style }: HeaderProps) => {
  const { translateRaw } = useT9n('home-page-meals');
  return (
    <View style={style}>
      <Text type={type}>{translateRaw('homepage.addonsheader')}</Text>
    </View>
  );
};

interface Props {
  addOns: readonly CarouselItem[];
  deliverySize: number;
  week: string;
  isSubscriptionCancelled?: boolean;
}

export const AddonsCarousel = ({ addOns, week, ...tile }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { navigateToUpsell } = useHomeUpsell();
  return (
    <CourseStrip
      {...tile}
      kind="addon"
      courses={addOns}
      week={week}
      viewAll={{ id: editAddonsButton.id, onPress: () => navigateToUpsell({ weekId: week }) }}
      style={styles.strip}
      testID={`homeAddonsSlider-${week}`}
    />
  );
};
