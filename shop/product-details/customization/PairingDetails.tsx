/*
 * Renders an add-on's details as a header with picture and name, followed by the sections about
 * it. The product is read from the nearest DataProvider, and sections such as Name and QuickInfo
 * are handed no product here, so the component must stand inside a provider that holds the add-on,
 * as PairingDrawer arranges. Cooking steps come last and can close the drawer through
 * dismissDrawer.
 */
import placeholder from '@assets/recipe/placeholder.webp';
import { useIsReadyToEat } from '@libs/brand-variants/useIsReadyToEat';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { ImageCloudinary } from '../../pictures-and-prices/ImageCloudinary';
import { useData } from '../data/DataProvider';
import { AllergenComponent } from '../sections/AllergenComponent';
import { CookingSteps } from '../sections/CookingSteps';
import { Description } from '../sections/Description';
import { Headline, Name } from '../sections/Name';
import { QuickInfo } from '../sections/QuickInfo';
import { shouldShowSection } from '../sections/SectionAccordion';
import { Tags } from '../sections/Tags';
import { PairingAccordion } from './PairingAccordion';

/**
 * The picture needs overflow hidden, or the square image would cover the rounded corners of its
 * frame. With flex 1 the title takes the width left in the row, so a long name wraps instead of
 * running past the edge.
 */
const stylesConfig = createStylesConfig({
  details: { gap: 'global.spacing.sm2' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.sm2' },
  picture: { borderRadius: 'global.borderRadius.lg', overflow: 'hidden' },
  title: { flex: 1, gap: 'global.spacing.xxs' },
});

const IMAGE_SIZE = 80;

interface Props {
  showSustainability: boolean;
  /**
   * Handed to CookingSteps as its onPress, so that a press there also hides the drawer.
   */
  dismissDrawer: () => void;
}

export const PairingDetails = ({ showSustainability, dismissDrawer }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const isReadyToEat = useIsReadyToEat();
  // The context may hold no product details. The empty object keeps the destructuring from
  // throwing, and product is then undefined, which the optional chaining below allows for.
  const { product } = useData().productDetails ?? {};
  const hasInstructions = shouldShowSection(product?.cookingSteps);

  return (
    <View style={styles.details}>
      <View style={styles.header}>
        <View aria-hidden style={styles.picture}>
          <ImageCloudinary
            source={{ uri: product?.image }}
            width={IMAGE_SIZE}
            height={IMAGE_SIZE}
            fallbackSource={placeholder}
          />
        </View>
        <View style={styles.title}>
          <Name />
          <Headline />
        </View>
      </View>
      <QuickInfo />
      <Tags showSustainability={showSustainability} />
      <Description showHeadline />
      <AllergenComponent showDisclaimer />
      <View>
        <PairingAccordion isReadyToEat={isReadyToEat} />
        {!isReadyToEat && hasInstructions && <CookingSteps recipeId={product?.id} onPress={dismissDrawer} />}
      </View>
    </View>
  );
};
