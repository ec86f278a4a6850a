import {
  AccessibilityLiveRegionTextIOS,
  Button,
  type ButtonProps,
  createStylesConfig,
  Spinner,
  Text,
  type TextType,
  useVantileStyles,
} from '@libs/design-system';
import { type ReactNode, useState } from 'react';
import { Image, type ImageSourcePropType, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

const stylesConfig = createStylesConfig({
  place: { flexGrow: 1, flexShrink: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 'global.spacing.sm1',
    padding: 'global.spacing.md1',
  },
  text: { textAlign: 'center' },
  action: { minWidth: 200, marginTop: 'global.spacing.xs' },
});

interface Picture {
  source: ImageSourcePropType;
  size: number;
}

interface Message {
  title: string;
  titleType?: TextType;
  message?: string;
  picture?: Picture;
  /** A button, such as "Try again". */
  action?: Pick<ButtonProps, 'variant' | 'loading' | 'testID'> & {
    label: string;
    /** If it returns a promise, the button shows a spinner until that settles. */
    onPress?: () => unknown;
  };
  /** Stands above everything else. */
  above?: ReactNode;
  /** Stands below everything else. */
  children?: ReactNode;
  /** Its parts carry it too, followed by "-image", "-title" and "-message". */
  testID?: string;
}

type Props = { style?: StyleProp<ViewStyle> } & (
  | { isLoading: true; accessibilityLabel?: string; testID?: string }
  | (Message & { isLoading?: false })
);

/** What a screen, or a part of one, shows in place of its content: it loads, has failed, or has nothing. */
export const ScreenState = ({ style, ...state }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={[styles.place, style]} accessibilityLiveRegion="polite" testID={state.testID}>
      {state.isLoading ? (
        <View style={styles.content}>
          <Spinner size="lg" accessibilityLabel={state.accessibilityLabel} />
        </View>
      ) : (
        // With large texts the button may lie below the edge of a small screen.
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
          <MessageParts {...state} />
        </ScrollView>
      )}
    </View>
  );
};

const MessageParts = ({
  title,
  titleType = 'headline-md',
  message,
  picture,
  action,
  above,
  children,
  testID = 'screen-state',
}: Message) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <>
      <AccessibilityLiveRegionTextIOS accessibilityLabel={[title, message].filter(Boolean).join('. ')} />
      {above}
      {picture && (
        <Image
          source={picture.source}
          style={{ width: picture.size, height: picture.size }}
          resizeMode="contain"
          accessible
          accessibilityRole="image"
          accessibilityLabel={title}
          accessibilityIgnoresInvertColors
          testID={`${testID}-image`}
        />
      )}
      <Text type={titleType} style={styles.text} testID={`${testID}-title`}>
        {title}
      </Text>
      {message && (
        <Text type="body-md-regular" style={styles.text} testID={`${testID}-message`}>
          {message}
        </Text>
      )}
      {action && <Action {...action} />}
      {children}
    </>
  );
};

const Action = ({ label, onPress, loading, ...button }: NonNullable<Message['action']>) => {
  const styles = useVantileStyles(stylesConfig);
  const [isRunning, setIsRunning] = useState(false);

  const press = () => {
    const answer = onPress?.();
    if (!(answer instanceof Promise)) return;
    setIsRunning(true);
    const stop = () => setIsRunning(false);
    answer.then(stop, stop);
  };
  return (
    <Button {...button} onPress={press} loading={loading || isRunning} style={styles.action}>
      {label}
    </Button>
  );
};
