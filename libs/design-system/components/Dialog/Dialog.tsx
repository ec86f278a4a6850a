import { type ReactNode, useRef } from 'react';
import { type Text as PlatformText, ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { focusScreenReader } from '../../accessibility/focusScreenReader';
import { useWords } from '../../accessibility/useWords';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { type ButtonDescription, ButtonGroup } from '../Button/ButtonGroup';
import { CloseButton } from '../CloseButton/CloseButton';
import { Overlay } from '../Overlay/Overlay';
import { OverlayWindow } from '../Overlay/OverlayWindow';
import { Text } from '../Text/Text';
import { stylesConfig } from './Dialog.styles';

interface Props {
  visible?: boolean;
  /** The customer wants the dialog gone. It stays until `visible` turns false. */
  onDismiss?: () => void;
  title?: string;
  description?: string;
  /** Fills the top of the box, up to its edges. */
  image?: ReactNode;
  /** A small graphic above the title. */
  asset?: ReactNode;
  /** Stands between the description and the buttons. */
  children?: ReactNode;
  buttons?: readonly ButtonDescription[];
  hideCloseButton?: boolean;
  testID?: string;
  closeDialogAccessibilityLabel?: string;
  closeDialogAccessibilityHint?: string;
}

export const Dialog = ({
  visible = false,
  onDismiss,
  title,
  description,
  image,
  asset,
  children,
  buttons = [],
  hideCloseButton = false,
  testID = 'dialog',
  closeDialogAccessibilityLabel,
  closeDialogAccessibilityHint,
}: Props) => {
  const say = useWords();
  const styles = useVantileStyles(stylesConfig);
  const titleRef = useRef<PlatformText>(null);
  const close = () => onDismiss?.();

  return (
    <OverlayWindow visible={visible} onRequestClose={close} accessibilityLabel={title}>
      <Overlay
        testID={`${testID}-overlay`}
        onClose={close}
        accessibilityLabel={closeDialogAccessibilityLabel ?? say('Dismiss dialog')}
        accessibilityHint={closeDialogAccessibilityHint}
      />
      <SafeAreaView style={styles.modal}>
        <View style={styles.dialog} onLayout={() => focusScreenReader(titleRef)}>
          {image}
          {!hideCloseButton && (
            <View style={styles.closeButtonContainer}>
              <CloseButton
                testID={`${testID}-close-button`}
                onPress={close}
                placement={image ? 'overAssets' : 'standAlone'}
              />
            </View>
          )}
          {/* A large system font can make the content taller than the window: its buttons stay in reach. */}
          <ScrollView
            style={styles.content}
            contentContainerStyle={styles.contentContainer}
            alwaysBounceVertical={false}
            keyboardShouldPersistTaps="handled"
          >
            <View style={styles.assetContainer}>
              {asset}
              <Text
                ref={titleRef}
                accessible
                type="headline-md"
                testID={`${testID}-title`}
                style={[styles.title, !image && !hideCloseButton && styles.title_besideCloseButton]}
              >
                {title}
              </Text>
            </View>
            <Text testID={`${testID}-description`} style={styles.description}>
              {description}
            </Text>
            {children}
            <ButtonGroup buttons={buttons} style={styles.buttonContainer} />
          </ScrollView>
        </View>
      </SafeAreaView>
    </OverlayWindow>
  );
};
