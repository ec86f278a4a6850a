import { useRef, useState } from 'react';
import { Dimensions, type FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import type { CookingRecipeStep } from './recipe/CookingRecipe';
import { mockRecipeData } from './recipe/mockRecipeData';

/** The width of a page. Read once: turning the device doesn't change it. */
export const SCREEN_WIDTH = Dimensions.get('window').width;

/** Which step the customer is at, counted from 1, and the ways to another one. */
export const useCookingSteps = () => {
  const [currentStep, setCurrentStep] = useState(1);
  const pager = useRef<FlatList<CookingRecipeStep>>(null);
  const recipeData = mockRecipeData;

  /** Called when a swipe has come to rest. One that pulls past the first or the last page changes nothing. */
  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const step = Math.round(nativeEvent.contentOffset.x / SCREEN_WIDTH) + 1;
    if (step >= 1 && step <= recipeData.steps.length) setCurrentStep(step);
  };

  const handleStepChange = (step: number) => {
    setCurrentStep(step);
    pager.current?.scrollToIndex({ index: step - 1, animated: true });
  };

  return { currentStep, recipeData, pager, handleScroll, handleStepChange };
};
