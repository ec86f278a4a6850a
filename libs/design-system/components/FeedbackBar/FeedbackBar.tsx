import type { ReactNode } from 'react';
import { type PressableProps, View } from 'react-native';
import type { IconName } from '../../drawings/icons';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Button, type ButtonProps } from '../Button/Button';
import { CloseButton } from '../CloseButton/CloseButton';
import { Icon } from '../Icon/Icon';
import type { MessageVariant } from '../InlineMessage/InlineMessage.styles';
import { Text } from '../Text/Text';
import type { TextType } from '../Text/typography';
import { stylesConfig } from './FeedbackBar.styles';

interface Props {
  children: ReactNode;
  type?: TextType;
  variant?: MessageVariant;
  icon?: IconName;
  button?: { title: string } & Omit<ButtonProps, 'children' | 'style'>;
  hideCloseButton?: boolean;
  /** The owner takes the bar away, also after a while: it has no timer of its own. */
  onPressClose?: PressableProps['onPress'];
  testID?: string;
}

/** Reports how an action went. */
export const FeedbackBar = ({
  children,
  type = 'body-md-regular',
  variant = 'neutral',
  icon,
  button,
  hideCloseButton = false,
  onPressClose,
  testID = 'feedback-bar',
}: Props) => {
  const styles = useVantileStyles(stylesConfig({ variant }), [variant]);
  const { title, ...buttonProps } = button ?? { title: '' };

  return (
    <View testID={testID} style={styles.container}>
      <View style={styles.layoutContainer}>
        <View style={styles.contentContainer}>
          {icon && <Icon icon={icon} />}
          <Text type={type} style={styles.text}>
            {children}
          </Text>
        </View>
        {!hideCloseButton && (
          <View style={styles.closeButtonContainer}>
            <CloseButton testID={`${testID}-close-button`} onPress={onPressClose} />
          </View>
        )}
      </View>
      {button && (
        <Button size="sm" variant="primary" testID={`${testID}-button`} {...buttonProps} style={styles.button}>
          {title}
        </Button>
      )}
    </View>
  );
};
