import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { IconName } from '../../drawings/icons';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import type { VantileStyle } from '../../theme/stylesConfig';
import type { ColorToken } from '../../theme/VantileTheme';
import { untouchable } from '../Button/FacePressable';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';
import type { TextType } from '../Text/typography';

const Row = createVantileStyledComponent(View);
const Label = createVantileStyledComponent(Text);

/** What all tags take. */
export interface TagContent {
  /** The label. */
  children?: string;
  leadingIcon?: IconName;
  trailingIcon?: IconName;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

type StateSlot =
  | 'tag_iconOnly'
  | `tag_${'selected' | 'pressed' | 'disabled' | 'selectedPressed'}`
  | `text_${'selected' | 'pressed' | 'disabled' | 'selectedPressed'}`;

/** A tag looks the same in every state for which it has no style. */
type TagStyles = Record<'container' | 'tag' | 'text', VantileStyle> & Partial<Record<StateSlot, VantileStyle>>;

export interface TagFaceProps extends Pick<TagContent, 'children' | 'leadingIcon' | 'trailingIcon'> {
  /** Shown alone; the label is for screen readers only. */
  iconOnly?: IconName;
  styles: TagStyles;
  textType: TextType;
  /** Without it a long label breaks. */
  numberOfLines?: number;
  iconColor: ColorToken;
  selected?: boolean;
  pressed?: boolean;
  disabled?: boolean;
  /** The tag's test id, with which those of its parts begin. */
  testID: string;
  faceTestID?: string;
}

/** What is seen of a tag. The element around it has the label for screen readers. */
export const TagFace = ({
  children,
  leadingIcon,
  trailingIcon,
  iconOnly,
  styles,
  textType,
  numberOfLines,
  iconColor,
  selected = false,
  pressed = false,
  disabled = false,
  testID,
  faceTestID,
}: TagFaceProps) => {
  const states = { selected, pressed, disabled, selectedPressed: selected && pressed };

  const renderIcon = (position: 'leading' | 'trailing' | 'only', icon: IconName | undefined) =>
    icon && <Icon icon={icon} color={iconColor} testID={`${testID}-${position}-icon`} />;

  return (
    <Row
      {...states}
      testID={faceTestID ?? `${testID}-container`}
      aria-hidden
      style={[styles.tag, untouchable]}
      iconOnly={iconOnly}
      iconOnlyStyle={styles.tag_iconOnly}
      selectedStyle={styles.tag_selected}
      pressedStyle={styles.tag_pressed}
      disabledStyle={styles.tag_disabled}
      selectedPressedStyle={styles.tag_selectedPressed}
    >
      {iconOnly ? (
        renderIcon('only', iconOnly)
      ) : (
        <>
          {renderIcon('leading', leadingIcon)}
          {children !== undefined && (
            <Label
              {...states}
              type={textType}
              numberOfLines={numberOfLines}
              style={styles.text}
              selectedStyle={styles.text_selected}
              pressedStyle={styles.text_pressed}
              disabledStyle={styles.text_disabled}
              selectedPressedStyle={styles.text_selectedPressed}
            >
              {children}
            </Label>
          )}
          {renderIcon('trailing', trailingIcon)}
        </>
      )}
    </Row>
  );
};
