/*
 * Lists translated questions that unfold to their answers, below a heading and in a scroll view.
 * The texts come from a constant list of translation keys, so the screen loads nothing itself and
 * has no error state. On mounting it also reports that it was viewed.
 */
import { useNavigationHeader } from '@app/navigation/useNavigationHeader';
import { useScreenName } from '@app/navigation/useScreenName';
import { Accordion, createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';
import { CookbookFaqViewedEvent } from './analytics/cookbookEvents';
import { useTrackCookbookEvent } from './analytics/useTrackCookbookEvent';

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.default' },
  content: { padding: 'global.spacing.sm2', gap: 'global.spacing.sm2' },
});

/**
 * The order here is the order on the screen, and it sets the test ids: the first entry becomes
 * `faq-accordion-1`. The question's key doubles as the React key, so no two entries may share one.
 */
const FAQ_ITEMS = [
  { question: 'social-recipe-bridge.faq.question-1', answer: 'social-recipe-bridge.faq.answer-1' },
  { question: 'social-recipe-bridge.faq.question-2', answer: 'social-recipe-bridge.faq.answer-2' },
  { question: 'social-recipe-bridge.faq.question-3', answer: 'social-recipe-bridge.faq.answer-3' },
];

/** How the cookbook works. */
export const CookbookFaqScreen = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('social-recipe-bridge');
  const navigation = useNavigation();
  const screenName = useScreenName();
  const track = useTrackCookbookEvent();
  useNavigationHeader({
    navigation,
    options: { title: translateRaw('social-recipe-bridge.faq.title') },
  });

  // An effect event reads the latest `screenName` and `track` without being a dependency. Were
  // these listed in the effect below, a change of either would report the same visit again.
  const trackView = useEffectEvent(() => track(CookbookFaqViewedEvent({ screenName })));
  useEffect(() => trackView(), []);

  return (
    <View style={styles.screen} testID="cookbook-faq-screen">
      <ScrollView contentContainerStyle={styles.content} testID="faq-scroll-view">
        <Text type="headline-lg">{translateRaw('social-recipe-bridge.faq.section-heading')}</Text>
        <View>
          <Accordion.Group>
            {FAQ_ITEMS.map(({ question, answer }, index) => (
              <Accordion key={question} headline={translateRaw(question)} testID={`faq-accordion-${index + 1}`}>
                {translateRaw(answer)}
              </Accordion>
            ))}
          </Accordion.Group>
        </View>
      </ScrollView>
    </View>
  );
};
