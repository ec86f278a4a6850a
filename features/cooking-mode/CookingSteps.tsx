import {
  AccessibilityLiveRegionText,
  createStylesConfig,
  useRestEvents,
  useSpokenChange,
  useVantileStyles,
} from '@libs/design-system';
import { useState } from 'react';
import { FlatList, View } from 'react-native';
import { CookingStepBanner } from './components/CookingStepBanner';
import { CookingStepDescription } from './components/CookingStepDescription';
import { StepBottomNavigation } from './components/StepBottomNavigation';
import { getStepLabel, StepTopNavigation } from './components/StepTopNavigation';
import type { CookingRecipeStep } from './recipe/CookingRecipe';
import { SCREEN_WIDTH, useCookingSteps } from './useCookingSteps';

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.default' },
  pager: { flex: 1 },
  page: { width: SCREEN_WIDTH },
});

const doNothing = () => undefined;

export const CookingSteps = () => {
  const styles = useVantileStyles(stylesConfig);
  const { currentStep, recipeData, pager, handleScroll, handleStepChange } = useCookingSteps();
  const restEvents = useRestEvents(handleScroll);
  const [height, setHeight] = useState<number>();
  const totalSteps = recipeData.steps.length;
  const { spokenChange, onTouch } = useSpokenChange(getStepLabel(currentStep, totalSteps));

  /** Has screen readers say the new step's number: they stay on the button that was pressed, far below it. */
  const goTo = (step: number) => {
    onTouch();
    handleStepChange(step);
  };

  const renderPage = ({ item }: { item: CookingRecipeStep }) => (
    <View style={[styles.page, { height }]}>
      <CookingStepBanner image={item.images[0]?.link ?? ''} />
      <CookingStepDescription step={item} />
    </View>
  );

  return (
    <View style={styles.screen}>
      <StepTopNavigation
        step={currentStep}
        totalSteps={totalSteps}
        onBackPress={doNothing}
        onSelectStep={doNothing}
        onRecipePress={doNothing}
      />
      <FlatList
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        data={recipeData.steps}
        extraData={height}
        keyExtractor={({ index }) => String(index)}
        renderItem={renderPage}
        // Lets `scrollToIndex` reach pages that haven't been drawn yet.
        getItemLayout={(_, index) => ({ length: SCREEN_WIDTH, offset: SCREEN_WIDTH * index, index })}
        initialNumToRender={3}
        windowSize={3}
        style={styles.pager}
        // In a browser, pages don't take the pager's height by themselves.
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        testID="cooking-steps-pager"
        {...restEvents}
      />
      <StepBottomNavigation
        previousDisabled={currentStep === 1}
        nextDisabled={currentStep === totalSteps}
        onPreviousPress={() => goTo(currentStep - 1)}
        onNextPress={() => goTo(currentStep + 1)}
        onMicPress={doNothing}
        transcript="Read instructions"
      />
      <AccessibilityLiveRegionText accessibilityLabel={spokenChange} />
    </View>
  );
};
