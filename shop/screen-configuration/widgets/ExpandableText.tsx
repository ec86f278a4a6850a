import { Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { type LayoutChangeEvent, Pressable, View } from 'react-native';
import { stylesConfig } from './PromotionPageHeader.styles';

const MAX_LINES = 3;

const getHeight = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

/** Three lines of a text, and the rest of it on demand. */
export const ExpandableText = ({ text }: { text: string }) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('productdetailpage');
  const [isExpanded, setIsExpanded] = useState(false);
  const [shortHeight, setShortHeight] = useState<number>();
  const [fullHeight, setFullHeight] = useState<number>();

  // Heights tell it on every platform; the lines of a shortened text end with the last one that is shown.
  const isShortened = shortHeight !== undefined && fullHeight !== undefined && fullHeight > shortHeight + 1;
  const toggle = isExpanded
    ? translateRaw('productdetailpage.meal_description.collapse_cta')
    : translateRaw('productdetailpage.meal_description.expand_cta');

  return (
    <View>
      <View>
        <Text
          type="body-md-regular"
          numberOfLines={isExpanded ? undefined : MAX_LINES}
          onLayout={(event) => !isExpanded && setShortHeight(getHeight(event))}
          style={styles.description}
          testID="promotion-description"
        >
          {text}
        </Text>
        <Text
          type="body-md-regular"
          aria-hidden
          accessible={false}
          onLayout={(event) => setFullHeight(getHeight(event))}
          style={[styles.description, styles.measured]}
          testID="promotion-description-measure"
        >
          {text}
        </Text>
      </View>
      {isShortened && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={toggle}
          onPress={() => setIsExpanded(!isExpanded)}
          hitSlop={12}
        >
          <Text type="body-md-bold" decoration="link" accessible={false} style={styles.toggle}>
            {toggle}
          </Text>
        </Pressable>
      )}
    </View>
  );
};
