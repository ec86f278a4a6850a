/*
 * Draws a tag that can't be pressed: a view that speaks for the tag, around a `TagFace` that is
 * hidden from screen readers. Size, type and variant pick the styles, while size and weight pick
 * the text type.
 */
import { View } from 'react-native';
import { speakForChildren } from '../../accessibility/speakForChildren';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { type TagContent, TagFace, type TagFaceProps } from '../Tag/TagFace';
import { stylesConfig, type TagStaticLook } from './TagStatic.styles';

/** The label is one step smaller than the tag, down to the smallest text there is. */
const TEXT_TYPE = {
  xs: { regular: 'body-xs-regular', bold: 'body-xs-bold' },
  sm: { regular: 'body-xs-regular', bold: 'body-xs-bold' },
  md: { regular: 'body-sm-regular', bold: 'body-sm-bold' },
  lg: { regular: 'body-md-regular', bold: 'body-md-bold' },
} as const;

interface Props extends TagContent, Partial<TagStaticLook>, Pick<TagFaceProps, 'iconOnly'> {
  /**
   * Picks the column of `TEXT_TYPE`: size `md` in bold gives `body-sm-bold`. It touches no style
   * slot and so isn't among the dependencies of the styles.
   */
  fontWeight?: 'regular' | 'bold';
}

/**
 * What is left in `content` is the label and the icons. With `iconOnly` the label isn't drawn, but
 * it is still spoken unless an `accessibilityLabel` replaces it.
 */
export const TagStatic = ({
  size = 'md',
  type = 'subtle',
  variant = 'v0',
  fontWeight = 'regular',
  style,
  testID = 'tag-static',
  accessibilityLabel,
  accessibilityHint,
  ...content
}: Props) => {
  const styles = useVantileStyles(stylesConfig({ size, type, variant }), [size, type, variant]);

  return (
    <View
      style={[style, styles.container]}
      {...speakForChildren(accessibilityLabel ?? content.children, accessibilityHint)}
    >
      <TagFace
        {...content}
        testID={testID}
        faceTestID={testID}
        styles={styles}
        textType={TEXT_TYPE[size][fontWeight]}
        numberOfLines={1}
        iconColor={`components.tagStatic.color.${type}.foreground.${variant}`}
      />
    </View>
  );
};
TagStatic.displayName = 'TagStatic';
