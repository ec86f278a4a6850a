/*
 * Owns the index of the current slide and hands it to the header, the carousel and the footer.
 * Buttons and swipes both go through goTo, which moves the index and reports the navigation; the
 * effect then reports the view of the new slide. Skipping and finishing leave the index alone and
 * call onClose, each with its own event.
 */
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Body } from './Body';
import { Footer } from './Footer';
import { Header } from './Header';
import { useAnalytics } from './useAnalytics';
import type { useContent } from './useContent';

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.default' },
});

/**
 * The switch is left out because the parent has checked it, along with there being at least one
 * slide.
 */
interface Props extends Omit<ReturnType<typeof useContent>, 'isEnabled'> {
  onClose: () => void;
}

export const OnboardingSlides = ({ steps, skipCTA, nextCTA, backCTA, exploreCTA, onClose }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const analytics = useAnalytics();
  const [current, setCurrent] = useState(0);
  const isLast = current === steps.length - 1;
  // Analytics count cards from 1 while the state counts from 0, so index 3 of four slides becomes
  // card 4 of 4.
  const describe = (index: number) => ({
    sequenceLen: steps.length,
    cardIndex: index + 1,
    cardId: steps[index]?.id ?? '',
  });

  // As an effect event it reads the latest steps and analytics without being a dependency, so new
  // content or a rerender doesn't count as another view.
  const trackView = useEffectEvent((index: number) => analytics.trackOnboardingCardView(describe(index)));
  useEffect(() => trackView(current), [current]);

  // Compares with the index of the current render: a swipe from slide 0 to 3 gives "next" once,
  // and the slides in between get no events.
  const goTo = (index: number, action: 'click' | 'swipe') => {
    const label = index < current ? 'previous' : 'next';
    setCurrent(index);
    analytics.trackOnboardingCardNavigation({ ...describe(index), action, label });
  };
  const skip = () => {
    onClose();
    analytics.trackOnboardingDismiss(describe(current));
  };
  // Reported as a navigation with the label "finish", on the card where the customer already is.
  // With a single slide this is the primary button from the start.
  const finish = () => {
    onClose();
    analytics.trackOnboardingCardNavigation({ ...describe(current), action: 'click', label: 'finish' });
  };

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
      <Header stepsSize={steps.length} currentIndex={current + 1} skipCTATitle={skipCTA} onSkipPress={skip} />
      <Body slides={steps} currentSlideIndex={current} onSlideChange={(index) => goTo(index, 'swipe')} />
      <Footer
        primaryCTATitle={isLast ? exploreCTA : nextCTA}
        onPrimaryClicked={isLast ? finish : () => goTo(current + 1, 'click')}
        secondaryCTATitle={current > 0 ? backCTA : undefined}
        onSecondaryClicked={() => goTo(current - 1, 'click')}
      />
    </SafeAreaView>
  );
};
