import { type StyleProp, View, type ViewStyle } from 'react-native';
import { speakForChildren } from '../../accessibility/speakForChildren';
import type { IconName } from '../../drawings/icons';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { TagIcon } from '../Tag/TagIcon';
import { Text } from '../Text/Text';
import { stylesConfig, type TagStaticLook } from './TagStatic.styles';

const Face = createVantileStyledComponent(View);

/** The label is one step smaller than the tag, down to the smallest text there is. */
const TEXT_TYPE = {
  xs: { regular: 'body-xs-regular', bold: 'body-xs-bold' },
  sm: { regular: 'body-xs-regular', bold: 'body-xs-bold' },
  md: { regular: 'body-sm-regular', bold: 'body-sm-bold' },
  lg: { regular: 'body-md-regular', bold: 'body-md-bold' },
} as const;

interface Props extends Partial<TagStaticLook> {
  /** The label. */
  children?: string;
  fontWeight?: 'regular' | 'bold';
  leadingIcon?: IconName;
  trailingIcon?: IconName;
  /** Shown in place of everything else; the label is only spoken. */
  iconOnly?: IconName;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export const TagStatic = ({
  children,
  size = 'md',
  type = 'subtle',
  variant = 'v0',
  fontWeight = 'regular',
  leadingIcon,
  trailingIcon,
  iconOnly,
  style,
  testID = 'tag-static',
  accessibilityLabel = children,
  accessibilityHint,
}: Props) => {
  const styles = useVantileStyles(stylesConfig({ size, type, variant }), [size, type, variant]);
  const icon = { color: `components.tagStatic.color.${type}.foreground.${variant}`, testID } as const;

  return (
    <View style={[style, styles.container]} {...speakForChildren(accessibilityLabel, accessibilityHint)}>
      <Face testID={testID} aria-hidden style={styles.tag} iconOnly={iconOnly} iconOnlyStyle={styles.tag_iconOnly}>
        {iconOnly ? (
          <TagIcon {...icon} position="only" icon={iconOnly} />
        ) : (
          <>
            <TagIcon {...icon} position="leading" icon={leadingIcon} />
            {children && (
              <Text type={TEXT_TYPE[size][fontWeight]} numberOfLines={1} ellipsizeMode="tail" style={styles.text}>
                {children}
              </Text>
            )}
            <TagIcon {...icon} position="trailing" icon={trailingIcon} />
          </>
        )}
      </Face>
    </View>
  );
};
TagStatic.displayName = 'TagStatic';
